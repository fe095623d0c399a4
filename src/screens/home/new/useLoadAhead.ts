import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { preloadPostCard } from '@/cards/post/PostCardById';
import type { SharedFeedItem } from '@/feed/feedItems';

const AT_ONCE = 3;

/** Loads a page's posts while the member reads its first ones: cards that fill while the page scrolls make it jerk. */
export function useLoadAhead(items: SharedFeedItem[]) {
  const client = useApolloClient();
  const asked = useRef(new Set<string>());
  useEffect(() => {
    const ids = items.flatMap((item) => (item.type === 'new_post' ? item.postId : []));
    const queue = ids.filter((id) => !asked.current.has(id)).values();
    const load = async () => {
      for (const id of queue) {
        asked.current.add(id);
        await preloadPostCard(client, id).catch(() => {}); // the card asks again, and tells
      }
    };
    for (let line = 0; line < AT_ONCE; line++) void load();
  }, [client, items]);
}
