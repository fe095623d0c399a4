import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { SharedFeedItem } from '@/feed/feedItems';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { control, renderAs } from '@test/app';

beforeEach(() => control('reset', {}));

const place = { paddingBelow: 'sizeSpacer3' } as const;
const toExpert = (expertId: string): SharedFeedItem => ({
  type: 'expert_prompt_question',
  promptId: expertId,
  expertId,
  ...place,
});
const change = { moduleId: 'change', groupId: 'g-teens', subtitle: 'A new school?', ...place };
const modules: SharedFeedItem[] = [
  toExpert('osei'),
  { type: 'expert_prompt_carousel', promptId: 'osei', expertId: 'osei', postIds: [], ...place },
  { type: 'transitional_period_carousel_module', newPostCount: 3, postIds: [], ...change },
  { type: 'transitional_period_question_module', title: 'Ask here', placeholder: null, ...change },
];

test.each([
  ['can’t be loaded', { status: 503 }, modules],
  ['is about a group or an expert who is gone', { error: 'There is none' }, modules],
  ['is about nobody’s group', undefined, [toExpert('maya')]],
])('a module that %s is left out, and nothing covers the page', async (_, fault, feed) => {
  const operations = ['ExpertSimplified', 'GroupNameQuery', 'GroupBasicQuery'];
  await control('rules', fault ? operations.map((operation) => ({ operation, ...fault })) : []);
  const app = await renderAs('maya', <SharedFeedList feed={feed} header={<Text>The rest</Text>} />);
  await app.settle(150);
  screen.getByText('The rest');
  expect(screen.queryByText(/Ask|expert|group|undefined|null/i)).toBeNull();
  expect(app.opened).toEqual([]);
});

test('a question begun in the feed waits there until it is asked', async () => {
  const feed = [toExpert('osei')];
  function Page() {
    const [isNear, setIsNear] = useState(true);
    const scroll = <Text onPress={() => setIsNear(!isNear)}>Scroll</Text>;
    return <SharedFeedList feed={isNear ? feed : []} header={scroll} />;
  }
  const app = await renderAs('maya', <Page />, { GroupScreen: () => null });
  await app.settle(100);
  const box = () => screen.getByLabelText(/It will be posted in Big feelings/);
  fireEvent.changeText(box(), 'What helps at bedtime?');
  fireEvent.press(screen.getByText('Scroll'));
  expect(screen.queryByText('Ask Dr. Amara Osei')).toBeNull();
  fireEvent.press(screen.getByText('Scroll'));
  await app.settle(100);
  expect(box().props.value).toBe('What helps at bedtime?');
  fireEvent.press(screen.getByText('Ask Dr. Amara Osei'));
  await app.settle(150);
  expect(app.opened).toMatchObject([{ name: 'GroupScreen', params: { groupId: 'g-osei' } }]);
});
