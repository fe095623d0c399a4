import { useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

export type GlideProps = {
  x?: number;
  y?: number;
  /** How many times as wide; its left edge stays. */
  stretch?: number;
  /** Faded out, it takes no presses and is not read out. */
  isGone?: boolean;
  /** Milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

function useGlide(toValue: number, duration: number) {
  const [value] = useState(() => new Animated.Value(toValue));
  useLayoutEffect(() => {
    Animated.timing(value, { toValue, duration, useNativeDriver: true }).start();
  }, [value, toValue, duration]);
  return value;
}

/** Animates position, horizontal scale and opacity on the native thread, without a new layout. */
export function Glide({ x = 0, y = 0, stretch = 1, isGone = false, duration, style, children }: GlideProps) {
  const translateX = useGlide(x, duration);
  const translateY = useGlide(y, duration);
  const scaleX = useGlide(stretch, duration);
  const opacity = useGlide(isGone ? 0 : 1, duration);
  const transform = [{ translateX }, { translateY }, { scaleX }];
  return (
    <Animated.View
      pointerEvents={isGone ? 'none' : 'box-none'}
      aria-hidden={isGone}
      style={[style, { opacity, transform, transformOrigin: 'left' }]}
    >
      {children}
    </Animated.View>
  );
}
