import type { ApolloCache, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { Mapped } from '@/base/devReasons';
import type { Commentable } from '@/base/enums';
import { optional } from '@/base/mapper';
import { COMMENT } from '@/data/comment/commentDocuments';
import { cleanSimplifiedCommentV2 } from '@/data/comment/commentMapper';
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import { cleanAssessmentPollV2 } from '@/data/poll/pollMapper';
import { POST } from '@/data/post/postDocuments';
import { cleanSimplifiedPostV2 } from '@/data/post/postMapper';
import { PROMPT } from '@/data/prompt/promptDocuments';
import { cleanPromptV2 } from '@/data/prompt/promptMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import { isComment, isPost, type ContentItem, type ItemOf } from './contentItem';
import { kindNamed } from './contentKinds';
import type { Thread } from './eventIds';

type LookUp<Answer, Variables extends OperationVariables> = {
  document: TypedDocumentNode<Answer, Variables>;
  variables: (id: string) => Variables;
  map: (result: { data?: Answer }) => Mapped<ContentItem>;
};

/** Gives the lookups of all types the same type, though their documents differ. */
const lookUp = <Answer, Variables extends OperationVariables>(
  document: TypedDocumentNode<Answer, Variables>,
  variables: (id: string) => Variables,
  clean: (answer: Answer) => Mapped<ContentItem>,
) => {
  const map = ({ data }: { data?: Answer }) => data && clean(data);
  return { document, variables, map } as unknown as LookUp<object, OperationVariables>;
};

const byId = (id: string) => ({ id });

const lookUps: Record<Commentable, LookUp<object, OperationVariables>> = {
  Post: lookUp(
    POST,
    (postId) => ({ postId }),
    ({ post }) => cleanSimplifiedPostV2(post),
  ),
  Comment: lookUp(COMMENT, byId, ({ comment }) => cleanSimplifiedCommentV2(comment)),
  Prompt: lookUp(PROMPT, byId, ({ prompt }) => cleanPromptV2(prompt)),
  Assessment: lookUp(ASSESSMENT, byId, ({ assessment }) => cleanAssessmentPollV2(assessment)),
};

/** A record by type and id: undefined while loading, null if there is none. */
export function useContent(type: Commentable = 'Post', id = '') {
  const { document, variables, map } = lookUps[type];
  const options = { name: type, variables: variables(id), skip: !id };
  const { mappedData, loading } = useMappedQueryV2(map, document, options);
  return mappedData ?? (loading ? undefined : null);
}

/** What a comment belongs to. For a reply that is a comment, so call it again for the post, tip or poll. */
export function useParent(item: ContentItem | null | undefined) {
  const { parent_type, parentId }: Partial<ItemOf<'comment'>> = isComment(item) ? item : {};
  return useContent(parent_type, parentId);
}

/** The part of the thread that is in the cache. Call it in event handlers: cards don't need it for drawing. */
export function readThread(cache: ApolloCache, item: ContentItem): Thread {
  if (!isComment(item)) return [item];
  const { fragment, fragmentName, clean } = kindNamed(item.parent_type);
  const from = { __typename: item.parent_type, id: item.parentId };
  const parent = optional(clean(cache.readFragment({ fragment, fragmentName, from, optimistic: true })));
  return parent ? [item, ...readThread(cache, parent)] : [item];
}

/** The group of the item's post; undefined for tips and polls, which belong to none. */
export function readGroup(cache: ApolloCache, item: ContentItem) {
  const root = readThread(cache, item).at(-1);
  return isPost(root) ? root.group : undefined;
}
