/*
 * Tests the post card inside the app with loaded sample posts and comments: its byline, search
 * marks, reactions, redraws, hidden state and presses. `show` renders one card as a given member
 * and waits for it to settle; tests that need several cards call `renderAs` themselves. The
 * content component is wrapped so that a test can see which cards were drawn.
 */
import type { ApolloClient } from '@apollo/client';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { theme } from '@/design/theme';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { control, loadComment, loadPost, renderAs } from '@test/app';
import { PostCard } from './PostCard';
import type { PostCardProps } from './PostCardContent';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with "mock". As a set, it tells which cards were drawn, not how often.
 */
const mockDrawn = new Set<string>();
// The wrapper notes the id and then calls the real component as a plain function, so the card
// itself behaves as usual.
jest.mock('./PostCardContent', () => {
  const { PostCardContent } = jest.requireActual<typeof import('./PostCardContent')>('./PostCardContent');
  return {
    PostCardContent(props: PostCardProps) {
      mockDrawn.add(props.content.id);
      return PostCardContent(props);
    },
  };
});

/**
 * Ids of comments begin with "c-"; any other id is loaded as a post.
 */
const load = (client: ApolloClient, id: string) =>
  id.startsWith('c-') ? loadComment(client, id) : loadPost(client, id);

async function show(member: string, id: string, props?: Partial<PostCardProps>) {
  const app = await renderAs(member, async (client) => <PostCard {...props} content={await load(client, id)} />);
  await app.settle();
  return app;
}

// Each row holds a title, an id, the props and the whole expected byline. The patterns are
// anchored at both ends, so an extra group or deed would fail. A general post and a comment by
// someone who isn't an expert show just their age, even with `withPostType`.
test.each<[string, string, Partial<PostCardProps>, RegExp]>([
  [
    'a question',
    'p-what-was-it-like',
    { withPostType: true, withGroupName: true },
    /^has a question in The in-between years •.2h$/,
  ],
  ['a question where the group is plain', 'p-what-was-it-like', { withPostType: true }, /^has a question •.2h$/],
  ['a general post', 'p-tied-shoes', { withPostType: true }, /^\d+m$/],
  ['an introduction', 'p-hi-anjali', { withPostType: true }, /^Raleigh, NC •.2d$/],
  ['a comment', 'c-three-math-problems-1', { withPostType: true }, /^1h$/],
  ['an expert’s comment', 'c-three-math-problems-5', { withPostType: true }, /^responded to Maya C\. •.19m$/],
  [
    'a reply and its group',
    'c-three-math-problems-1-1',
    { withGroupName: true },
    /^commented in Raising kids with ADHD •.1h$/,
  ],
])('under the author’s name, %s', async (_, id, props, byline) => {
  await show('maya', id, props);
  expect(screen.getByText(byline)).toBeVisible();
});

test('while searching, a card tells where it stands and marks what is searched for', async () => {
  // No flags are passed, so the deed and group expected below come from the search alone.
  const app = await show('maya', 'c-three-math-problems-1-1');
  // Capitals and an exclamation mark in the search must still mark the plain word "teacher".
  act(() => void app.store.dispatch(appLifecycleActions.setSearch('TEACHER!')));
  await app.settle();
  screen.getByText(/^responded to Danielle P\. in Raising kids with ADHD/);
  expect(screen.getByText('teacher')).toHaveStyle({
    color: theme.colorForegroundDarkblue,
    backgroundColor: theme.colorStaticPeach,
  });
});

// The same post is drawn twice, so that the second card can only change through shared state.
test('a tap on a reaction shows at once, on every card of the post', async () => {
  const app = await renderAs('maya', async (client) => {
    const content = await loadPost(client, 'p-heavy-work');
    return [<PostCard key={1} content={content} />, <PostCard key={2} content={content} />];
  });
  await app.settle();
  const likes = () => screen.getAllByLabelText(/^Thumbs Up/).map((button) => button.props.accessibilityLabel);
  const [before] = likes();
  // Holds the answer back by 200, less than the `settle(250)` further down, so the last check
  // comes after the answer has arrived.
  await control('rules', { operation: 'CreateReaction', delay: 200, times: 1 });
  fireEvent.press(screen.getAllByLabelText(/^Thumbs Up/)[0]!);
  await app.settle();
  // Raises the number in the label by one, so a label with 3 must become the same label with 4.
  const after = before!.replace(/\d+/, (count: string) => String(Number(count) + 1));
  expect(likes()).toEqual([after, after]);
  await app.settle(250); // the server's answer changes nothing
  expect(likes()).toEqual([after, after]);
});

// `List` copies each post on every render, so a card that compared its content by identity would
// be drawn again each time.
test('a card draws anew only when its own record changes', async () => {
  const app = await renderAs('maya', async (client) => {
    const [first, second] = [await loadPost(client, 'p-heavy-work'), await loadPost(client, 'p-tied-shoes')];
    return <List posts={[first, second]} />;
  });
  function List({ posts }: { posts: PostCardProps['content'][] }) {
    const [loads, setLoads] = useState(0);
    return (
      <>
        <Text onPress={() => setLoads(loads + 1)}>Load again</Text>
        {posts.map((post) => (
          <PostCard key={post.id} content={{ ...post }} canReply />
        ))}
      </>
    );
  }
  await app.settle();
  // Forgets the first drawing, which necessarily included both cards.
  mockDrawn.clear();
  fireEvent.press(screen.getByText('Load again'));
  expect([...mockDrawn]).toEqual([]);
  // The first such button belongs to the first post, so only that id may turn up.
  fireEvent.press(screen.getAllByLabelText(/^Crying Face/)[0]!);
  await app.settle();
  expect([...mockDrawn]).toEqual(['p-heavy-work']);
});

test('a hidden post is greyed to moderators, who can only open its options', async () => {
  const app = await show('ruth', 'p-heavy-work');
  // Changes the record in Apollo's cache directly, which makes the mounted card update without a
  // request.
  const hide = () => app.client.cache.modify({ id: 'Post:p-heavy-work', fields: { status: () => 'HIDDEN' } });
  act(() => void hide());
  await screen.findByText('Post hidden');
  // Lists every button on the screen, so a leftover save or reaction button would fail the test.
  const buttons = screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
  expect(buttons).toEqual(['Options']);
});

// With `canReply` the body is limited to 10 lines; without it there must be no limit, as nothing
// would open the rest.
test.each([
  [true, 10],
  [false, undefined],
])('a comment is cut only if pressing it shows the rest: %s', async (canReply, lines) => {
  await show('maya', 'c-three-math-problems-1', { canReply, truncateBodyAfterLines: 10 });
  expect(screen.getByText(/You KNOW this/).props.numberOfLines).toBe(lines);
});

// "Home" means that the press led nowhere. The post opens although `canReply` is false in both
// rows.
test.each([
  ['a post', 'p-heavy-work', false, 'PostScreen'],
  ['a comment without replies', 'c-three-math-problems-1', false, 'Home'],
])('pressing %s', async (_, id, canReply, route) => {
  const app = await show('maya', id, { canReply });
  const card = screen.getByTestId('post-card');
  const actions = card.props.accessibilityActions.map(({ name }: { name: string }) => name);
  // `CardFrame` offers "activate" only if there is a press handler, so screen readers aren't
  // offered an action that does nothing.
  expect(actions.includes('activate')).toBe(route !== 'Home'); // a screen reader's press
  fireEvent.press(card);
  expect(app.navigation.getCurrentRoute()?.name).toBe(route);
});
