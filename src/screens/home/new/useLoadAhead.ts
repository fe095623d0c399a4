import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { preloadPostCard } from '@/cards/post/PostCardById';
import type { SharedFeedItem } from '@/feed/feedItems';

const PARALLEL_REQUESTS = 3;

/** Loads a page's posts before they are visible: cards that fill up while scrolling would make the page jump. */
export function useLoadAhead(items: SharedFeedItem[]) {
  const client = useApolloClient();
  const asked = useRef(new Set<string>());
  useEffect(() => {
    const ids = items.flatMap((item) => (item.type === 'new_post' ? item.postId : []));
    const queue = ids.filter((id) => !asked.current.has(id)).values();
    const load = async () => {
      for (const id of queue) {
        asked.current.add(id);
        await preloadPostCard(client, id).catch(() => {}); // the card tries again and shows errors
      }
    };
    for (let line = 0; line < PARALLEL_REQUESTS; line++) void load();
  }, [client, items]);
}
