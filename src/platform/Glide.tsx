import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

export type GlideProps = {
  x?: number;
  y?: number;
  /** Scales the width by this factor; the left edge stays. */
  stretch?: number;
  /** Fades it out. It then ignores presses and screen readers. */
  isGone?: boolean;
  /** In milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

function useGlide(toValue: number, duration: number) {
  const [value] = useState(() => new Animated.Value(toValue));
  const goal = useRef(toValue);
  useLayoutEffect(() => {
    if (goal.current === toValue) return;
    goal.current = toValue;
    Animated.timing(value, { toValue, duration, useNativeDriver: true }).start();
  }, [value, toValue, duration]);
  return value;
}

/** Animates position, width and opacity on the native thread, without laying out again. */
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
