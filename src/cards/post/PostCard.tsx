import { memo } from 'react';
import { isDeepEqual } from '@/base/isDeepEqual';
import { isPost, type ItemOf } from '../item/contentItem';
import { useOnUpdateComment, useOnUpdatePost } from '../item/heldRecord';
import { PostCardContent, type PostCardProps } from './PostCardContent';

type Of<Type extends 'post' | 'comment'> = PostCardProps & { content: ItemOf<Type> };

/** React elements are compared by identity, since they refer to React's internals, which are circular. */
const isSameCard = ({ children, ...card }: PostCardProps, { children: others, ...next }: PostCardProps) =>
  children === others && isDeepEqual(card, next);

/** Follows the post's or comment's record in the cache, without asking the server. */
export const PostCard = memo(function PostCard({ content, ...props }: PostCardProps) {
  return isPost(content) ? (
    <PostCardPost {...props} content={content} />
  ) : (
    <PostCardComment {...props} content={content} />
  );
}, isSameCard);

const PostCardPost = ({ content, ...props }: Of<'post'>) => (
  <PostCardContent {...props} content={useOnUpdatePost(content)} />
);

const PostCardComment = ({ content, ...props }: Of<'comment'>) => (
  <PostCardContent {...props} content={useOnUpdateComment(content)} />
);
