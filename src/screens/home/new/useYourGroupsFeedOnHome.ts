import { useMemo } from 'react';
import { allGroups, myGroups } from '@/data/group/groupLists';
import { useFreshList } from '@/data/query/useFreshList';
import { usePagedList } from '@/data/query/usePagedList';
import type { SharedFeedItem } from '@/feed/feedItems';
import { makeGroupItem } from '@/feed/groupItem';
import type { HomePage } from '../HomePages';

const further = { limit: 12 };
const yourGroups = { ...myGroups, further };
const groupsToBrowse = { ...allGroups, further };
const FIRST_PAGE = { limit: 8 };

/** The member's groups, or all groups if they have none. */
export function useYourGroupsFeedOnHome(): HomePage {
  const yours = useFreshList(yourGroups, FIRST_PAGE);
  const hasNone = yours.state === 'empty';
  const others = usePagedList(groupsToBrowse, FIRST_PAGE, { skip: !hasNone });
  const list = hasNone ? others : yours;
  const { rows } = list;
  const feed = useMemo((): SharedFeedItem[] => {
    if (!rows.length) return [];
    const which = hasNone ? 'all_groups' : 'your_groups';
    const header = { type: 'your_groups_feed', which, backgroundColor: 'alt', paddingBelow: 'sizeSpacer4' } as const;
    return [header, ...rows.map((group) => makeGroupItem(group, 'alt'))];
  }, [hasNone, rows]);
  return { feed, list };
}
