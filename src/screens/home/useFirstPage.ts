import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { endInTime, firstFeedOf, handOver } from '@/data/feed/firstFeed';
import { useBlockingSpinner } from '@/design/spinner/useSpinner';
import { useASelector } from '@/store/useASelector';
import type { FirstPage } from './HomePages';
import { mapFirstFeed } from './SimplifiedHomeHooks';

/** Shows the feed that was asked for ahead, until the page's own queries can take over. */
export function useFirstPage(): FirstPage | undefined {
  const client = useApolloClient();
  const userId = useASelector(({ auth }) => auth.signedInUserId);
  const [feed] = useState(() => firstFeedOf(client, userId));
  const [data, setData] = useState(feed?.data);
  const [isOver, setIsOver] = useState(!feed);
  useBlockingSpinner(!data && !isOver, 'first feed');

  useEffect(() => {
    if (!feed || isOver) return;
    const end = () => {
      handOver(client, feed);
      setIsOver(true);
    };
    if (data) return endInTime(client, end);
    let isAway = false;
    feed.answer.then(
      (answer) => isAway || setData(answer),
      () => isAway || end(),
    );
    return () => {
      isAway = true;
    };
  }, [client, feed, data, isOver]);

  const items = useMemo(() => mapFirstFeed(data), [data]);
  return feed && { page: { feed: items }, isOver };
}
