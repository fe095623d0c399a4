import { useMemo } from 'react';
import { myGroups } from '@/data/group/groupLists';
import { useFreshList } from '@/data/query/useFreshList';
import { Empty } from '@/design/layout';
import { ProfileTop } from '@/design/ProfileTop';
import { theme } from '@/design/theme';
import { makeGroupItem } from '@/feed/groupItem';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { useListNavbar } from './useListNavbar';

const TITLE = 'Your groups';

export function YourGroupsScreen() {
  const scrolling = useListNavbar(TITLE, { navbarBackgroundColor: 'colorBackgroundHighPeachTint' });
  const list = useFreshList(myGroups, { limit: 10 });
  const feed = useMemo(() => list.rows.map((group) => makeGroupItem(group)), [list.rows]);
  return (
    <SharedFeedList
      {...scrolling}
      feed={feed}
      list={list}
      none="You are not in a group yet."
      header={
        <>
          <ProfileTop title={TITLE} />
          <Empty height={theme.sizeSpacer4} />
        </>
      }
    />
  );
}
