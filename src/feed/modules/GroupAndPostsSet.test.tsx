import { fireEvent, screen } from '@testing-library/react-native';
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import { makeGroup } from '@/devtools/records/groups';
import { control, renderAs } from '@test/app';
import { GroupAndPostsSet } from './GroupAndPostsSet';

const group: GroupSummary = {
  ...makeGroup({ id: 'g-teens' }),
  hero_img: '',
  posts: [],
  reason: 'ADHD',
  num_new_posts: 1,
};

test('a group in the feed is joined first, then written in', async () => {
  await control('reset', {});
  const set = <GroupAndPostsSet groups={[group]} hideReason={false} />;
  const app = await renderAs('maya', set, { CreateAPostScreen: () => null, GroupScreen: () => null });
  screen.getByText(/Because of your interest in/);
  fireEvent.press(screen.getByLabelText(/has 1 new post$/));
  fireEvent.press(screen.getByText('Join'));
  await app.settle();
  screen.getByText('You have joined this group!');
  fireEvent.press(screen.getByText('Post'));
  await app.settle();
  expect(app.opened.map(({ name }) => name)).toEqual(['GroupScreen', 'CreateAPostScreen']);
});
