import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useStore } from 'react-redux';
import { MirravelEvents } from '@/analytics/events';
import { StatsigGates, useGate } from '@/analytics/gates';
import { useRecord } from '@/analytics/record';
import { useUser } from '@/data/user/currentUser';
import { InlineSpinner } from '@/design/InlineSpinner';
import { useBlockingSpinner } from '@/design/spinner/useSpinner';
import type { RootState } from '@/store/root';
import { useASelector } from '@/store/useASelector';
import { askFirstFeed, useFirstFeed } from './firstFeed';
import { HomePages } from './HomePages';
import { useNewHomeFeed } from './new/NewHomeHooks';
import { newHomeTabs } from './new/newHomeTabs';
import { mapFirstFeed, useSimplifiedHomeFeed } from './SimplifiedHomeHooks';

/** The experiments decide which feed it shows, so it waits for them. */
export function HomeScreen() {
  const { user } = useUser();
  const isReady = useASelector(({ appLifecycle }) => !!appLifecycle.isStatsigInited);
  const isSimplified = useGate(StatsigGates.SimplifiedHome);
  useBlockingSpinner(!isReady, 'wait for statsig');
  const client = useApolloClient();
  const store = useStore<RootState>();
  const userId = user?.id;
  useEffect(() => {
    if (userId && !isReady) void askFirstFeed(client, userId, store.getState());
  }, [client, store, userId, isReady]);
  if (!user || !isReady) return <InlineSpinner show debugName="no current user" />;
  return isSimplified ? <HomeScreenSimplified /> : <HomeScreenNew />;
}

const simplifiedPages = [useSimplifiedHomeFeed, ...newHomeTabs];
export function HomeScreenSimplified() {
  const { data, isOver } = useFirstFeed(useASelector(({ auth }) => auth.signedInUserId));
  useBlockingSpinner(!data && !isOver, 'first feed');
  const ahead = useMemo(() => (isOver ? undefined : { feed: mapFirstFeed(data) }), [data, isOver]);
  return <HomePages pages={simplifiedPages} ahead={ahead} />;
}

const newPages = [useNewHomeFeed, ...newHomeTabs];
function HomeScreenNew() {
  const { record } = useRecord();
  const tell = useEffectEvent(() => record({ event_type: MirravelEvents.UserBucketedAB, variant_name: 'new' }));
  useEffect(() => tell(), []);
  return <HomePages pages={newPages} />;
}
