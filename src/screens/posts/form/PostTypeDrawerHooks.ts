/*
 * Moves the drawer and orders its types. A choice is reported at once; after a short pause the
 * drawer slides down, and only when it has arrived does the chosen type move to the top, where it
 * stays visible.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { PostTypeEnum, type ChosenPostType } from '@/cards/write/postTypes';

/** After a choice the drawer slides down by three rows, and only the chosen type stays visible. */
const SLIDE_DISTANCE = 150;
const CHOICE_SHOWS_MS = 300; // before the drawer slides down

const types = Object.values(PostTypeEnum);

export function usePostTypeDrawer(onChange: (type: ChosenPostType) => void) {
  const [data, setData] = useState<ChosenPostType[]>(types);
  const [offset] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a waiting slide when the drawer unmounts.
  useEffect(() => () => clearTimeout(timer.current), []);

  const isStill = useIsReducedMotionEnabled();
  const slideTo = (toValue: number, onThere?: () => void) => {
    if (isStill) {
      offset.setValue(toValue);
      return onThere?.();
    }
    // An interrupted spring reports `finished: false`, so pulling the drawer up midway doesn't
    // reorder the rows.
    Animated.spring(offset, { toValue, overshootClamping: true, useNativeDriver: false }).start(
      ({ finished }) => finished && onThere?.(),
    );
  };
  const onSelect = (type: ChosenPostType, noAnimation: boolean) => {
    onChange(type);
    // A second choice within the pause replaces the first slide, so the last choice ends up on
    // top.
    clearTimeout(timer.current);
    if (noAnimation) return;
    // Starts from the fixed list, not the current order: choosing C from A, B, C gives C, A, B.
    const putFirst = () => setData([type, ...types.filter((other) => other !== type)]);
    timer.current = setTimeout(() => slideTo(SLIDE_DISTANCE, putFirst), CHOICE_SHOWS_MS);
  };
  return { data, animatedStyles: { transform: [{ translateY: offset }] }, onAnimate: () => slideTo(0), onSelect };
}
