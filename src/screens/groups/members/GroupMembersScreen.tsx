import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { formatName } from '@/base/text';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { GROUP_MEMBERS_QUERY } from '@/data/group/groupDocuments';
import { useFreshList } from '@/data/query/useFreshList';
import { listSource } from '@/data/query/usePagedList';
import { cleanUsersV2, type UserProfile } from '@/data/user/userMapper';
import { Avatar } from '@/design/Avatar';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { PagedList } from '@/feed/PagedList';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { useGroupNavbar } from '../useGroupNavbar';

const groupMembers = listSource({
  name: 'groupMembers',
  document: GROUP_MEMBERS_QUERY,
  page: (data) => data.group?.subscriptions,
  map: (items) => cleanUsersV2(items.map((item) => item?.user ?? null)),
});

export function GroupMembersScreen() {
  const { info } = useParams<'GroupMembersScreen'>();
  return info ? <GroupMembers key={info.id} info={info} /> : null;
}

function GroupMembers({ info }: { info: BasicGroup }) {
  useGroupNavbar(info, { title: TITLE, navbarBackgroundColor: 'colorStaticWhite' });
  const list = useFreshList(groupMembers, { id: info.id, limit: 10 });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title: TITLE, titleAlign: 'center' });
  return (
    <PagedList
      list={list}
      draw={drawMember}
      onScroll={onScroll}
      scrollEventThrottle={scrollEventThrottle}
      style={styles.list}
    />
  );
}

const TITLE = 'Group members';

const drawMember = (user: UserProfile) => <GroupMemberCell user={user} />;

const GroupMemberCell = memo(function GroupMemberCell({ user }: { user: UserProfile }) {
  const { navigate } = useMergeNavigation();
  return (
    <Touchable
      role="button"
      activeOpacity={0.8}
      onPress={() => navigate('MemberProfileScreen', { user })}
      style={styles.row}
    >
      <Avatar size="large" source={user.picture} />
      <Text size={3} bold numberOfLines={2} style={styles.name}>
        {formatName(user)}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  list: { backgroundColor: theme.colorStaticWhite },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer4,
    height: 98,
    paddingHorizontal: theme.sizeSpacer4,
  },
  name: { flex: 1 },
});
