import { useApolloClient } from '@apollo/client/react';
import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { refresh } from '@/data/query/refresh';
import { BH_HOME_FEED } from '@/data/tip/tipDocuments';
import { cleanBHHomeFeedV2, type TBHHomeFeedItem } from '@/data/tip/tipMapper';
import type { GetBHHomeFeedQuery } from '@/data/types';
import { InlineSpinner } from '@/design/InlineSpinner';
import { NothingHere } from '@/design/NothingHere';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useSearchFromHome } from '@/navigation/hooks';
import { ScrollView } from '@/platform/ScrollView';
import { useImpression } from '../shared/useExercisePage';
import {
  HomeFeedComingSoon,
  HomeFeedExperts,
  HomeFeedFeedback,
  HomeFeedGroup,
  HomeFeedModules,
  HomeFeedTips,
} from './HomeFeedItems';
import { useIntroduction } from './useIntroduction';
import { useRatingOfAll } from './useRatingOfAll';

const mapFeed = ({ data }: { data?: GetBHHomeFeedQuery }) => cleanBHHomeFeedV2(data?.getBHHomeFeed);

function useBehavioralHealthHome() {
  const client = useApolloClient();
  const {
    data,
    mappedData: homeFeed,
    loading,
    refetch,
  } = useMappedQueryArrayV2(mapFeed, BH_HOME_FEED, {
    name: 'GetBHHomeFeedQuery',
    isQuiet: true,
  });
  const isThere = !!data;
  useFocusEffect(
    useCallback(() => {
      if (isThere) void refresh(client, BH_HOME_FEED, {}); // the server may have saved a log whose answer was lost
    }, [client, isThere]),
  );
  useImpression('exercises_lp');
  useIntroduction();
  useRatingOfAll(homeFeed);

  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    title: 'Exercises',
    titleFontSize: 8,
    height: 100,
    isBeta: true,
    onRightEndPress: onSearchIconPressed,
  });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ titleFontSize: 3, bold: true, titleAlign: 'left' });
  const scrollToTopRef = useRef<ScrollView>(null);
  useScrollToTop(scrollToTopRef);
  return { homeFeed, isThere, loading, refetch, scrollToTopRef, scroll: { onScroll, scrollEventThrottle } };
}

/** The first screen of the exercises tab. */
export function BehavioralHealthLandingComponent() {
  const { homeFeed, isThere, loading, refetch, scrollToTopRef, scroll } = useBehavioralHealthHome();
  if (loading && !isThere)
    return (
      <>
        <Padding />
        <Wave />
        <InlineSpinner show debugName="Exercises loading" />
      </>
    );
  return (
    <ScrollView {...scroll} ref={scrollToTopRef} style={styles.page}>
      <Padding />
      {isThere ? <ExercisesFeed feed={homeFeed} /> : <NothingHere onRetry={() => void refetch().catch(() => {})} />}
    </ScrollView>
  );
}

/** The lower edge of the bar above. */
const Wave = () => (
  <View style={styles.wave}>
    <TableDivider
      divider="wave"
      tintColor="colorBackgroundHighPeachTint"
      waveBackgroundColor="componentAuthTopContainerBackgroundColor"
    />
  </View>
);

const ExercisesFeed = ({ feed }: { feed: TBHHomeFeedItem[] }) => (
  <>
    <Wave />
    {feed.map((item, index) => (
      <BHHomeFeedItem key={index} item={item} />
    ))}
  </>
);

function BHHomeFeedItem({ item }: { item: TBHHomeFeedItem }) {
  switch (item.type) {
    case 'SAVED_TIPS':
      return <HomeFeedTips {...item} />;
    case 'COMMUNITY_SUPPORT':
      return <HomeFeedGroup {...item} />;
    case 'COMING_SOON':
      return <HomeFeedComingSoon {...item} />;
    case 'FEEDBACK':
      return <HomeFeedFeedback />;
    case 'MEET_EXPERTS':
      return <HomeFeedExperts />;
    default:
      return <HomeFeedModules {...item} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.componentAuthTopContainerBackgroundColor },
  wave: { backgroundColor: theme.colorBackgroundHighPeachTint },
});
