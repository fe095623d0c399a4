import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { ListRef } from '@/platform/List';

const NEAR_END = 40;

type Place = {
  offset: number;
  room: number;
  content: number;
  /** The id of the last row in `content`. */
  last?: string;
  /** The id of the comment to scroll to once it is the last row. */
  followed?: string;
};

/**
 * Keeps the end of the list visible when the keyboard or a longer text takes room, and scrolls to the user's new
 * comment.
 */
export function useListEnd(rows: SimplifiedComment[]) {
  const ref = useRef<ListRef<SimplifiedComment>>(null);
  const place = useRef<Place>({ offset: 0, room: 0, content: 0 }).current;
  // The list's own `scrollToEnd` only estimates the height of new rows.
  const toEnd = (animated: boolean) =>
    ref.current?.scrollToOffset({ offset: Math.max(0, place.content - place.room), animated });
  const goToFollowed = () => {
    if (!place.followed || place.followed !== place.last) return;
    place.followed = undefined;
    toEnd(true);
  };
  return {
    ref,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.offset = nativeEvent.contentOffset.y;
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const isAtEnd = place.offset + place.room + NEAR_END > place.content;
      const { height } = nativeEvent.layout;
      const isSmaller = height < place.room;
      place.room = height;
      if (isAtEnd && isSmaller) toEnd(false);
    },
    onContentSizeChange: (_: number, height: number) => {
      place.content = height;
      place.last = rows.at(-1)?.id;
      goToFollowed();
    },
    /** Scrolls to the user's new comment, now or when it is in the list. */
    follow: (id: string | undefined) => {
      place.followed = id;
      goToFollowed();
    },
  };
}
