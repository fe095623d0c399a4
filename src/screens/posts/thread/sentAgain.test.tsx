import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { CREATE_COMMENT } from '@/data/comment/commentDocuments';
import { control, loadComment, loadPost, renderAs } from '@test/app';
import { PostScreen } from '../post/PostScreen';
import { RepliesScreen } from '../replies/RepliesScreen';

const left = () => screen.getByLabelText('Share your thoughts...').props.value;
beforeEach(() => control('reset', {}));

test.each([
  ['a comment', 'Post', 'p-night-shift-mornings', PostScreen, 'CommentsOnPost'],
  ['a reply', 'Comment', 'c-three-math-problems-1', RepliesScreen, 'RepliesOnComment'],
] as const)(
  '%s written again after the list has failed to load, and refused, stays in the box',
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
        { operation: list, times: 1, status: 500 },
        { operation: 'CreateComment', times: 1, error: 'Not now' },
      ]);
      return (
        <NavigationRouteContext value={{ key: 'thread', name: 'Thread', params }}>
          <Screen />
        </NavigationRouteContext>
      );
    });
    await app.settle(600);
    fireEvent.changeText(screen.getByLabelText('Share your thoughts...'), 'Thanks');
    await app.settle(20);
    fireEvent.press(screen.getByRole('button', { name: 'Post' }));
    await app.settle(900);
    expect(left()).toBe('Thanks');
    app.unmount();
  },
);
