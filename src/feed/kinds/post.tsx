/*
 * Draws a loaded post as a full card with replies and likes, its body cut after 10 lines.
 */
import { PostCard } from '@/cards/post/PostCard';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    post: { post: SimplifiedPost };
  }
}

export const post: FeedKind<'post'> = {
  key: ({ post }) => post.id,
  box: 'card',
  draw: ({ post }) => (
    <PostCard content={post} canReply canLike withPostType withGroupName dynamicHeight truncateBodyAfterLines={10} />
  ),
  // Reads the group without a guard, so the post must have one.
  impression: ({ post }) => ({ unit_name: 'group_post', post_id: post.id, group_id: post.group.id }),
};
