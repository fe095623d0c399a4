import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { MirravelEvents, type AnalyticsEvent } from '@/analytics/events';
import { POST_GROUP_FRAGMENT } from '@/data/post/postFragments';
import { afterInteractions } from '@/platform/afterInteractions';
import type { ViewToken } from '@/platform/List';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import type { FeedItemKind, SharedFeedItem } from './feedItems';

type Impression = Extract<AnalyticsEvent, { event_type: 'impression' }>;
type Facts = Omit<Impression, 'event_type' | 'site_section'>;
type Readers = { [Kind in FeedItemKind]?: (item: SharedFeedItem<Kind>, cache: ApolloCache) => Facts };

const groupPost = { unit_name: 'group_post' };

/** The kinds whose coming into view is recorded. */
const readers: Readers = {
  advice_module: () => ({ button_name: 'ask_community' }),
  browse_all_topics: () => ({}),
  joriva_guide101: ({ jorivaGuide101 }) => ({ unit_name: 'resources_tab', button_name: jorivaGuide101.cta }),
  new_post({ postId }, cache) {
    const post = cache.readFragment({ fragment: POST_GROUP_FRAGMENT, from: { __typename: 'Post', id: postId } });
    return { ...groupPost, post_id: postId, group_id: post?.group?.id };
  },
  post: ({ post }) => ({ ...groupPost, post_id: post.id, group_id: post.group.id }),
  tip_post_card: () => groupPost,
};

function readImpression(item: SharedFeedItem, cache: ApolloCache): Impression | undefined {
  const read = readers[item.type] as ((item: SharedFeedItem, cache: ApolloCache) => Facts) | undefined;
  return read && { event_type: MirravelEvents.Impression, site_section: 'home_screen', ...read(item, cache) };
}

/** For a feed's `onViewableItemsChanged`. */
export function useSharedFeedImpressions() {
  const { cache } = useApolloClient();
  const recordEvent = useAnalyticsAction('recordEvent');
  return useCallback(
    ({ changed }: { changed: ViewToken<SharedFeedItem>[] }) => {
      const seen = changed.filter(({ isViewable }) => isViewable);
      const record = () =>
        seen.forEach(({ item }) => {
          const impression = readImpression(item, cache);
          if (impression) recordEvent(impression);
        });
      afterInteractions(record); // the page scrolls meanwhile
    },
    [cache, recordEvent],
  );
}
