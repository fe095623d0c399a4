import type { Ref } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style'> & {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
};

type KeyEvent = { key: string; preventDefault(): void };

// react-native-web lets the space bar press buttons only, and scroll the page from choices.
const onSpace = ({ role, disabled, onPress }: TouchableProps) =>
  Platform.OS === 'web' &&
  (role === 'radio' || role === 'checkbox') && {
    onKeyDownCapture(event: KeyEvent) {
      if (event.key !== ' ') return;
      event.preventDefault();
      if (!disabled) onPress?.(event as never);
    },
  };

/** Fades while pressed. */
export const Touchable = ({ style, activeOpacity = 0.5, ...rest }: TouchableProps) => (
  <Pressable {...rest} {...onSpace(rest)} style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]} />
);
