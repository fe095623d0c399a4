/*
 * Gives group previews their two press handlers. The main button leads to the post form or to a
 * join, depending on membership at the moment of the press, and the other handler opens the group.
 */
import { useApolloClient } from '@apollo/client/react';
import { readAmISubscribed } from '@/data/group/useAmISubscribed';
import { useToast } from '@/design/ToastProvider';
import { useMergeNavigation } from '@/navigation/hooks';
import { useSubscribeGroup, type GroupToJoin } from './useSubscribeGroup';

type Group = GroupToJoin & { is_user_subscribed: boolean };

export function useGroupAndPostsSet() {
  const client = useApolloClient();
  const { navigate } = useMergeNavigation();
  const { onSubscribe } = useSubscribeGroup();
  const showToast = useToast();

  /** Members write a post; others join the group. */
  const onCtaPushed = async (group: Group) => {
    const { id } = group;
    // A cached `false` wins over the group's own flag, which counts when the cache has no answer.
    if (readAmISubscribed(client, id) ?? group.is_user_subscribed)
      return navigate('CreateAPostScreen', { groupId: id });
    // A refusal, an error and a detour to the access code screen all end without a toast.
    if (await onSubscribe(group).catch(() => false)) showToast('You have joined this group!');
  };
  const onGroupPushed = ({ id }: Group) => navigate('GroupScreen', { groupId: id });
  return { onCtaPushed, onGroupPushed };
}
