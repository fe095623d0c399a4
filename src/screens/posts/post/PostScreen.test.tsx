import type { PayloadAction } from '@reduxjs/toolkit';
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CREATE_COMMENT } from '@/data/comment/commentDocuments';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { control, loadPost, renderAs } from '@test/app';
import { PostScreen } from './PostScreen';

const POST_ID = 'p-three-math-problems';
const TEXT = 'The homework can wait.';

/**
 * Opens the post, after others have written `more` comments. A test that ends right after a change of the list must
 * unmount it: 50 ms later the list updates its rows once more.
 */
async function open(more: string[] = []) {
  const app = await renderAs('maya', async (client) => {
    for (const content of more) {
      const comment = { parentId: POST_ID, parentType: 'Post' as const, rich_body: [{ content }] };
      await client.mutate({ mutation: CREATE_COMMENT, variables: { comment } });
    }
    const route = { key: 'post', name: 'PostScreen', params: { post: await loadPost(client, POST_ID) } };
    return (
      <NavigationRouteContext value={route}>
        <PostScreen />
      </NavigationRouteContext>
    );
  });
  await app.settle(100);
  const press = async (name: string) => {
    fireEvent.press(screen.getByRole('button', { name }));
    await app.settle(100);
  };
  const countOnServer = () => act(async () => (await loadPost(app.client, POST_ID, 'network-only')).numComments);
  return { ...app, press, countOnServer };
}

const box = () => screen.getByLabelText('Share your thoughts...');
const write = (text: string) => fireEvent.changeText(box(), text);

beforeEach(() => control('reset', {}));

const lost = { operation: 'CreateComment', times: 1, set: { data: null, errors: [{ message: 'Lost on the way' }] } };
const refused = { operation: 'CreateComment', times: 1, error: 'Not now' };

test.each<[what: string, rules: object[], leftAfterOne: string]>([
  ['all is well', [], ''],
  [
    'nothing loads again',
    ['CommentsOnPost', 'Posts', 'TopConversations'].map((operation) => ({ operation, error: 'Not now' })),
    '',
  ],
  ['the server refuses at first', [refused], TEXT],
  ['the server takes it and its answer gets lost', [lost], ''],
  [
    'the answer gets lost, and the next one too',
    [lost, { operation: 'CommentsOnPost', times: 1, error: 'Not now' }],
    TEXT,
  ],
])('%s: a comment is sent once and shown once, however often "Post" is pressed', async (_, rules, left) => {
  const app = await open();
  const before = await app.countOnServer();
  write(TEXT);
  await control('rules', rules);
  fireEvent.press(screen.getByRole('button', { name: 'Post' }));
  await app.press('Post');
  expect(box().props.value).toBe(left);
  await app.press('Post');
  expect(box().props.value).toBe('');
  expect(screen.getAllByText(TEXT)).toHaveLength(1);
  await control('rules', []);
  expect(await app.countOnServer()).toBe(before + 1);
  expect(app.iterable.trackEvent).toHaveBeenCalledTimes(1);
});

test('an invalid comment hides no other', async () => {
  await control('rules', { operation: 'CommentsOnPost', set: { 'data.post.comments.items.0.status': null } });
  const { unmount } = await open();
  expect(screen.getAllByTestId('post-card')).toHaveLength(5);
  unmount();
});

test('a post that is removed while it is read gives way to a message', async () => {
  const app = await open();
  await control('rules', { operation: 'Posts', set: { 'data.post.status': 'REMOVED' } });
  await app.settle(() => loadPost(app.client, POST_ID, 'network-only'));
  screen.getByText('We’re having trouble loading this right now.');
});

test('the newest ten show, the newest last; the others come above them', async () => {
  const app = await open(['7', '8', '9', '10', '11']);
  const shown = () =>
    screen.getAllByTestId('post-card').map(({ props }) => props.accessibilityLabel.split(', ').at(-1));
  const newest = shown();
  expect(newest).toHaveLength(10);
  expect(newest.slice(-2)).toEqual(['10', '11']);
  await app.press('Load previous comments');
  expect(shown().slice(0, 3)).toEqual([expect.stringContaining('I write the teacher a note'), ...newest.slice(0, 2)]);
  expect(screen.queryByRole('button', { name: 'Load previous comments' })).toBeNull();
});

test.each<[what: string, rules: object[]]>([
  ['the app was closed', []],
  ['no comments had come', [{ operation: 'CommentsOnPost', error: 'Not now' }]],
])('%s when an answer got lost: "Post" finds the comment there', async (_, rules) => {
  await control('rules', [...rules, lost]);
  const first = await open();
  write(TEXT);
  await control('rules', [lost, { operation: 'CommentsOnPost', error: 'Not now' }]);
  await first.press('Post');
  const { drafts } = first.store.getState().appLifecycle;
  first.unmount();
  await control('rules', []);
  const app = await open();
  const before = await app.countOnServer();
  const [[id, draft]] = Object.entries(drafts) as [[string, (typeof drafts)[string]]];
  act(() => void app.store.dispatch(appLifecycleActions.keepDraft({ id, draft })));
  await app.press('Post');
  expect(box().props.value).toBe('');
  expect(await app.countOnServer()).toBe(before);
});

test('what is begun waits for its post and its writer until that one signs out', async () => {
  const { store, unmount } = await open();
  const dispatch = (action: PayloadAction<unknown>) => act(() => void store.dispatch(action));
  const maya = store.getState().auth.signedInUserId;
  write(TEXT);
  dispatch(authActions.setSignedInUserId('osei'));
  expect(box().props.value).toBe('');
  dispatch(authActions.logout('access-token-expired-no-refresh'));
  dispatch(authActions.setSignedInUserId(maya));
  expect(box().props.value).toBe(TEXT);
  dispatch(authActions.logout('user-initiated'));
  dispatch(authActions.setSignedInUserId(maya));
  expect(box().props.value).toBe('');
  unmount();
});

test.each([
  ['joins', [], 'Share your thoughts...'],
  ['is refused', [{ operation: 'GroupSubscribe', error: 'Not now' }], 'Join'],
])('who is no member of the group %s', async (_, rules, seen) => {
  await control('members/maya', { groups: [] });
  const app = await open();
  screen.getByText('Become a member of this group to join the conversation');
  expect(screen.queryByRole('button', { name: 'Heart' })).toBeNull();
  await control('rules', rules);
  await app.press('Join');
  screen.getByLabelText(seen);
  app.unmount();
});
