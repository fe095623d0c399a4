import type { ApolloClient } from '@apollo/client';
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform, Share, Text } from 'react-native';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { choose, control, loadComment, loadPost, renderAs } from '@test/app';
import type { ItemOf } from '../item/contentItem';
import { useOnUpdatePost } from '../item/heldRecord';
import { useIsModerator } from './moderation';
import { useOnSave } from './useOnSave';
import { useOptionsSheet } from './useOptionsSheet';

const Options = ({ item }: { item: ItemOf<'post' | 'comment'> }) => (
  <Text onPress={useOptionsSheet(item)}>
    {item.numComments} comments{useIsModerator(item).hidden && ', hidden'}
  </Text>
);

async function load(client: ApolloClient, id: string) {
  if (!id.startsWith('c-')) return loadPost(client, id);
  const comment = await loadComment(client, id);
  await loadPost(client, comment.parentId);
  return comment;
}

beforeEach(() => control('reset', {}));

test.each<[who: string, what: string, item: string, title: string | undefined, entries: string]>([
  ['maya', 'a post', 'p-five-words', 'Big feelings with Dr. Osei', 'Share to..., Report, Cancel'],
  ['maya', 'a comment', 'c-five-words-1', undefined, 'Share to..., Report, Cancel'],
  ['maya', 'her answered post', 'p-after-the-storm', 'Big feelings with Dr. Osei', 'Share to..., Edit, Cancel'],
  ['maya', 'her comment', 'c-waiting-room-3', undefined, 'Share to..., Edit, Delete, Cancel'],
  ['anjali', 'a post of a group she is not in', 'p-five-words', 'Big feelings with Dr. Osei', 'Share to..., Cancel'],
  ['ruth', 'a post', 'p-five-words', 'Big feelings with Dr. Osei', 'Share to..., Hide, Cancel'],
])('%s may do with %s', async (who, _, id, title, entries) => {
  const { sheet } = choose('Cancel');
  const app = await renderAs(who, async (client) => <Options item={await load(client, id)} />);
  fireEvent.press(screen.getByText(/comments/));
  await app.settle();
  const [options] = sheet.mock.lastCall!;
  expect(options.title).toBe(title);
  expect(options.options.join(', ')).toBe(entries);
});

const FAILED = 'We’re having trouble completing this action right now. Please try again later.';
const refuse = (operation: string) => control('rules', { operation, error: 'Not now' });

test('a hidden post shows as hidden once the server has taken it, and comes back', async () => {
  const app = await renderAs('ruth', async (client) => <Options item={await load(client, 'p-five-words')} />);
  const press = async (choice: string) => {
    const { sheet } = choose(choice);
    fireEvent.press(screen.getByText(/comments/));
    await app.settle(60);
    return sheet.mock.lastCall![0].options;
  };
  const status = () => app.store.getState().appLifecycle.contentStatus['p-five-words'];

  await refuse('HidePost');
  await press('Hide');
  expect(status()).toBeUndefined();
  screen.getByText(FAILED);

  await control('rules', []);
  await press('Hide');
  await screen.findByText(/hidden/);
  expect(status()).toBe('HIDDEN');
  expect(await press('Restore')).toEqual(['Restore', 'Cancel']);
  expect(status()).toBe('VISIBLE');
});

test('saving goes by what the post itself says, and a refusal changes nothing', async () => {
  const Save = ({ post }: { post: SimplifiedPost }) => {
    const { isBookmarked, onSave } = useOnSave(useOnUpdatePost(post));
    return <Text onPress={onSave}>{isBookmarked ? 'Saved' : 'Not saved'}</Text>;
  };
  const app = await renderAs('maya', async (client) => <Save post={await loadPost(client, 'p-after-the-storm')} />);
  const press = async () => {
    fireEvent.press(screen.getByText(/aved$/));
    await app.settle();
  };
  screen.getByText('Saved');
  await refuse('DeleteBookmarkPost');
  await press();
  screen.getByText('Saved');

  await control('rules', []);
  await press();
  screen.getByText('Not saved');
  await press();
  screen.getByText('Saved');
  expect(app.recorded).toEqual([expect.objectContaining({ event_type: 'bookmark', post_id: 'p-after-the-storm' })]);
});

test('a deleted comment leaves the cache and its post’s count', async () => {
  const Post = ({ post }: { post: SimplifiedPost }) => <Text>{useOnUpdatePost(post).numComments} in all</Text>;
  const app = await renderAs('maya', async (client) => [
    <Options key="comment" item={await load(client, 'c-waiting-room-3')} />,
    <Post key="post" post={await loadPost(client, 'p-waiting-room')} />,
  ]);
  const count = () => Number(screen.getByText(/in all/).props.children[0]);
  const before = count();
  choose('Delete');
  fireEvent.press(screen.getByText(/comments/));
  await app.settle(100);
  screen.getByText('Post deleted!');
  expect(count()).toBe(before - 1);
  expect(app.client.extract()).not.toHaveProperty('Comment:c-waiting-room-3');
});

test('a comment whose deletion was never answered is found deleted by the next press', async () => {
  const app = await renderAs('maya', async (client) => <Options item={await load(client, 'c-waiting-room-3')} />);
  const press = async () => {
    fireEvent.press(screen.getByText(/comments/));
    await app.settle(100);
  };
  choose('Delete');
  await control('rules', { operation: 'RemoveComment', times: 2, cut: true }); // the app tries twice
  await press();
  await screen.findByText(FAILED);
  expect(app.client.extract()).toHaveProperty('Comment:c-waiting-room-3');
  await press();
  await screen.findByText('Post deleted!');
  expect(app.client.extract()).not.toHaveProperty('Comment:c-waiting-room-3');
});

test.each(['ios', 'android'] as const)('on %s the shared words end in the bare link', async (system) => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const app = await renderAs('maya', async (client) => <Options item={await load(client, 'c-five-words-1')} />);
  choose('Share to...');
  jest.replaceProperty(Platform, 'OS', system);
  fireEvent.press(screen.getByText(/comments/));
  await app.settle();
  jest.restoreAllMocks();
  const [{ message, url, title }] = share.mock.lastCall as [{ message: string; url: string; title: string }];
  expect(title).toBe('Big feelings with Dr. Osei');
  const link = 'http://localhost/community-app/comments/c-five-words-1';
  expect(url).toBe(link);
  expect(message.endsWith(` ${link}`)).toBe(system === 'android');
});
