import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPrivateGroup } from '@/base/text';
import { TopicGroupCell } from '@/cards/group/TopicGroupCell';
import { PostCard } from '@/cards/post/PostCard';
import { PopularTags } from '@/cards/topic/PopularTags';
import { useBrowseTopic } from '@/cards/topic/useOpenTopic';
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import { CountedTabs } from '@/design/CountedTabs';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';
import { useSpoken } from '@/design/useSpoken';
import { PagedList } from '@/feed/PagedList';
import { useParams } from '@/navigation/hooks';
import { SearchEmpty } from './SearchEmpty';
import { maxMap } from './searchSources';
import { useSearchTabs, type TabName } from './SearchTabsHooks';
import { useGroupImpressions, usePostImpressions, useTopicImpressions } from './searchImpressions';

type Props = { search: string; tab: TabName; onTab: (tab: TabName) => void };

/** The results in three tabs: posts, groups and topics. */
export function SearchResults({ search, tab, onTab }: Props) {
  const { recordTabEvent, posts, groups, topics } = useSearchTabs(search);
  const postTotal = posts.data?.searchPosts?.total;
  const groupTotal = groups.data?.searchGroups?.total;
  const topicTotal = topics.data?.searchTopics?.total;
  const pages = {
    Post: (
      <PagedList
        list={posts}
        draw={drawPost}
        none={<SearchEmpty buttonText="start a conversation" />}
        isHidden={tab !== 'Post'}
        onViewableItemsChanged={usePostImpressions(postTotal)}
        initialScrollIndex={useFirstRow(search, posts.rows.length)}
      />
    ),
    Group: (
      <PagedList
        list={groups}
        draw={drawGroup}
        none={<SearchEmpty buttonText="explore all Groups" />}
        isHidden={tab !== 'Group'}
        onViewableItemsChanged={useGroupImpressions(groupTotal)}
      />
    ),
    Topics: <TopicsPage topics={topics} />,
  };
  const tabs = [
    { name: 'Post', title: 'Posts', count: maxMap(postTotal) },
    { name: 'Group', title: 'Groups', count: maxMap(groupTotal) },
    { name: 'Topics', title: 'Topics', count: maxMap(topicTotal) },
  ] as const;
  const { title, count } = tabs.find(({ name }) => name === tab)!;
  useSpoken(count ? `${title}: ${count} results for ${search}` : undefined);
  useTopicImpressions(tab === 'Topics' ? topics.rows : NONE, topicTotal);
  return (
    <>
      <View style={styles.bar}>
        <CountedTabs
          selected={tab}
          onPress={(name) => {
            recordTabEvent(name);
            onTab(name);
          }}
          tabs={tabs}
        />
      </View>
      <TableDivider divider="wave2" tintColor="colorBackgroundPageCreamLite" />
      <Pages key={search} tab={tab} pages={pages} />
    </>
  );
}

/** Keeps the pages that were opened for this search. Those of an earlier one would count new rows as seen, though hidden. */
function Pages({ tab, pages }: { tab: TabName; pages: Record<TabName, ReactNode> }) {
  const [opened, setOpened] = useState([tab]);
  if (!opened.includes(tab)) setOpened([...opened, tab]);
  return opened.map((name) => (
    <View key={name} style={name === tab ? styles.page : styles.away}>
      {pages[name]}
    </View>
  ));
}

/** The row to start at when the user returns from a post to the same search. */
function useFirstRow(search: string, numRows: number) {
  const { prevSearch, row = 0 } = useParams<'SearchScreen'>();
  return search === prevSearch && row < numRows ? row : undefined;
}

const NONE: SimplifiedTopic[] = [];

const drawPost = (post: SimplifiedPost) => (
  <View style={styles.post}>
    <PostCard content={post} canReply dynamicHeight truncateBodyAfterLines={10} />
  </View>
);

const drawGroup = (group: MinimalGroup) => (
  <TopicGroupCell
    id={group.id}
    name={group.name}
    image={group.thumbnail_img}
    isPrivate={isPrivateGroup(group)}
    expertDisplayName={group.expert_display_name}
    expertSubtitle={group.expert_subtitle}
  />
);

/** Shows the best matches only, all in one row of the list. */
function TopicsPage({ topics }: Pick<ReturnType<typeof useSearchTabs>, 'topics'>) {
  const { rows: pills, state } = topics;
  const rows = useMemo(() => (pills.length ? [{ id: 'all', pills }] : []), [pills]);
  const list = { ...topics, rows, state: pills.length ? ('over' as const) : state };
  return <PagedList list={list} draw={drawTopics} none={<SearchEmpty />} isHidden />;
}

const drawTopics = (row: { pills: SimplifiedTopic[] }) => <FoundTopics {...row} />;

const FoundTopics = ({ pills }: { pills: SimplifiedTopic[] }) => (
  <View style={styles.topics}>
    <PopularTags pills={pills} onPress={useBrowseTopic()} icon={false} />
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: theme.sizeSpacer4, backgroundColor: theme.colorBackgroundPageCreamLite },
  page: { flex: 1 },
  away: { display: 'none' },
  post: { paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer4 },
  topics: { paddingHorizontal: theme.sizeSpacer4 },
});
