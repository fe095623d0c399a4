/*
 * Draws a post from its id alone, so the item holds no post data.
 */
import { PostCardByIdSimple } from '@/cards/post/PostCardSimple';
import { POST_GROUP_FRAGMENT } from '@/data/post/postFragments';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    new_post: { postId: string };
  }
}

export const newPost: FeedKind<'new_post'> = {
  key: ({ postId }) => postId,
  // A missing or empty id gives undefined.
  map: ({ maybeId: postId }) => (postId ? { postId } : undefined),
  box: 'card',
  draw: ({ postId }) => <PostCardByIdSimple postId={postId} />,
  impression({ postId }, cache) {
    // The item lacks the group, so it is read from the cache; if absent there, `group_id` is
    // undefined.
    const post = cache.readFragment({ fragment: POST_GROUP_FRAGMENT, from: { __typename: 'Post', id: postId } });
    return { unit_name: 'group_post', post_id: postId, group_id: post?.group?.id };
  },
};
