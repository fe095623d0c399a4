import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { ViewToken } from '@shopify/flash-list';
import { useCallback } from 'react';
import { MirravelEvents, type AnalyticsEvent } from '@/analytics/events';
import { POST } from '@/data/post/postDocuments';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import type { FeedItemKind, SharedFeedItem } from './feedItems';

type Impression = Extract<AnalyticsEvent, { event_type: 'impression' }>;
type Facts = Omit<Impression, 'event_type' | 'site_section'>;
type Readers = { [Kind in FeedItemKind]?: (item: SharedFeedItem<Kind>, client: ApolloClient) => Facts };

const groupPost = { unit_name: 'group_post' };

/** The kinds whose coming into view is recorded. */
const readers: Readers = {
  advice_module: () => ({ button_name: 'ask_community' }),
  browse_all_topics: () => ({}),
  joriva_guide101: ({ jorivaGuide101 }) => ({ unit_name: 'resources_tab', button_name: jorivaGuide101.cta }),
  new_post({ postId }, client) {
    const post = client.readQuery({ query: POST, variables: { postId } })?.post;
    return { ...groupPost, post_id: post?.id, group_id: post?.group?.id };
  },
  post: ({ post }) => ({ ...groupPost, post_id: post.id, group_id: post.group.id }),
  tip_post_card: () => groupPost,
};

/** For a feed's `onViewableItemsChanged`. */
export function useSharedFeedImpressions() {
  const client = useApolloClient();
  const recordEvent = useAnalyticsAction('recordEvent');
  return useCallback(
    ({ changed }: { changed: ViewToken<SharedFeedItem>[] }) => {
      for (const { item, isViewable } of changed) {
        const read = readers[item.type] as ((item: SharedFeedItem, client: ApolloClient) => Facts) | undefined;
        if (isViewable && read)
          recordEvent({ event_type: MirravelEvents.Impression, site_section: 'home_screen', ...read(item, client) });
      }
    },
    [client, recordEvent],
  );
}
