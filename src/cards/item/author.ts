/*
 * Supplies what a byline says about an item: who wrote it, queried by the id of its creator, and a
 * short phrase chosen by the type of the post. The two are independent, so the phrase is there
 * while the author is still loading.
 */
import type { PostType } from '@/base/enums';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { UserSimplifiedQuery } from '@/data/types';
import { USER_SIMPLIFIED } from '@/data/user/userDocuments';
import { cleanSimplifiedUserV2 } from '@/data/user/userMapper';
import type { ItemOf } from './contentItem';

const mapAuthor = ({ data }: { data?: UserSimplifiedQuery }) => cleanSimplifiedUserV2(data?.userPublicProfile);

/** The author of a post or comment; undefined while loading. */
export function useCommentHeader({ createdById: id }: Pick<ItemOf<'post' | 'comment'>, 'createdById'>) {
  // An empty id skips the query, so no request goes out for an item without one.
  const options = { name: 'USER_SIMPLIFIED', variables: { id }, skip: !id };
  const { mappedData, loading } = useMappedQueryV2(mapAuthor, USER_SIMPLIFIED, options);
  return { created_by: mappedData ?? undefined, loading };
}

/**
 * As a Record over `PostType`, this doesn't compile until a new type has its phrase.
 */
const phrases: Record<PostType, string> = {
  GENERAL: 'posted',
  QUESTION: 'has a question',
  RECOMMENDATION: 'needs a recommendation',
  VENTING: 'needs to vent',
  INTRODUCTION: 'introduction',
};

/** What the author did, for the line with name and group. */
export const formatPostTypeForByline = (type: PostType, hasGroup = false) =>
  type === 'GENERAL' && !hasGroup ? '' : phrases[type];
