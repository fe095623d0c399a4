import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useFilter } from '@/cards/filter/useFilter';
import { cleanGroupActivitiesV2, type GroupActivityItem } from '@/data/group/groupActivityMapper';
import { GROUP_ACTIVITY_QUERY } from '@/data/group/groupDocuments';
import { listSource, usePagedList } from '@/data/query/usePagedList';

const groupActivity = listSource({
  name: 'GroupActivityQuery',
  document: GROUP_ACTIVITY_QUERY,
  page: (data) => data.group?.activity,
  map: cleanGroupActivitiesV2,
  endsAt: 'total',
  counts: (item) => item?.__typename === 'Post', // who joined stands between the posts
  further: { limit: 5 },
});

const MOST_FOR_OTHERS = 10;

/** All that has come of the list, up to the last post that is for everybody. */
function beforeMembersOnly(rows: GroupActivityItem[]) {
  const [next] = rows.filter(({ type }) => type === 'post').slice(MOST_FOR_OTHERS);
  return next ? rows.slice(0, rows.indexOf(next)) : rows;
}

/** The list that the member has chosen. What is held of it from before is asked for again. */
function useChosenActivity(id: string) {
  const { filter, refetchQuery, toggle } = useFilter(id);
  const list = usePagedList(groupActivity, { id, limit: 10, ...filter });
  const isDue = useIsFocused() && refetchQuery;
  const reload = useEffectEvent(() => {
    toggle(false);
    if (list.data) void list.refresh();
  });
  useEffect(() => {
    if (isDue) reload();
  }, [isDue]);
  return list;
}

/** What members write in the group, and who has joined it. Who is no member sees the newest posts only. */
export function useGroupActivity(id: string, isMember: boolean) {
  const list = useChosenActivity(id);
  const { rows, state } = list;
  const firstRows = useMemo(() => beforeMembersOnly(rows), [rows]);
  if (isMember) return list;
  const isOver = state === 'more' || state === 'stopped';
  return { ...list, rows: firstRows, state: isOver ? ('over' as const) : state, loadMore: undefined };
}
