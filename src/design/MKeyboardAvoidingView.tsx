import type { ComponentProps } from 'react';
import { Animated, KeyboardAvoidingView, Platform } from 'react-native';

const AnimatedKeyboardAvoidingView = Animated.createAnimatedComponent(KeyboardAvoidingView);

/** Keeps a screen's fields in sight above the keyboard; takes animated styles. */
export const MKeyboardAvoidingView = (props: ComponentProps<typeof AnimatedKeyboardAvoidingView>) => (
  <AnimatedKeyboardAvoidingView {...props} {...byPlatform} />
);

const byPlatform = Platform.select({
  ios: { behavior: 'padding' },
  android: { behavior: 'height', keyboardVerticalOffset: 0 },
} as const);
