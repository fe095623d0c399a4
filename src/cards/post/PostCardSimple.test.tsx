import { screen } from '@testing-library/react-native';
import { makePost } from '@/devtools/records/posts';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { control, renderAs } from '@test/app';
import { PostCardByIdSimple, PostCardSimple } from './PostCardSimple';

const author = { id: 'a', first_name: 'Rosa', last_name: 'Linden', title: '', is_expert: false, is_moderator: false };
const post = makePost({ title: 'A title', body: 'A body', createdByHeadline: 'parent' });

test.each<[string, Partial<SimplifiedUser>, string, boolean]>([
  ['member is known by what they are', {}, 'parent or caregiver', true],
  ['moderator by name', { is_moderator: true }, 'Rosa L.', true],
  ['expert by full name, and their title is enough', { is_expert: true }, 'Rosa Linden', false],
])('the %s', async (_, kind, name, withBody) => {
  await renderAs('maya', <PostCardSimple post={post} createdBy={{ ...author, ...kind }} />);
  screen.getByText(name);
  screen.getByText('A title');
  expect(screen.queryAllByText(/A body/)).toHaveLength(Number(withBody));
});

test('an expert stands for the post only where they have answered somebody else', async () => {
  const experts_commented = ['osei', 'jas'].map((id) => ({ ...author, id, is_expert: true, expert_display_name: id }));
  const answered = { ...post, createdById: 'osei', experts_commented } as typeof post;
  await renderAs('maya', <PostCardSimple post={answered} isSimplifiedHomeEnabled />);
  screen.getByText('jas');
  screen.getByText('replied');
});

test('a post that can’t be loaded says so in plain words, and nobody asks for its author', async () => {
  await control('rules', { operation: 'Posts', error: 'ER_BAD_FIELD' });
  const app = await renderAs('maya', <PostCardByIdSimple postId="p-heavy-work" />);
  await app.settle();
  screen.getByText('We’re having trouble loading this post right now. Please try again later.');
  const requests = await (await fetch('http://localhost/control/localhost/requests')).json();
  expect(JSON.stringify(requests)).not.toMatch(/UserSimplified/);
});
