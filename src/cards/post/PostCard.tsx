import { memo } from 'react';
import { isDeepEqual } from '@/base/isDeepEqual';
import { isPost, type ItemOf } from '../item/contentItem';
import { useOnUpdateComment, useOnUpdatePost } from '../item/heldRecord';
import { PostCardContent, type PostCardProps } from './PostCardContent';

type Of<Type extends 'post' | 'comment'> = PostCardProps & { content: ItemOf<Type> };

/** Elements are compared as they are: they lead into React's own records, which know no end. */
const isSameCard = ({ children, ...card }: PostCardProps, { children: others, ...next }: PostCardProps) =>
  children === others && isDeepEqual(card, next);

/** The card of a post or comment. It follows the record in the cache, and asks the server for nothing. */
export const PostCard = memo(function PostCard({ content, ...props }: PostCardProps) {
  return isPost(content) ? (
    <PostCardPost {...props} content={content} />
  ) : (
    <PostCardComment {...props} content={content} />
  );
}, isSameCard);

export const PostCardPost = ({ content, ...props }: Of<'post'>) => (
  <PostCardContent {...props} content={useOnUpdatePost(content)} />
);

const PostCardComment = ({ content, ...props }: Of<'comment'>) => (
  <PostCardContent {...props} content={useOnUpdateComment(content)} />
);
