import type { Ref } from 'react';
import { Platform, type PressableProps, type Role, type StyleProp, type View, type ViewStyle } from 'react-native';
import { Pressable } from '@/platform/Pressable';

export type TouchableProps = Omit<PressableProps, 'style'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
};

type KeyEvent = { key: string; target: unknown; currentTarget: unknown; preventDefault(): void };

// In browsers, react-native-web presses only buttons by key; on a radio or checkbox the space bar scrolls the page.
const keys: Partial<Record<Role, string>> = { radio: ' ', checkbox: ' ', link: 'Enter' };

function onKey({ role, disabled, onPress }: TouchableProps) {
  const key = Platform.OS === 'web' && role && keys[role];
  if (!key) return undefined;
  return {
    onKeyDownCapture(event: KeyEvent) {
      if (event.key !== key || event.target !== event.currentTarget) return; // the key was pressed on something pressable inside
      event.preventDefault();
      if (!disabled) onPress?.(event as never);
    },
  };
}

export const Touchable = ({ style, activeOpacity = 0.5, ...rest }: TouchableProps) => (
  <Pressable {...rest} {...onKey(rest)} style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]} />
);
