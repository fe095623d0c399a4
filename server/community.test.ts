import { control, userOf } from './testing';

beforeEach(() => control('reset'));

const comment = `mutation ($parentId: ID!, $parentType: Commentable!) {
  createComment(input: { parentId: $parentId, parentType: $parentType, rich_body: [{ content: "Same here." }] }) { id }
}`;
const NOTIFICATIONS =
  '{ userNotifications { items { type by2 { id } rollup { count } subject { ... on Post { id } } } } }';
const UNSEEN = '{ currentUser { unseen_notifications_count } }';

test('what one member writes reaches the others', async () => {
  const [osei, anjali, ben] = await Promise.all(['osei', 'anjali', 'ben'].map((name) => userOf(name)));
  const counts =
    '{ post(id: "p-five-words") { cached_counts { comment_count } comments(limit: 1) { items { id body } } } }';
  const before = (await ben!.ask(counts)).data.post.cached_counts.comment_count;

  const { data } = await anjali!.ask(comment, { parentId: 'p-five-words', parentType: 'Post' });
  await ben!.ask(comment, { parentId: 'p-five-words', parentType: 'Post' });
  await ben!.ask(comment, { parentId: data.createComment.id, parentType: 'Comment' });

  const { post } = (await osei!.ask(counts)).data;
  expect(post.cached_counts.comment_count).toBe(before + 3);
  expect(post.comments.items).toEqual([{ id: expect.any(String), body: 'Same here.' }]);
  expect((await osei!.ask(UNSEEN)).data.currentUser.unseen_notifications_count).toBe(1);
  expect((await osei!.ask(NOTIFICATIONS)).data.userNotifications.items[0]).toEqual({
    type: 'comment',
    by2: { id: 'auth0|ben' },
    rollup: { count: 1 },
    subject: { id: 'p-five-words' },
  });
  expect((await osei!.ask(UNSEEN)).data.currentUser.unseen_notifications_count).toBe(0);
  expect((await anjali!.ask(UNSEEN)).data.currentUser.unseen_notifications_count).toBe(2);
});

test('a reaction replaces the one before, and a vote too', async () => {
  const maya = await userOf('maya');
  const react = (type: string) =>
    maya.ask(
      `mutation { createReaction(input: { subjectType: POST, subject: "p-five-words", type: ${type} }) { id } }`,
    );
  const read = async () =>
    (await maya.ask('{ post(id: "p-five-words") { reaction_rollup current_user_reaction { type } } }')).data.post;
  const { SAD = 0, ONE_HUNDRED = 0 } = (await read()).reaction_rollup;
  await react('SAD');
  await react('ONE_HUNDRED');
  expect(await read()).toMatchObject({ current_user_reaction: { type: 'ONE_HUNDRED' } });
  expect((await read()).reaction_rollup).toMatchObject({ ...(SAD && { SAD }), ONE_HUNDRED: ONE_HUNDRED + 1 });

  const vote = (answer: number) =>
    maya.ask(`mutation { createAssessmentResponse(id: "poll-homework-time", input: { votes: [${answer}] }) {
      assessment { results { total_votes } questions { choices { results { voted_by_current_user } } } } } }`);
  const first = (await vote(0)).data.createAssessmentResponse.assessment;
  const second = (await vote(1)).data.createAssessmentResponse.assessment;
  expect(second.results).toEqual(first.results);
  expect(second.questions[0].choices.map((one: any) => one.results.voted_by_current_user).slice(0, 2)).toEqual([
    false,
    true,
  ]);
});

test('joining and leaving change a group, its list of joins and its posts', async () => {
  const anjali = await userOf('anjali');
  const look = async () =>
    (
      await anjali.ask(`{ group(id: "g-kin") { is_user_subscribed subscriptions { total } activity { total items {
        ... on GroupSubscriberSummary { is_current_user } } } } }`)
    ).data.group;
  expect(await look()).toMatchObject({
    is_user_subscribed: false,
    subscriptions: { total: 7 },
    activity: { total: 0, items: [] },
  });

  await anjali.ask('mutation { subscribeToGroup(id: "g-kin", code: "porchlight ") }');
  const joined = await look();
  expect(joined).toMatchObject({ is_user_subscribed: true, subscriptions: { total: 8 }, activity: { total: 4 } });
  expect(joined.activity.items[0]).toEqual({ is_current_user: true });

  await anjali.ask('mutation { unsubscribeFromGroup(id: "g-kin") }');
  expect((await look()).subscriptions.total).toBe(7);
});

