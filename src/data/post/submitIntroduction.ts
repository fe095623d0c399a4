import type { ApolloCache, ApolloClient, Reference } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { IntroductionTopicPill } from '@/store/newOnboarding/newOnboarding';
import type { SubmitIntroductionInput, SubmitIntroductionMutation } from '../types';
import { USER_DATA_QUERY } from '../user/userDocuments';
import { SUBMIT_INTRODUCTION } from './postDocuments';

const CLASSIFICATIONS = ['educator', 'individual', 'parent', 'other'];

/** Tags chosen in onboarding have an `introType`; those made from a member's topics are told apart by id. */
function sort(tags: IntroductionTopicPill[]): SubmitIntroductionInput['intro_tags'] {
  if (!tags.length) return undefined;
  const namesOf = (isOfKind: (tag: IntroductionTopicPill) => boolean) => tags.filter(isOfKind).map(({ name }) => name);
  const classifications = namesOf(({ id, introType }) =>
    introType ? introType === 'classification' : CLASSIFICATIONS.includes(id),
  );
  const ltds = namesOf(({ is_ltd, introType }) => (introType ? introType === 'ltd' : is_ltd));
  const topics = namesOf(({ id, introType }) =>
    introType ? introType === 'topic' : !classifications.includes(id) || ltds.includes(id),
  );
  return { classifications, ltds, topics };
}

type Post = SubmitIntroductionMutation['submitIntroduction'];

/** Puts the post first in its group's list. */
const addToGroup = (cache: ApolloCache, post: Post) =>
  cache.modify<Record<string, any>>({
    id: cache.identify({ __typename: 'Group', id: post?.group?.id }),
    fields: {
      posts: (page: { items?: Reference[] } | null, { toReference }) =>
        page?.items ? { ...page, items: [toReference({ __typename: 'Post', id: post?.id }), ...page.items] } : page,
    },
  });

async function isPosted(client: ApolloClient, body: string) {
  const { data } = await client.query({ query: USER_DATA_QUERY, fetchPolicy: 'network-only' });
  return data?.currentUser?.introduction?.trim() === body.trim();
}

const underWay = new Map<string, Promise<Post>>();

/**
 * Posts a member's introduction, once: gives null if an earlier attempt has posted it after all. `wasSent`: there was
 * such an attempt.
 */
export function doSubmitIntroductionMutation(
  body: string,
  tags: IntroductionTopicPill[],
  client: ApolloClient,
  userId?: string,
  wasSent = false,
): Promise<Post> {
  const earlier = underWay.get(body); // the member has left the screen meanwhile, and come back
  if (earlier) return earlier.then(() => null);
  const post = submit(body, tags, client, userId, wasSent).finally(() => underWay.delete(body));
  underWay.set(body, post);
  return post;
}

async function submit(
  body: string,
  tags: IntroductionTopicPill[],
  client: ApolloClient,
  userId: string | undefined,
  wasSent: boolean,
) {
  if (wasSent && (await isPosted(client, body))) return null;
  try {
    const { data } = await client.mutate({
      mutation: SUBMIT_INTRODUCTION,
      variables: { input: { body, intro_tags: sort(tags) } },
      update(cache, { data: answer }) {
        addToGroup(cache, answer?.submitIntroduction ?? null);
        if (userId)
          cache.modify({
            id: cache.identify({ __typename: 'User', id: userId }),
            fields: { introduction: () => body },
          });
      },
    });
    return data?.submitIntroduction ?? null;
  } catch (error) {
    const isRefused = CombinedGraphQLErrors.is(error);
    if (!isRefused && (await isPosted(client, body).catch(() => false))) return null;
    throw error;
  }
}
