/*
 * Sends the GraphQL operations exported by the app's Documents.ts files to the server, through the
 * app's own links and cache options. Each operation takes its input from the variables table.
 * Queries run for six members, and notice gathers in one shared map which selected fields ever had
 * a value; the last test of that group reads the map, so it has to run after them. Mutations
 * change data, so each one starts from a reset world.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import {
  getNamedType,
  isObjectType,
  Kind,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLNamedType,
  type OperationDefinitionNode,
  type SelectionSetNode,
} from 'graphql';
import { getInMemoryCacheOptions } from '../src/services/graphql/cache';
import { restLink } from '../src/services/graphql/rest-link';
import { uploadLink } from '../src/services/graphql/upload-link';
import { schema } from './graphql';
import { control, userOf } from './testing';

const site = 'http://localhost';

/** A client with the app's own links, for a signed-in member. */
async function clientOf(username: string) {
  const body = JSON.stringify({ username: `${username}@example.org`, password: 'Joriva-2026!' });
  const { access_token } = await (await fetch(`${site}/oauth/token`, { method: 'POST', body })).json();
  // Stands first in the chain so that the header is in the context before the rest and upload
  // links run. The upload link goes last because it ends the chain.
  const signIn = new ApolloLink((operation, forward) => {
    operation.setContext({ headers: { Authorization: `Bearer ${access_token}` } });
    return forward(operation);
  });
  const link = ApolloLink.from([signIn, restLink(site), uploadLink(`${site}/joriva-graphql`)]);
  return new ApolloClient({
    link,
    cache: new InMemoryCache(getInMemoryCacheOptions()),
    devtools: { enabled: false },
  });
}

type Variables = Record<string, unknown>;
type Operation = { name: string; document: DocumentNode; operation: OperationDefinitionNode };

const folder = join(__dirname, '../src/data');
/**
 * Loaded while the file is being read, since test.each needs the names before any test runs. A new
 * Documents.ts file is picked up by itself; its exports must all be documents.
 */
const operations = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('Documents.ts'))
  .flatMap((file) => Object.values<DocumentNode>(require(join(folder, file))))
  .flatMap((document): Operation[] => {
    // The operation must be the first definition of its document and have a name. Documents that
    // start with a fragment are left out.
    const [operation] = document.definitions;
    return operation?.kind === Kind.OPERATION_DEFINITION ? [{ name: operation.name!.value, document, operation }] : [];
  });

const page = { skip: 0, limit: 10 };
const post = 'p-three-math-problems';
const comment = 'c-three-math-problems-1';
/**
 * Rich text as it is sent to the server: here a mention sits under tagged_object, whereas the
 * server's own records keep it under mention.
 */
const text = [{ content: 'Thanks, ' }, { content: 'Danielle P.', tagged_object: { id: 'danielle', type: 'USER' } }];
const tip = 'quick-five-coins';
const poll = 'poll-who-you-told-first';
const survey_key = 'CALM_DOWN';
const sorted = {
  ...page,
  custom_sort: 'ENGAGEMENT_30',
  filter: 'NON_EXPERT',
  filter_q: 'QUESTION',
  status: ['VISIBLE'],
};

