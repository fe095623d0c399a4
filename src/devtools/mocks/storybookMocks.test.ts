/*
 * Checks that the storybook mocks can stand in for a server. Each test sends query documents
 * through an Apollo client whose link holds the mocks, and reads back what the client returns.
 * Some answers then pass through the mappers, which must give a record and not a dev reason; the
 * loop over the documents checks only the answers themselves. The tests share the client with its
 * cache, and also the console spy that fails a test when a selected field is missing.
 */
import { ApolloClient, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import { getOperationAST, type DocumentNode } from 'graphql';
import { isDevReason } from '@/base/devReasons';
import { HOME_ANNOUNCEMENTS } from '@/data/announcement/announcementDocuments';
import { cleanUserAnnouncementsV2 } from '@/data/announcement/announcementMapper';
import { ARTICLE_QUERY } from '@/data/article/articleDocuments';
import { cleanArticleV2 } from '@/data/article/articleMapper';
import { NEW_HOME_FEED, SIMPLIFIED_FEED } from '@/data/feed/feedDocuments';
import { GROUP_BASIC_QUERY, POPULAR_GROUPS } from '@/data/group/groupDocuments';
import { cleanMinimalGroupsV2, cleanSimplifiedGroupV2 } from '@/data/group/groupMapper';
import { ASSESSMENT } from '@/data/poll/pollDocuments';
import { cleanAssessmentPollV2 } from '@/data/poll/pollMapper';
import { INTRODUCTION_POST, POST } from '@/data/post/postDocuments';
import { cleanSimplifiedFeedPostV2, cleanSimplifiedPostV2 } from '@/data/post/postMapper';
import { PROMPT } from '@/data/prompt/promptDocuments';
import { cleanPromptV2 } from '@/data/prompt/promptMapper';
import { cleanCurrentUserV2 } from '@/data/user/currentUserMapper';
import { EXPERT_SIMPLIFIED, USER_DATA_QUERY, USER_PUBLIC_PROFILE } from '@/data/user/userDocuments';
import { cleanSimplifiedUserV2, cleanUserV2 } from '@/data/user/userMapper';
import { getInMemoryCacheOptions } from '@/services/graphql/cache';
import { TEST_POST } from '../records/posts';
import { MyMockLink } from './MyMockLink';
import { storybookMocks } from './storybookMocks';

const client = new ApolloClient({
  link: new MyMockLink(storybookMocks()),
  cache: new InMemoryCache(getInMemoryCacheOptions()),
});

/**
 * The cast to never gets the generic variables past the option types of client.query, and the cast
 * on data gives callers the document's answer type back.
 */
async function ask<Answer, Variables extends Record<string, unknown>>(
  query: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
) {
  const { data } = await client.query({ query, variables } as never);
  return data as Answer;
}
const none = {};

/** The client logs an error for each selected field that is missing. */
const complain = jest.spyOn(console, 'error');
// Runs after every test, so an answer with a missing field fails even where the test's own checks
// pass.
afterEach(() => expect(complain).not.toHaveBeenCalled());

// Each row asks for one record and hands it to its mapper. The query sits in a function, so it
// runs inside its own test and not while the table is built.
test.each<[string, () => Promise<unknown>]>([
  ['current user', async () => cleanCurrentUserV2((await ask(USER_DATA_QUERY, none)).currentUser)],
  ['member', async () => cleanUserV2((await ask(USER_PUBLIC_PROFILE, { id: 'mock-user-05' })).userPublicProfile)],
  ['expert', async () => cleanSimplifiedUserV2((await ask(EXPERT_SIMPLIFIED, { id: 'osei' })).userPublicProfile)],
  ['post', async () => cleanSimplifiedPostV2((await ask(POST, { postId: 'mock-post-02' })).post)],
  ['introduction', async () => cleanSimplifiedPostV2((await ask(INTRODUCTION_POST, { postId: 'p-hi-maya' })).post)],
  ['tip', async () => cleanPromptV2((await ask(PROMPT, { id: 'mock-prompt-1' })).prompt)],
  ['poll', async () => cleanAssessmentPollV2((await ask(ASSESSMENT, { id: '628e' })).assessment)],
  ['article', async () => cleanArticleV2((await ask(ARTICLE_QUERY, { articleId: '3' })).article)],
  ['group', async () => cleanSimplifiedGroupV2((await ask(GROUP_BASIC_QUERY, { id: 'g-osei' })).group)],
])('%s', async (_, read) => {
  const record = await read();
  // The first check catches null and undefined, the second a dev reason returned in place of a
  // record.
  expect(record).toBeTruthy();
  expect(isDevReason(record)).toBe(false);
});

test('the lists of the home', async () => {
  const announcements = (await ask(HOME_ANNOUNCEMENTS, none)).currentUser?.announcements?.items;
  const groups = (await ask(POPULAR_GROUPS, { limit: 5 })).popularGroups?.items;
  const sections = (await ask(SIMPLIFIED_FEED, none)).simplifiedFeed?.sections ?? [];
  const posts = sections.flatMap((section) => section?.items ?? []).filter((item) => item?.__typename === 'Post');
  const lists = [
    cleanUserAnnouncementsV2(announcements),
    cleanMinimalGroupsV2(groups),
    posts.map(cleanSimplifiedFeedPostV2),
  ];
  // Comparing the rejected items with an empty array, rather than counting them, shows the reasons
  // when the test fails. The lengths guard against an empty answer, which would have no rejected
  // items either.
  expect(lists.map((list) => [list.length, list.filter(isDevReason)])).toEqual([
    [5, []],
    [5, []],
    [15, []],
  ]);
});

test('the home feed never ends, and its posts keep their texts', async () => {
  const read = async (skip: number) =>
    (await ask(NEW_HOME_FEED, { userId: 'maya', skip, limit: 10 })).homeFeedApi?.items?.at(-1);
  // Skipping 990 with a limit of 10 gives items 990 to 999, so the last is post-999. The feed item
  // carries only an id; the text comes from a separate POST query.
  const last = await read(990);
  expect(last).toEqual({ __typename: 'Post', maybeId: 'post-999' });
  const body = async () => (await ask(POST, { postId: 'post-999' })).post?.body;
  expect(await body()).toMatch(/^[A-Z].*\w\.$/);
  expect(await body()).toBe(await body());
});

/**
 * One pool for every query in the loop below: each gets the whole set, whichever variables it
 * declares. A query with a new required variable needs an entry here.
 */
const variables = {
  articleId: '3',
  filter: 'EXPERT',
  groupId: 'g-osei',
  id: 'mock-prompt-1',
  limit: 3,
  postId: 'mock-post-02',
  section: 'printable-downloads',
  serviceId: 'COMMUNITY',
  skip: 0,
  survey_key: 'CALM_DOWN',
  type: 'MEET_THE_COMMUNITY',
  userId: 'maya',
};
/**
 * Keyed by the operation name inside the document, not by the constant's name, and case counts.
 * These ids replace the pooled one: GroupNameQuery gets 'expert-group-1', while an unlisted query
 * keeps 'mock-prompt-1'.
 */
const idsOf: Record<string, string> = {
  ExpertSimplified: 'osei',
  GroupActivityQuery: 'private_member',
  GroupBasicQuery: 'private_non_member',
  GroupNameQuery: 'expert-group-1',
  JorivaGuide: 'dyslexia',
  UserSimplified: 'mock-user-01',
  userPublicProfile: 'mock-user-14',
};
const documents = new Set(storybookMocks().map(({ request }) => request.query));
/**
 * Mutations are left out, since ask goes through client.query.
 */
const isQuery = (document: DocumentNode) => getOperationAST(document)!.operation === 'query';

test.each([...documents].filter(isQuery).map((document) => [getOperationAST(document)!.name!.value, document]))(
  '%s has an answer with all its fields',
  async (name, document) => {
    const id = idsOf[name];
    const data = await ask(document as TypedDocumentNode<object, Record<string, unknown>>, {
      ...variables,
      ...(id && { id }),
    });
    // Looks at the root fields only, so a null deeper down passes.
    expect(Object.values(data)).not.toContain(null);
  },
);

// The field must be null, not undefined: an unknown id still gets an answer that has the field.
test('the sample post is not among the answers', async () =>
  expect((await ask(POST, { postId: TEST_POST.id })).post).toBeNull());
