import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { ListRef } from '@/platform/List';

const NEAR = 40;

/** Keeps the last comment in sight when the keyboard or a growing text takes room from the list, and shows a new one. */
export function useListEnd() {
  const ref = useRef<ListRef<SimplifiedComment>>(null);
  const place = useRef({ offset: 0, room: 0, content: 0, isToFollow: false }).current;
  // The list's own way to its end goes by guesses where rows are new.
  const toEnd = (animated: boolean) =>
    ref.current?.scrollToOffset({ offset: Math.max(0, place.content - place.room), animated });
  return {
    ref,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.offset = nativeEvent.contentOffset.y;
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const isAtEnd = place.offset + place.room + NEAR > place.content;
      const { height } = nativeEvent.layout;
      const isSmaller = height < place.room;
      place.room = height;
      if (isAtEnd && isSmaller) toEnd(false);
    },
    onContentSizeChange: (_: number, height: number) => {
      place.content = height;
      if (!place.isToFollow) return;
      place.isToFollow = false;
      toEnd(true);
    },
    /** Whether to go to the end when the list has grown. */
    follow: (isToFollow: boolean) => {
      place.isToFollow = isToFollow;
    },
  };
}
