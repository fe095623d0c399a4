import { useState, type ComponentProps } from 'react';
import { Animated, KeyboardAvoidingView, Platform, type LayoutChangeEvent } from 'react-native';

const AnimatedKeyboardAvoidingView = Animated.createAnimatedComponent(KeyboardAvoidingView);

type Props = Omit<
  ComponentProps<typeof AnimatedKeyboardAvoidingView>,
  'behavior' | 'keyboardVerticalOffset' | 'onLayout'
>;

/** Keeps a screen's fields in sight above the keyboard, wherever they begin on the screen; takes animated styles. */
export function MKeyboardAvoidingView(props: Props) {
  const [offset, setOffset] = useState(0);
  const byPlatform = Platform.select({
    web: {}, // browsers do it themselves
    default: {
      behavior: Platform.OS === 'ios' ? 'padding' : 'height',
      keyboardVerticalOffset: offset,
      onLayout: (event: LayoutChangeEvent) => setOffset(topOfParent(event)),
    } as const,
  });
  return <AnimatedKeyboardAvoidingView {...props} {...byPlatform} />;
}

/** What React Native's types leave out. Unlike the methods that measure, it ignores that the screen may still slide in. */
type Placed = { offsetTop: number; offsetParent: Placed | null };

const topOf = (view: Placed | null): number => (view ? view.offsetTop + topOf(view.offsetParent) : 0);

const topOfParent = ({ target, nativeEvent }: LayoutChangeEvent) =>
  topOf(target as unknown as Placed) - nativeEvent.layout.y;
