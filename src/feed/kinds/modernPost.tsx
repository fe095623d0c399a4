/*
 * Draws a loaded post in its simple form as a card, keyed by the post's id. The author is passed
 * separately from the post.
 */
import { PostCardSimple } from '@/cards/post/PostCardSimple';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    modern_post: { post: SimplifiedPost };
  }
}

export const modernPost: FeedKind<'modern_post'> = {
  key: ({ post }) => post.id,
  box: 'card',
  draw: ({ post }) => <PostCardSimple post={post} createdBy={post.created_by} isSimplifiedHomeEnabled />,
};