/** The variables to send each operation with; a list sends it several times. */
const variables: Record<string, Variables | Variables[]> = {
  userPublicProfile: [{ id: 'ruth' }, { id: 'osei' }],
  UserSimplified: { id: 'maya' },
  ExpertSimplified: { id: 'osei' },
  TermsOfService: { serviceId: 'COMMUNITY' },
  GroupBasicQuery: { id: 'g-osei' },
  GroupNameQuery: { id: 'g-adhd' },
  GroupMinimal: { id: 'g-osei' },
  AmISubscribed: { groupId: 'g-adhd' },
  GroupActivityQuery: [
    { id: 'g-hello', limit: 40 },
    { id: 'g-adhd', ...sorted },
  ],
  groupMembers: { id: 'g-adhd', ...page },
  GroupPinnedItems: { id: 'g-school' },
  TagSearch: { groupId: 'g-adhd', query: 'd', postId: post },
  AllGroupsPosts: sorted,
  AllGroups: page,
  MyGroups: page,
  MyGroupsFeed: page,
  SpecialGroup: { type: 'MEET_THE_COMMUNITY' },
  Posts: { postId: 'p-heavy-work' },
  IntroductionPost: { postId: 'p-hi-maya' },
  Comment: { id: 'c-three-math-problems-1' },
  CommentsOnPost: { postId: post },
  RepliesOnComment: { id: 'c-three-math-problems-1' },
  Prompt: { id: tip },
  PromptComments: { id: tip },
  RelatedPrompts: { id: tip },
  Assessment: { id: poll },
  AssessmentComments: { id: poll },
  UrlPreview: { url: `${site}/articles/adhd-at-home` },
  SelectedTopic: { topicId: 'big-feelings' },
  SearchPosts: { q: 'homework' },
  SearchGroups: { q: 'feelings' },
  SearchTopics: { q: 'school' },
  ArticleQuery: { articleId: 'calmer-mornings' },
  ResourceCenterFullLTD: { id: '61032ac61cd5d4a8d2961f8f' },
  BehaviorCoachTips: { age: 'preschool', behavior: 'argues and talks back' },
  JorivaGuide: { id: '612d04bb24193186932ea276' },
  NewHomeFeed: { userId: 'maya', skip: 0, limit: 50 },
  HomeFeedPosts: { filter: 'EXPERT' },
  SurveyHome: { survey_key },
  OverallSurveySummary: { survey_key },
  SurveyResponseSummary: { survey_key, response_id: 1 },
  RecentSurveySummary: [{ survey_key }, { survey_key: 'DECODING_BEHAVIOR' }],
  SurveyHistory: { survey_key, skip: 0, limit: 4 },

  GroupSubscribe: [{ id: 'g-teens' }, { id: 'g-kin', code: 'PORCHLIGHT' }],
  GroupUnsubscribe: { id: 'g-teens' },
  UpdateUser: { id: 'maya', user: { bio: 'Plant person.', notification_preferences: { push: true } } },
  CreateReaction: [
    { input: { subjectType: 'POST', subject: post, type: 'LOVE' } },
    { input: { subjectType: 'COMMENT', subject: comment, type: 'LIKE' } },
    { input: { subjectType: 'PROMPT', subject: tip, type: 'ONE_HUNDRED' } },
    { input: { subjectType: 'ASSESSMENT', subject: poll, type: 'SAD' } },
  ],
  RemoveReaction: { input: { subjectType: 'POST', subject: post } },
  CreateFlag: { input: { subjectType: 'GROUP', subjectId: 'g-adhd', reason: 'SPAM', description: '' } },
  CreatePost: { input: { type: 'QUESTION', title: '', rich_body: text, group: 'g-adhd' } },
  UpdatePost: { id: post, input: { title: 'Three problems', body: 'Three.', rich_body: text, type: 'VENTING' } },
  SubmitIntroduction: {
    input: { body: 'Hi!', intro_tags: { classifications: ['parent'], ltds: ['ADHD'], topics: ['life at home'] } },
  },
  CreateComment: [
    { comment: { parentId: post, parentType: 'Post', rich_body: text } },
    { comment: { parentId: comment, parentType: 'Comment', body: 'Thanks', rich_body: text } },
    { comment: { parentId: tip, parentType: 'Prompt', rich_body: text } },
    { comment: { parentId: poll, parentType: 'Assessment', rich_body: text } },
  ],
  UpdateComment: { id: 'c-asked-for-break-1-1', input: { body: 'Thanks', rich_body: text } },
  RemoveComment: { id: 'c-asked-for-break-1-1' },
  BookmarkPost: { id: post },
  DeleteBookmarkPost: { id: post },
  RemovePost: { id: post },
  HidePost: { id: 'p-tied-shoes' },
  RestorePost: { id: 'p-tied-shoes' },
  HideComment: { id: comment },
  RestoreComment: { id: comment },
  SubscribeToTopic: { id: 'math' },
  UnsubscribeFromTopic: { id: 'math' },
  BookmarkArticle: { id: 'dyslexia-signs' },
  UnbookmarkArticle: { id: 'dyslexia-signs' },
  AddUserDeviceToken: { token: 'token', platform: 'FCM' },
  ChangeEmail: { input: { email: 'maya.c@example.org' } },
  ChangePassword: { input: { old_password: 'Joriva-2026!', new_password: 'Joriva-2027!' } },
  UploadProfilePicture: { file: new File([new Uint8Array([137, 80, 78, 71])], 'me.png', { type: 'image/png' }) },
  DismissAnnouncements: { id: 'news-print-and-stick', input: { announcement_id: 'news-print-and-stick' } },
  CreateAssessmentResponse: { id: poll, input: { votes: [0] } },
  InitializeSurvey: { survey_key, survey_version: 2 },
  SubmitSurveyResponse: {
    survey_key,
    response_id: 1,
    input: { responses: [{ key: 'CD_INTENSITY_BEFORE_SHIFT', response: '4' }] },
  },
  RevertSurveyResponse: { survey_key, response_id: 1 },
  SaveTip: { tip_id: 7 },
  RemoveTip: { tip_id: 7 },
  SendAppFeedback: { feedback: { feedback: 'Calm and quick.' } },
};

