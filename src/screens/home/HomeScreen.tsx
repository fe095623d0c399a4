import { useUser } from '@/data/user/currentUser';
import { InlineSpinner } from '@/design/InlineSpinner';
import { useBlockingSpinner } from '@/design/spinner/useSpinner';
import { useASelector } from '@/store/useASelector';
import { HomePages } from './HomePages';
import { usePreloadSimplifiedHome, useSimplifiedHomeFeed } from './SimplifiedHomeHooks';

/** The first screen of a signed-in member. Which feed it shows is known once the experiments are. */
export function HomeScreen() {
  const { user } = useUser();
  const isReady = useASelector(({ appLifecycle }) => !!appLifecycle.isStatsigInited);
  useBlockingSpinner(!isReady, 'wait for statsig');
  usePreloadSimplifiedHome();
  return user && isReady ? <HomeScreenSimplified /> : <InlineSpinner show debugName="no current user" />;
}

export function HomeScreenSimplified() {
  const { homeFeed, loading, refetch } = useSimplifiedHomeFeed();
  return <HomePages pages={[{ feed: homeFeed, loading, refetch }]} />;
}
