import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { CREATE_COMMENT } from '@/data/comment/commentDocuments';
import { control, loadComment, loadPost, renderAs } from '@test/app';
import { PostScreen } from '../post/PostScreen';
import { RepliesScreen } from '../replies/RepliesScreen';

const left = () => screen.getByLabelText('Share your thoughts...').props.value;
beforeEach(() => control('reset', {}));

const draw = (Screen: ComponentType, params: object) => (
  <NavigationRouteContext value={{ key: 'thread', name: 'Thread', params }}>
    <Screen />
  </NavigationRouteContext>
);

/** Types while the list loads, and sends it after `typing` ms. */
async function write({ settle }: Awaited<ReturnType<typeof renderAs>>, typing: number) {
  await settle(20);
  fireEvent.changeText(screen.getByLabelText('Share your thoughts...'), 'Thanks');
  await settle(typing);
  fireEvent.press(screen.getByRole('button', { name: 'Post' }));
  await settle(1500);
}

test.each([
  ['a comment', 'Post', 'p-night-shift-mornings', PostScreen, 'CommentsOnPost'],
  ['a reply', 'Comment', 'c-three-math-problems-1', RepliesScreen, 'RepliesOnComment'],
] as const)(
  '%s written again while the list fails to load, and refused, stays in the box',
  async (_, parentType, parentId, Screen, list) => {
    const app = await renderAs('maya', async (client) => {
      await client.mutate({
        mutation: CREATE_COMMENT,
        variables: { comment: { parentId, parentType, rich_body: [{ content: 'Thanks' }] } },
      });
      const params =
        parentType === 'Post'
          ? { post: await loadPost(client, parentId) }
          : { comment: await loadComment(client, parentId) };
      await control('rules', [
        { operation: list, times: 1, status: 500, delay: 300 },
        { operation: 'CreateComment', times: 1, error: 'Not now' },
      ]);
      return draw(Screen, params);
    });
    await write(app, 900);
    expect(left()).toBe('Thanks');
    app.unmount();
  },
);

test('a comment whose answer gets lost while the list still loads counts as sent', async () => {
  const app = await renderAs('maya', async (client) => {
    const post = await loadPost(client, 'p-night-shift-mornings');
    await control('rules', [
      { operation: 'CommentsOnPost', times: 1, delay: 1000 },
      { operation: 'CreateComment', times: 1, cut: true },
    ]);
    return draw(PostScreen, { post });
  });
  await write(app, 300);
  expect(left()).toBe('');
  app.unmount();
});
