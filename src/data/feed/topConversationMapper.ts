/*
 * Turns the server's list of top conversations into records that point to their posts by id. A
 * missing title or count becomes '' or 0, but a conversation without an id or a post is refused.
 */
import { build, cleanArray, refuse, required } from '@/base/mapper';
import type { TopConversationFragment } from '../types';

/** A much discussed post. Its title here differs from the post's own. */
export type TopConvo = {
  /**
   * The conversation's own id, not that of the post.
   */
  id: string;
  top_conversation_title: string;
  num_comments: number;
  has_expert_engagement: boolean;
  post_id: string;
};

const cleanTopConvoV2 = build('cleanTopConvoV2', (conversation: TopConversationFragment): TopConvo => {
  const id = required(conversation.id, 'No valid id');
  // A missing status is refused as well, whereas a missing `deleted` passes the check after it.
  if (conversation.status !== 'VISIBLE') refuse('Convo status is not visible');
  if (conversation.deleted) refuse('post is deleted');
  return {
    id,
    top_conversation_title: conversation.top_conversation_title ?? '',
    num_comments: conversation.num_comments ?? 0,
    has_expert_engagement: !!conversation.has_expert_engagement,
    post_id: required(conversation.post?.id, 'associated post is missing'),
  };
});

export const cleanTopListV2 = (items?: readonly (TopConversationFragment | null)[] | null) =>
  cleanArray(cleanTopConvoV2, items);
