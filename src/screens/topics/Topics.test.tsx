import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AllTopics } from '@/cards/topic/AllTopics';
import { choose, control, renderAs } from '@test/app';
import { TopicsYouFollowScreen } from './follow/TopicsYouFollowScreen';
import { TopicScreen } from './topic/TopicScreen';

const followed = async () => (await control('members/maya', {})).topics as string[];
const pill = (name: string) => screen.findByRole('checkbox', { name });

afterEach(async () => {
  jest.restoreAllMocks();
  await control('reset', {});
});

test('guides stand among the topics, unless a topic stands for them', async () => {
  const onPress = jest.fn();
  await renderAs('maya', <AllTopics selected={{}} onPressTopic={onPress} />);
  fireEvent.press(await pill('Written expression disorder'));
  fireEvent.press(await pill('ADHD'));
  expect(onPress.mock.calls).toEqual([[expect.stringMatching(/^LTD:\w+$/)], ['adhd']]);
});

test('where no topics come, plain words and another try', async () => {
  const wait = setTimeout;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation((task) => wait(task, 1)); // shortens the pauses before retries
  await control('rules', { operation: 'SearchLandingQuery', set: { 'data.topics.items': [], 'data.ltds.items': [] } });
  await renderAs('maya', <AllTopics selected={{}} onPressTopic={() => {}} />);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  await control('rules', []);
  await act(async () => fireEvent.press(retry));
  await pill('ADHD');
});

test('a follow that is refused goes back, and tells nobody that it was done', async () => {
  const app = await renderAs('maya', null, { TopicScreen });
  await app.settle(() => app.navigation.navigate('TopicScreen', { topicId: 'math' }));
  await control('rules', { operation: 'SubscribeToTopic', times: 1, error: 'Later' });
  await app.settle(async () => fireEvent.press(await pill('Follow')));
  await pill('Follow');
  expect(app.recorded).not.toContainEqual(expect.objectContaining({ event_type: 'follow_topic' }));
  fireEvent.press(await screen.findByText(/trouble completing/));

  await app.settle(async () => fireEvent.press(await pill('Follow')));
  await pill('Following');
  expect(await followed()).toContain('math');
  await screen.findByText('You are following this topic');
});

test('members choose at least three topics to follow; what could not be saved stays chosen', async () => {
  await control('members/maya', { topics: ['adhd', 'sleep', 'math'] });
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true); // for screen readers the page has another button
  const { alert } = choose('OK');
  const app = await renderAs('maya', null, { TopicsYouFollowScreen });
  await app.settle(() => app.navigation.navigate('TopicsYouFollowScreen'));
  const save = () => screen.getByRole('button', { name: 'Save' });

  fireEvent.press(await pill('Sleep'));
  expect(save()).toBeDisabled();
  fireEvent.press(await pill('Reading'));
  await control('rules', { operation: 'UnsubscribeFromTopic', times: 1, error: 'Later' });
  await app.settle(() => fireEvent.press(save()));
  expect(alert).not.toHaveBeenCalled();

  await app.settle(() => fireEvent.press(save()));
  expect(alert).toHaveBeenCalledWith('Success', 'Topics have been updated', expect.anything(), expect.anything());
  expect((await followed()).toSorted()).toEqual(['adhd', 'math', 'reading']);
  expect(app.navigation.getCurrentRoute()?.name).toBe('Home');
});
