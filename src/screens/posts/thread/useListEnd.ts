import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SimplifiedComment } from '@/data/comment/commentMapper';
import type { ListRef } from '@/platform/List';

const NEAR = 40;

type Place = {
  offset: number;
  room: number;
  content: number;
  /** The last row that `content` includes. */
  last?: string;
  /** The comment to go to as soon as it is the last row. */
  followed?: string;
};

/** Keeps the last comment in sight when the keyboard or a growing text takes room from the list, and shows a new one. */
export function useListEnd(rows: SimplifiedComment[]) {
  const ref = useRef<ListRef<SimplifiedComment>>(null);
  const place = useRef<Place>({ offset: 0, room: 0, content: 0 }).current;
  // The list's own way to its end goes by guesses where rows are new.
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
      const isAtEnd = place.offset + place.room + NEAR > place.content;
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
    /** Shows the user's new comment, which may be in the list already. */
    follow: (id: string | undefined) => {
      place.followed = id;
      goToFollowed();
    },
  };
}