test('a post of a private group is nowhere to be found outside of it', async () => {
  const [maya, anjali] = await Promise.all([userOf('maya'), userOf('anjali')]);
  await maya.ask('mutation { subscribeToGroup(id: "g-kin", code: "PORCHLIGHT") }');
  const { data } = await maya.ask(`mutation {
    createPost(input: { type: GENERAL, group: "g-kin", title: "Zebra", rich_body: [{ content: "Hello" }] }) { id } }`);
  const { id } = data.createPost;
  await maya.ask(`mutation { bookmarkPost(id: "${id}") { id } }`);
  await maya.ask(`mutation { createComment(input: { parentId: "${id}", parentType: Post,
    rich_body: [{ content: "Anjali", tagged_object: { id: "anjali", type: USER } }] }) { id } }`);

  const title = '{ items { ... on Post { title } } }';
  const isFound = async (user: typeof maya) => {
    const answers = await Promise.all([
      user.ask(`{ post(id: "${id}") { title } }`),
      user.ask(`mutation { deletePostBookmark(id: "${id}") { title } }`),
      user.ask(`{ searchPosts(q: "zebra") ${title} savedPosts ${title} latestFromYourFeed { groups { posts ${title} } }
        group(id: "g-kin") { posts ${title} activity ${title} } currentUser { all_groups_posts ${title} }
        userNotifications { items { subject { ... on Post { title } } } } }`),
      user.read('/top-conversations?skip=0&limit=500'),
      user.read('/feeds/community-home?skip=0&limit=500'),
      user.read('/feeds/simplified-feed'),
      user.read('/posts/interaction-filter?filter=COMMUNITY&skip=0&limit=500'),
    ]);
    return answers.map((answer) => JSON.stringify(answer).match(`Zebra|${id}`) !== null);
  };
  expect(await isFound(maya)).toEqual(Array(7).fill(true));
  expect(await isFound(anjali)).toEqual(Array(7).fill(false));
  await maya.ask('mutation { unsubscribeFromGroup(id: "g-kin") }');
  expect(await isFound(maya)).toEqual(Array(7).fill(false));
});

test.each([
  ['anjali', '{ post(id: "p-kin") { id } }'],
  ['anjali', 'mutation { subscribeToGroup(id: "g-kin", code: "wrong") }'],
  ['anjali', 'mutation { subscribeToGroup(id: "g-tucson") }'],
  [
    'anjali',
    'mutation { createPost(input: { type: GENERAL, group: "g-kin", rich_body: [{ content: "Hi" }] }) { id } }',
  ],
  ['anjali', 'mutation { updateUser(id: "maya", input: { bio: "" }) { id } }'],
  ['ruth', 'mutation { updatePost(id: "p-tied-shoes", input: { body: "Mine" }) { id } }'],
  ['maya', 'mutation { removePost(id: "p-tied-shoes") }'],
  ['maya', 'mutation { hidePost(id: "p-tied-shoes") }'],
  ['maya', 'mutation { hideComment(id: "c-three-math-problems-1") }'],
  ['maya', 'mutation { createPost(input: { type: GENERAL, group: "g-adhd", rich_body: [{ content: "  " }] }) { id } }'],
  ['maya', '{ post(id: "unknown") { id } }'],
  ['maya', '{ homeFeed }'],
])('%s is refused, and stays signed in: %s', async (member, query) => {
  const { data } = await (await userOf('ruth')).ask('{ group(id: "g-kin") { posts { items { id } } } }');
  const user = await userOf(member);
  const { errors } = await user.ask(query.replace('p-kin', data.group.posts.items[0].id));
  expect(errors).toEqual([expect.objectContaining({ message: expect.any(String) })]);
  expect(errors![0]!.message).not.toMatch(/Unauthorized|Insufficient permissions|invalid_grant|JWT|There is no group/);
});

test('only moderators see a hidden post', async () => {
  const [ruth, maya] = await Promise.all([userOf('ruth'), userOf('maya')]);
  const found = (user: typeof ruth, status: string) =>
    user
      .ask(`{ searchPosts(q: "tied shoes", status: ${status}) { total } }`)
      .then(({ data }) => data.searchPosts.total);
  const before = await found(maya, '[VISIBLE]');
  await ruth.ask('mutation { hidePost(id: "p-tied-shoes") }');
  expect(await found(ruth, '[VISIBLE, HIDDEN]')).toBe(before);
  expect(await found(ruth, '[VISIBLE]')).toBe(before - 1);
  expect(await found(maya, '[VISIBLE, HIDDEN]')).toBe(before - 1);
  await ruth.ask('mutation { restorePost(id: "p-tied-shoes") }');
  expect(await found(maya, '[VISIBLE]')).toBe(before);
});

test('lists page, sort and filter', async () => {
  const maya = await userOf('maya');
  const list = async (args: string) =>
    (
      await maya.ask(`{ group(id: "g-adhd") { activity(${args}) { total items {
        ... on Post { id type created_at created_by2 { is_expert } cached_counts { comment_count reaction_count } } } } } }`)
    ).data.group.activity;
  const ids = ({ items }: any) => items.flatMap(({ id }: any) => id ?? []);

  const all = await list('limit: 50');
  expect([...ids(await list('limit: 10')), ...ids(await list('skip: 10, limit: 50'))]).toEqual(ids(all));
  expect(ids(all)).toHaveLength(all.total);

  const questions = await list('limit: 50, filter: POST_TYPE, filter_q: "QUESTION,VENTING"');
  expect(new Set(questions.items.map(({ type }: any) => type))).toEqual(new Set(['QUESTION', 'VENTING']));
  const experts = await list('limit: 50, filter: BY_EXPERT');
  expect(experts.items.every((one: any) => one.created_by2.is_expert)).toBe(true);
  expect(experts.total + (await list('limit: 50, filter: NON_EXPERT')).total).toBe(all.total);

  const scores = (await list('limit: 50, custom_sort: ENGAGEMENT')).items.map(
    ({ cached_counts }: any) => cached_counts.comment_count + cached_counts.reaction_count,
  );
  expect(scores).toEqual(scores.toSorted((a: number, b: number) => b - a));
});

test('saving an article twice takes it off the list again', async () => {
  const maya = await userOf('maya');
  const save = () => maya.ask('mutation { bookmarkArticle(articleId: "staying-calm") { bookmark { created_at } } }');
  expect((await save()).data.bookmarkArticle.bookmark).toBeTruthy();
  expect((await save()).data.bookmarkArticle.bookmark).toBeNull();
});
