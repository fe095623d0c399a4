import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMemo } from 'react';
import type { DevReason } from '@/base/devReasons';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useStatusForMod } from '@/cards/actions/moderation';
import { NEW_AT_MIRRAVEL } from '@/data/article/articleDocuments';
import { LATEST_FROM_YOUR_GROUPS, MORE_GROUPS_FOR_YOU, MY_GROUPS, POPULAR_GROUPS } from '@/data/group/groupDocuments';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import { CACHE_AND_NETWORK, type MappedQueryOptions } from '@/data/query/queryHandlers';
import { useWatchPage } from '@/data/query/useQueryCare';
import { ADJACENT_TOPIC, YOUR_TOPIC } from '@/data/topic/topicDocuments';
import { isDrawn } from '@/feed/drawings';
import type { SharedFeedItem } from '@/feed/feedItems';
import { feedMapper, feedOrError, type FeedSection } from '@/feed/feedMapper';
import { convertNewAtMirravelToFeed, featuredHeader } from './articleItems';
import { convertLatestFromYourGroupsToFeed, convertMyGroupsToFeed, prepareGroupCarousel } from './groupItems';
import { convertYourTopicToFeed } from './topicItems';

type Source<Data, Variables extends OperationVariables> = {
  /** The section's name in its error message. */
  id: string;
  name: string;
  document: TypedDocumentNode<Data, Variables>;
  variables?: Variables;
  skip?: boolean;
};
type Convert<Data> = (result: { data?: Data; loading: boolean }) => (SharedFeedItem | DevReason)[];

/** The feed items from one query. Earlier items stay while it loads again, and if that fails. */
function useSection<Data, Variables extends OperationVariables>(
  convert: Convert<Data>,
  { id, document, ...options }: Source<Data, Variables>,
) {
  const result = useMappedQueryArrayV2(convert, document, {
    ...options,
    fetchPolicy: CACHE_AND_NETWORK,
    isQuiet: true,
  } as unknown as MappedQueryOptions<Data, Variables>);
  const { client, data, mappedData: items, error, refetch } = result;
  const section = useMemo(() => feedOrError(id, items, data ? undefined : error), [id, items, data, error]);
  const refresh = () =>
    data
      ? client.query<Data, OperationVariables>({
          query: document,
          variables: options.variables,
          fetchPolicy: 'network-only',
        })
      : refetch();
  return { data, section, refresh };
}

const FIRST_PAGE = { limit: 5 };
const moreGroups = prepareGroupCarousel('more_groups_for_you');
const popularGroups = prepareGroupCarousel('popular_groups');
const yourTopic = convertYourTopicToFeed('your_topic');
const adjacentTopic = convertYourTopicToFeed('adjacent_topic');

/** News from the member's groups; without news, the groups themselves. */
function useLatestFromYourGroups() {
  const status = useStatusForMod();
  const latest = useSection(convertLatestFromYourGroupsToFeed, {
    id: 'latestFromYourGroups',
    name: 'LatestFromYourGroups',
    document: LATEST_FROM_YOUR_GROUPS,
    variables: { status },
  });
  const isQuiet = !!latest.data && !latest.data.latestFromYourFeed?.groups?.length;
  const mine = useSection(convertMyGroupsToFeed, {
    id: 'latestFromYourGroups',
    name: 'MyGroups',
    document: MY_GROUPS,
    variables: { limit: 5, skip: 0 },
    skip: !isQuiet,
  });
  return { ...latest, section: isQuiet ? mine.section : latest.section };
}

const search: FeedSection = [{ type: 'search_module', id: 'community', paddingBelow: 'sizeSpacer5' }];
const resources: FeedSection = [{ type: 'resource_center', id: 'community', paddingBelow: 'sizeSpacer0' }];
const topics: FeedSection = [{ type: 'browse_all_topics', id: 'community', paddingBelow: 'sizeSpacer4' }];

/** Items that can't be drawn are removed first, so that an empty section leaves no divider. */
const onlyDrawn = (section: FeedSection) => section.flatMap((entry) => entry ?? []).filter(isDrawn);

export function useCommunityFeed() {
  const latest = useLatestFromYourGroups();
  const groups = useSection(moreGroups, {
    id: 'groups',
    name: 'MoreGroupsForYou',
    document: MORE_GROUPS_FOR_YOU,
    variables: FIRST_PAGE,
  });
  const yours = useSection(yourTopic, { id: 'yourTopicFeed', name: 'YourTopic', document: YOUR_TOPIC });
  const popular = useSection(popularGroups, {
    id: 'popularGroups',
    name: 'PopularGroups',
    document: POPULAR_GROUPS,
    variables: FIRST_PAGE,
  });
  const adjacent = useSection(adjacentTopic, {
    id: 'adjacentTopicFeed',
    name: 'AdjacentTopic',
    document: ADJACENT_TOPIC,
  });
  const articles = useSection(convertNewAtMirravelToFeed, {
    id: 'newAtMirravelFeed',
    name: 'NewAtMirravel',
    document: NEW_AT_MIRRAVEL,
  });

  const communityFeed = useMemo(() => {
    const sections = [
      latest.section,
      groups.section,
      yours.section,
      popular.section,
      search,
      adjacent.section,
      [featuredHeader, ...articles.section],
      resources,
      topics,
    ];
    return feedMapper(sections.map(onlyDrawn), 'alt');
  }, [latest.section, groups.section, yours.section, popular.section, adjacent.section, articles.section]);

  const watchPage = useWatchPage();
  const { busy, run } = useOneAtATime();
  const sources = [adjacent, groups, articles, popular, latest, yours];
  const refresh = () => {
    run(() => watchPage(Promise.all(sources.map((source) => source.refresh())))).catch(() => {}); // `watchPage` has shown a toast
  };
  return { feed: communityFeed, list: { isRefreshing: busy, refresh } };
}
