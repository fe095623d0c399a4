/*
 * Renders the create screen under one route with its bar, since the Post button sits in the bar
 * and the fields in the form, and runs both against a controllable test server. The first test
 * plays failures of the create call and expects one post on the server and one tracked event,
 * whatever happened in between. The second leaves the title empty or the text blank and expects a
 * disabled button.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GROUP_ACTIVITY_QUERY } from '@/data/group/groupDocuments';
import { CreateAPostNavBar } from '@/headers/CreateAPostNavBar';
import { control, renderAs } from '@test/app';
import { CreateAPostScreen } from './CreateAPostScreen';

const GROUP = 'g-adhd';
const TITLE = 'Shoes';
const POSTED = 'Your question has been posted';
const route = { key: 'form', name: 'CreateAPostScreen', params: { groupId: GROUP } };

async function open() {
  const app = await renderAs(
    'maya',
    <NavigationRouteContext value={route}>
      <CreateAPostNavBar />
      <CreateAPostScreen />
    </NavigationRouteContext>,
  );
  await app.settle(100);
  const press = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Post' }));
    await app.settle(100);
  };
  const countOnServer = () =>
    act(async () => {
      // The answer has to come from the server: a cached list could hold a post that was only
      // added locally.
      const asked = { query: GROUP_ACTIVITY_QUERY, variables: { id: GROUP }, fetchPolicy: 'no-cache' } as const;
      const { data } = await app.client.query(asked);
      return data!.group!.activity!.items!.filter((item) => item?.__typename === 'Post' && item.title === TITLE).length;
    });
  return { ...app, press, countOnServer };
}

const body = () => screen.getByLabelText('Tell us more');
const write = (title: string, text: string) => {
  fireEvent.changeText(screen.getByLabelText('Title or question'), title);
  fireEvent.changeText(body(), text);
};

beforeEach(() => control('reset', {}));

const lost = { operation: 'CreatePost', times: 1, set: { data: null, errors: [{ message: 'Lost on the way' }] } };
const refused = { operation: 'CreatePost', times: 1, error: 'Not now' };
const noList = { operation: 'GroupActivityQuery', times: 1, error: 'Not now' };

// The last column is the text still in the body after the first round. If it is empty, the post
// must be announced already; otherwise the test presses once more, and that repeat must not create
// a second post.
test.each<[what: string, rules: object[], leftAfterOne: string]>([
  ['all is well', [], ''],
  ['the server refuses at first', [refused], 'They are tied.'],
  ['the server takes it and its answer gets lost', [lost], ''],
  ['the answer gets lost, and the next one too', [lost, noList], 'They are tied.'],
])('%s: a post is sent once and announced once it is there', async (_, rules, left) => {
  const app = await open();
  write(TITLE, 'They are tied.');
  await app.settle(100);
  await control('rules', rules);
  // Two presses follow each other without waiting, so a double tap is part of each case.
  fireEvent.press(screen.getByRole('button', { name: 'Post' }));
  await app.press();
  expect(body().props.value).toBe(left);
  expect(!!screen.queryByText(POSTED)).toBe(!left);
  if (left) await app.press();
  expect(body().props.value).toBe('');
  // No rule may be left to disturb the query that counts the posts.
  await control('rules', []);
  expect(await app.countOnServer()).toBe(1);
  expect(app.iterable.trackEvent).toHaveBeenCalledTimes(1);
});

test.each([
  ['', 'They are tied.'],
  [TITLE, ' \n'],
])('"%s" with the text "%s" can’t be posted', async (title, text) => {
  const app = await open();
  write(title, text);
  await app.settle(100);
  expect(screen.getByRole('button', { name: 'Post' })).toBeDisabled();
});
