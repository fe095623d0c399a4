import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const BOTTOM_MARGIN = 30;

/** Keeps the last line visible while the user writes there, even if the keyboard or suggestions take room. */
export function useShowLastLine(isWritten: boolean) {
  const scrollRef = useRef<ScrollView>(null);
  const sizes = useRef({ top: 0, text: 0, room: 0 }).current;
  const measure =
    (name: keyof typeof sizes, side: 'y' | 'height') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      sizes[name] = nativeEvent.layout[side];
      const end = sizes.top + sizes.text + BOTTOM_MARGIN - sizes.room;
      if (isWritten) scrollRef.current?.scrollTo({ y: Math.max(0, end), animated: false });
    };
  return {
    scrollRef,
    onRoomLayout: measure('room', 'height'),
    onFieldLayout: measure('top', 'y'),
    onTextLayout: measure('text', 'height'),
  };
}
