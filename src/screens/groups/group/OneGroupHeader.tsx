/*
 * Draws the title block for a member, with ways to the group's info, its members and a new post.
 * The info and members screens receive the whole `group` in their params, so they have its data at
 * once, while the post screen gets only the id.
 */
import { StyleSheet } from 'react-native';
import { AvatarGroup } from '@/cards/member/AvatarGroup';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { Button } from '@/design/Button';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { CallToAction, GroupTitle } from './headerParts';
import { PrivateLine } from './PrivateLine';

/**
 * Merges into the `RouteParams` interface of the navigation module, so that `navigate` checks what
 * these two screens are given. It is types only and registers no screen.
 */
declare module '@/navigation/routeParams' {
  interface RouteParams {
    GroupInfoScreen: { info: BasicGroup };
    GroupMembersScreen: { info: BasicGroup };
  }
}

/** The group's header for members. */
export function OneGroupHeader({ group }: { group: BasicGroup }) {
  // `PrivateLine` gets no `isOpen` below, and draws its lock when that is missing. That is why the
  // line as a whole is left out for `STANDARD` groups.
  const { navigate } = useMergeNavigation();
  return (
    <>
      <GroupTitle>{group.name}</GroupTitle>
      <TextLink
        role="button"
        size={3}
        bold={false}
        alignment="center"
        onPress={() => navigate('GroupInfoScreen', { info: group })}
        style={styles.info}
      >
        Group info
      </TextLink>
      <AvatarGroup
        avatars={group.users.map((userId) => ({ userId }))}
        numMembers={group.num_members}
        borderColor="colorStaticWhite"
        onPress={() => navigate('GroupMembersScreen', { info: group })}
      />
      {group.groupType !== 'STANDARD' && <PrivateLine>{' Private group'}</PrivateLine>}
      <CallToAction>
        <Button
          buttonText="Post"
          buttonType="Shadow"
          buttonBackgroundColor="colorBackgroundHighPeachTint"
          iconName="edit"
          onPress={() => navigate('CreateAPostScreen', { groupId: group.id })}
        />
      </CallToAction>
    </>
  );
}

const styles = StyleSheet.create({ info: { alignSelf: 'center', paddingVertical: theme.sizeSpacer3 } });
