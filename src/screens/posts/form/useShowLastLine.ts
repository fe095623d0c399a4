import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

const MARGIN = 30; // below the line

/** Keeps the last line in sight while the user writes it, also when keyboard and suggestions take room away. */
export function useShowLastLine(isWritten: boolean) {
  const scrollRef = useRef<ScrollView>(null);
  const sizes = useRef({ top: 0, text: 0, room: 0 }).current;
  const measure =
    (name: keyof typeof sizes, side: 'y' | 'height') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      sizes[name] = nativeEvent.layout[side];
      const end = sizes.top + sizes.text + MARGIN - sizes.room;
      if (isWritten) scrollRef.current?.scrollTo({ y: Math.max(0, end), animated: false });
    };
  return {
    scrollRef,
    onRoomLayout: measure('room', 'height'),
    onFieldLayout: measure('top', 'y'),
    onTextLayout: measure('text', 'height'),
  };
}