/** Notes which of the selected fields have a value. */
function notice(document: DocumentNode, data: unknown, seen: Map<string, boolean>) {
  // Spreads are looked up by name here, so a document has to include the definitions of the
  // fragments it uses.
  const fragments = new Map(
    document.definitions
      .filter((one): one is FragmentDefinitionNode => one.kind === Kind.FRAGMENT_DEFINITION)
      .map((fragment) => [fragment.name.value, fragment]),
  );
  // Walks the selection and the data side by side. It goes on below a missing value too, with
  // undefined, so that fields under an empty parent are noted as unfilled instead of being passed
  // over.
  const read = (value: unknown, set: SelectionSetNode, type: GraphQLNamedType): void => {
    // Items are read one by one against the same selection. An empty list notes nothing about its
    // items' fields, but the list itself has already been noted as unfilled.
    if (Array.isArray(value)) return value.forEach((item) => read(item, set, type));
    const record = (value ?? {}) as Record<string, unknown>;
    for (const node of set.selections) {
      if (node.kind !== Kind.FIELD) {
        const fragment = node.kind === Kind.INLINE_FRAGMENT ? node : fragments.get(node.name.value)!;
        const on = schema.getType(fragment.typeCondition!.name.value)!;
        // On an object type a fragment applies as it is. On a union or interface it gets the value
        // only if __typename matches: for a Post, a fragment on Prompt is read with undefined, so
        // its fields are noted but stay unfilled until a Prompt turns up.
        read(isObjectType(type) || record.__typename === on.name ? value : undefined, fragment.selectionSet, on);
      } else if (isObjectType(type) && !node.name.value.startsWith('__')) {
        // The answer uses the alias as its key, while the note below uses the schema's name, so
        // one field selected under several aliases counts as one.
        const field = record[node.alias?.value ?? node.name.value];
        const key = `${type.name}.${node.name.value}`;
        // 0 and false count as values; null, an empty text and an empty list don't.
        const isFilled = field != null && field !== '' && !(Array.isArray(field) && !field.length);
        // Once filled, a field stays filled: if it is null for maya but set for osei, the result
        // is true.
        seen.set(key, isFilled || !!seen.get(key));
        // getNamedType strips the list and non-null wrappers, so [Post!]! is read as Post.
        if (node.selectionSet) read(field, node.selectionSet, getNamedType(type.getFields()[node.name.value]!.type));
      }
    }
  };
  const operation = document.definitions[0] as OperationDefinitionNode;
  read(data, operation.selectionSet, schema.getRootType(operation.operation)!);
}

/** Some fields are filled only for members who have used the exercises. */
async function useExercises(member: string) {
  await control(`logs/${member}`, { CALM_DOWN: 2, DECODING_BEHAVIOR: 1 });
  const { send } = await userOf(member);
  await send('POST', '/tips/1', {});
  await send('POST', '/tips/1/note', { note: 'Helped on Monday.' });
}

/**
 * Pairs the name with the operation, because test.each prints the first item in the title and
 * passes both to the test.
 */
const named = (kind: string) =>
  operations.filter(({ operation }) => operation.operation === kind).map((one) => [one.name, one] as const);

describe('queries', () => {
  // Filled by the query tests and read by the last one. Run alone, the last test finds an empty
  // map and passes without having checked anything.
  const seen = new Map<string, boolean>();
  // It is enough that one of them has a value for a field. A field that just some kind of member
  // can have needs such a member in this list.
  const members = ['maya', 'osei', 'ruth', 'anjali', 'patrice', 'theo'];
  beforeAll(() => Promise.all(members.map(useExercises)));

  test.each(named('query'))('%s', async (name, { document }) => {
    for (const member of members) {
      const client = await clientOf(member);
      // A single record and a list both become a list here. An operation without an entry is sent
      // once, with no variables.
      for (const sent of [variables[name] ?? {}].flat()) {
        // Without the cache, each answer comes from the server and reaches notice as it was sent.
        const { data } = await client.query({ query: document, variables: sent, fetchPolicy: 'no-cache' });
        notice(document, data, seen);
      }
    }
  });

  test('fill every field that the app selects', () => {
    // Compares names rather than a flag, so that a failure lists the empty fields, as in
    // Type.field.
    expect([...seen].filter(([, isFilled]) => !isFilled).map(([field]) => field)).toEqual([]);
  });
});

// Only moderators may hide.
test.each(named('mutation'))('%s', async (name, { document }) => {
  // The reset undoes what the mutation before did, such as removing a post. It takes the exercises
  // with it, so they are given again: some survey mutations refer to response 1.
  await control('reset');
  await useExercises('maya');
  const client = await clientOf(/Hide|Restore/.test(name) ? 'ruth' : 'maya');
  // The entries of a list go out in order, to the same world and without a reset between them.
  for (const sent of [variables[name] ?? {}].flat()) {
    const { data } = await client.mutate({ mutation: document, variables: sent });
    // Expects exactly one top-level field, with a value: expect.anything() matches all but null
    // and undefined.
    expect(Object.values(data as object)).toEqual([expect.anything()]);
  }
});
