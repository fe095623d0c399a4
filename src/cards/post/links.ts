import type { RichBodyMention } from '@/data/post/richBodyMapper';
import type { UserProfile } from '@/data/user/userMapper';
import { useMergeNavigation } from '@/navigation/hooks';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    MemberProfileScreen: { id: string; user?: undefined } | { user: UserProfile; id?: undefined };
  }
}

type Named = Pick<RichBodyMention, 'type' | 'id'>;

/** Gives what opens a member or group; nothing without an id: the name is then plain. */
export function useOpenNamed() {
  const { navigate } = useMergeNavigation();
  return ({ type, id }: Named): (() => void) | undefined => {
    if (!id) return undefined;
    return () =>
      type === 'Group' ? navigate('GroupScreen', { groupId: id }) : navigate('MemberProfileScreen', { id });
  };
}

export const useMemberProfile = ({ userId = '' }: { userId?: string }) =>
  useOpenNamed()({ type: 'UserPublicProfile', id: userId });

export const useNavToGroup = (id: string) => useOpenNamed()({ type: 'Group', id });
