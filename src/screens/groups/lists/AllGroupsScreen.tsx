import { useMemo } from 'react';
import { useStatusForMod } from '@/cards/actions/moderation';
import { allGroups, newGroups, popularGroups } from '@/data/group/groupLists';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { useFreshList } from '@/data/query/useFreshList';
import type { ListReading } from '@/data/query/usePagedList';
import type { SharedFeedItem } from '@/feed/feedItems';
import { feedMapper } from '@/feed/feedMapper';
import { makeGroupItem } from '@/feed/groupItem';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { useParams } from '@/navigation/hooks';
import { useListNavbar } from './useListNavbar';

type List = ListReading & { rows: MinimalGroup[] };

/** For lists of the newest or most popular groups, which end after their first page. */
const onlyFirst = (list: List): List => ({
  ...list,
  loadMore: undefined,
  state: list.state === 'more' ? 'over' : list.state,
});

const variants = {
  all: {
    title: 'All groups',
    scrolledTitle: 'All groups',
    useList: (): List => useFreshList(allGroups, { limit: 10, status: useStatusForMod() }),
  },
  popular: {
    title: 'Most active groups',
    scrolledTitle: 'Popular groups',
    useList: () => onlyFirst(useFreshList(popularGroups, { limit: 5 })),
  },
  new: {
    title: 'All new groups',
    scrolledTitle: 'New groups',
    useList: () => onlyFirst(useFreshList(newGroups, { limit: 5 })),
  },
};

/** All groups, the newest or the most popular ones. */
export function AllGroupsScreen() {
  const { type = 'all' } = useParams<'AllGroupsScreen'>();
  return <Groups key={type} {...(variants[type] ?? variants.all)} />;
}

const GROUPS_BEFORE_INVITATION = 5;
const invitation: SharedFeedItem = { type: 'call_to_action_start_a_conversation', paddingBelow: 'sizeSpacer4' };
const end: SharedFeedItem = { type: 'empty_space', height: 0, paddingBelow: 'sizeSpacer0' };

function Groups({ title, scrolledTitle, useList }: (typeof variants)[keyof typeof variants]) {
  const list = useList();
  const { rows } = list;
  const feed = useMemo(() => {
    const heading: SharedFeedItem = { type: 'section_name', title, isPage: true, paddingBelow: 'sizeSpacer0' };
    const groups = rows.map((group) => makeGroupItem(group));
    const first = [heading, ...groups.slice(0, GROUPS_BEFORE_INVITATION)];
    const sections = rows.length ? [first, [invitation], [...groups.slice(GROUPS_BEFORE_INVITATION), end]] : [first];
    return feedMapper(sections, 'alt', { undivided: ['section_name'] });
  }, [title, rows]);
  return <SharedFeedList {...useListNavbar(scrolledTitle)} feed={feed} list={list} />;
}
