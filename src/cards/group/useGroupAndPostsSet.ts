import { useApolloClient } from '@apollo/client/react';
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import { readAmISubscribed } from '@/data/group/useAmISubscribed';
import { useToast } from '@/design/ToastProvider';
import { useMergeNavigation } from '@/navigation/hooks';
import { useSubscribeGroup } from './useSubscribeGroup';

/** What lists of groups with their posts lead to. */
export function useGroupAndPostsSet() {
  const client = useApolloClient();
  const { navigate } = useMergeNavigation();
  const { onSubscribe } = useSubscribeGroup();
  const showToast = useToast();

  /** Members write a post, the others join. */
  const onCtaPushed = async (group: GroupSummary) => {
    const { id } = group;
    if (readAmISubscribed(client, id) ?? group.is_user_subscribed)
      return navigate('CreateAPostScreen', { groupId: id });
    if (await onSubscribe(group).catch(() => false)) showToast('You have joined this group!');
  };
  const onGroupPushed = ({ id }: GroupSummary) => navigate('GroupScreen', { groupId: id });
  return { onCtaPushed, onGroupPushed };
}
