/*
 * Wraps Pressable so that callers give a plain style and get a fade while the finger is down.
 */
import type { Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable } from '@/platform/Pressable';

/**
 * Pressable's own `style` may be a function of the pressed state. It is left out here because
 * Touchable builds that function itself and puts the caller's value into a style list.
 */
export type TouchableProps = Omit<PressableProps, 'style'> & {
  /**
   * Travels to Pressable with the rest of the props, so it points at whatever Pressable attaches
   * it to.
   */
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /**
   * Opacity while pressed, from 0 to 1; 0.5 if not given, and 1 shows no fade on an opaque
   * element.
   */
  activeOpacity?: number;
};

/**
 * The pressed opacity comes last in the list, so it replaces an opacity from the caller's style
 * until the finger lifts. When not pressed, the entry is `false`, which React Native skips.
 */
export const Touchable = ({ style, activeOpacity = 0.5, ...rest }: TouchableProps) => (
  <Pressable {...rest} style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]} />
);
