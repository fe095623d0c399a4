import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { PostTypeEnum, type ChosenPostType } from '@/cards/write/postTypes';

/** How far the drawer slides down after a choice, which stays in sight. */
const INITIAL = 200;
const PAUSE = 300; // ms in which the choice can be seen

const types = Object.values(PostTypeEnum);

export function usePostTypeDrawer(onChange: (type: ChosenPostType) => void) {
  const [data, setData] = useState<ChosenPostType[]>(types);
  const [offset] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const slideTo = (toValue: number, onThere?: () => void) =>
    Animated.spring(offset, { toValue, overshootClamping: true, useNativeDriver: false }).start(
      ({ finished }) => finished && onThere?.(),
    );
  const onSelect = (type: ChosenPostType, noAnimation: boolean) => {
    onChange(type);
    clearTimeout(timer.current);
    if (noAnimation) return;
    const putFirst = () => setData([type, ...types.filter((other) => other !== type)]);
    timer.current = setTimeout(() => slideTo(INITIAL, putFirst), PAUSE);
  };
  return { data, animatedStyles: { transform: [{ translateY: offset }] }, onAnimate: () => slideTo(0), onSelect };
}
