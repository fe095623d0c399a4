import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useFilter } from '@/cards/filter/useFilter';
import { cleanGroupActivitiesV2, type GroupActivityItem } from '@/data/group/groupActivityMapper';
import { GROUP_ACTIVITY_QUERY } from '@/data/group/groupDocuments';
import { useReloadOnOpening } from '@/data/query/useFreshList';
import { listSource, usePagedList } from '@/data/query/usePagedList';

const groupActivity = listSource({
  name: 'GroupActivityQuery',
  document: GROUP_ACTIVITY_QUERY,
  page: (data) => data.group?.activity,
  map: cleanGroupActivitiesV2,
  endsAt: 'total',
  counts: (item) => item?.__typename === 'Post', // the list also has summaries of who joined
  further: { limit: 5 },
});

const MAX_FOR_NON_MEMBERS = 10;

/** The rows that non-members may see. */
function beforeMembersOnly(rows: GroupActivityItem[]) {
  const [next] = rows.filter(({ type }) => type === 'post').slice(MAX_FOR_NON_MEMBERS);
  return next ? rows.slice(0, rows.indexOf(next)) : rows;
}

/** The list with the chosen filter. After a change of the filter, a cached list is refreshed. */
function useChosenActivity(id: string) {
  const { filter, refetchQuery, toggle } = useFilter(id);
  const list = usePagedList(groupActivity, { id, limit: 10, ...filter });
  useReloadOnOpening(list.reload);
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

/** The group's posts, and who has joined it. Non-members only get the newest posts. */
export function useGroupActivity(id: string, isMember: boolean) {
  const list = useChosenActivity(id);
  const { rows, state } = list;
  const firstRows = useMemo(() => beforeMembersOnly(rows), [rows]);
  if (isMember) return list;
  const isOver = state === 'more' || state === 'stopped';
  return { ...list, rows: firstRows, state: isOver ? ('over' as const) : state, loadMore: undefined };
}
