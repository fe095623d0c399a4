import { GroupType } from '@/base/enums';
import { isComment, isPost, isReply, paramsOfReplies } from '@/cards/item/contentItem';
import { useContent, useParent } from '@/cards/item/thread';
import { GROUP_MINIMAL } from '@/data/group/groupDocuments';
import { cleanMinimalGroupV2 } from '@/data/group/groupMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { GroupMinimalQuery } from '@/data/types';
import { useMergeNavigation } from '@/navigation/hooks';

/** What a row shows of the notification's post, group or comment. Empty if that no longer exists. */
export type Subject = {
  createdById?: string;
  groupName?: string;
  onPress?: () => void;
};

// These return undefined while the record loads.

export function useSimplifiedPost(id: string): Subject | undefined {
  const post = useContent('Post', id);
  const { navigate } = useMergeNavigation();
  if (!isPost(post)) return post === null ? {} : undefined;
  return { createdById: post.createdById, groupName: post.group.name, onPress: () => navigate('PostScreen', { post }) };
}

const mapGroup = ({ data }: { data?: GroupMinimalQuery }) => cleanMinimalGroupV2(data?.group);

export function useSimplifiedGroup(id: string): Subject | undefined {
  const options = { name: 'GroupMinimal', variables: { id } };
  const { mappedData: group, loading } = useMappedQueryV2(mapGroup, GROUP_MINIMAL, options);
  const { navigate } = useMergeNavigation();
  if (!group) return loading ? undefined : {};
  const isOpen = group.groupType !== GroupType.MEET_THE_COMMUNITY;
  return { groupName: group.name, onPress: isOpen ? () => navigate('GroupScreen', { groupId: group.id }) : undefined };
}

export function useSimplifiedComment(id: string): Subject | undefined {
  const comment = useContent('Comment', id);
  const parent = useParent(comment);
  const root = useParent(parent) ?? parent;
  const { navigate } = useMergeNavigation();
  if (!isComment(comment)) return comment === null ? {} : undefined;
  const isOpen = comment.parent_type === 'Post' || isReply(comment);
  return {
    createdById: comment.createdById,
    groupName: isPost(root) ? root.group.name : undefined,
    onPress: isOpen ? () => navigate('RepliesScreen', paramsOfReplies(comment)) : undefined,
  };
}
