import type { ApolloClient } from '@apollo/client';
import { useMemo } from 'react';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { cleanSimplifiedPostV2 } from '@/data/post/postMapper';
import { INTRODUCTION_POST, POST } from '@/data/post/postDocuments';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { IntroductionPostQuery, PostsQuery } from '@/data/types';
import { USER_SIMPLIFIED } from '@/data/user/userDocuments';
import { PostCard } from './PostCard';
import type { PostCardProps } from './PostCardContent';

/** Shown while a post loads. */
export const makePlaceholder = (id: string, body: string): SimplifiedPost => ({
  id,
  title: '',
  body,
  postType: 'GENERAL',
  has_expert_engagement: false,
  numComments: 0,
  numReactions: 0,
  reaction_rollup: {},
  status: 'VISIBLE',
  created_at: '',
  updated_at: '',
  createdById: '',
  createdByHeadline: 'community member',
  group: { expert: false, id: '', is_user_subscribed: true, name: '', type: 'STANDARD' },
  isBookmarked: false,
  is_edited: false,
  rich_body: [],
  type: 'post',
});

const mapPost = ({ data }: { data?: PostsQuery | IntroductionPostQuery }) => data && cleanSimplifiedPostV2(data.post);

/** The post, or a placeholder. `introduction`: also loads what the author tells about themselves. */
export function usePostCardById(postId: string, introduction = false) {
  const document = introduction ? INTRODUCTION_POST : POST;
  const { mappedData, loading } = useMappedQueryV2(mapPost, document, { name: 'post', variables: { postId } });
  const placeholder = useMemo(() => makePlaceholder(postId, loading ? '' : FAILED), [postId, loading]);
  return mappedData ?? placeholder;
}
const FAILED = 'We’re having trouble loading this post right now. Please try again later.';

/** Loads the post and its author, so that the card is complete at once. */
export async function preloadPostCard(client: ApolloClient, postId: string) {
  const { data } = await client.query({ query: POST, variables: { postId } });
  const id = data?.post?.created_by2?.id;
  if (id) await client.query({ query: USER_SIMPLIFIED, variables: { id } });
}

export const PostCardByIdComponent = ({ postId, ...props }: Omit<PostCardProps, 'content'> & { postId: string }) => (
  <PostCard {...props} content={usePostCardById(postId)} />
);
