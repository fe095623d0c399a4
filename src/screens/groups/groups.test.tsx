/*
 * Renders the group screen and the request form as a signed-in user, and checks what is shown,
 * which route is reached and what gets recorded. Faults are set through `control` for a named
 * operation, and the reset before each test keeps them from reaching the next one. The last test
 * calls `describeJoined` directly, without rendering.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import type { GroupToJoin } from '@/cards/group/useSubscribeGroup';
import { RequestNavbar } from '@/headers/RequestNavbar';
import { stickyOptions } from '@/headers/useStickyNavbar';
import { choose, control, renderAs } from '@test/app';
import { GroupScreen } from './group/GroupScreen';
import { describeJoined } from './group/GroupSubscriberSummary';
import { RequestJoinScreen } from './join/RequestJoinScreen';
import { RestrictedModal } from './join/RestrictedModal';

beforeEach(() => control('reset', {}));

/**
 * Gives the element a route with params, so that a screen can be rendered without a navigator
 * around it.
 */
const at = (name: string, params: object, element: ReactElement) => (
  <NavigationRouteContext value={{ key: name, name, params }}>{element}</NavigationRouteContext>
);

// The patterns match the number of post cards as text. A member must see 11 to 29, so more than
// the 10 at which a non-member of an open group stops, and a group that needs a code must show
// none.
test.each([
  ['a member', 'g-adhd', 'Group info', /^(1[1-9]|2\d)$/],
  ['who may join', 'g-teens', 'Become a member of this group to view more', /^10$/],
  ['who needs a code', 'g-kin', 'Join this group to view or participate in discussions.', /^0$/],
])('%s sees as much of a group as they may', async (_, groupId, text, posts) => {
  const app = await renderAs('maya', at('GroupScreen', { groupId }, <GroupScreen />));
  await app.settle(200);
  screen.getByText(text);
  expect(`${screen.queryAllByTestId('post-card').length}`).toMatch(posts);
  expect(screen.queryByLabelText('Loading')).toBeNull();
  app.unmount();
});

/** Does what the button in the bar does. */
const Options = () => <Text onPress={stickyOptions.useFacts().onRightEndPress}>Options</Text>;

// A refusal with a message of its own is passed on word for word, while a bare 503 has to become a
// general text. Finding "Group info" at the end shows that the user still has the header for
// members.
test.each([
  [{ error: 'You host this group.' }, 'You host this group.'],
  [{ status: 503 }, expect.stringContaining('Please try again later')],
])('who can’t leave a group learns why, in words for members: %j', async (fault, words) => {
  // Set up before the press, because it supplies the `alert` that is checked below.
  const { alert } = choose('Leave group');
  const group = (
    <>
      <Options />
      <GroupScreen />
    </>
  );
  const app = await renderAs('maya', at('GroupScreen', { groupId: 'g-adhd' }, group));
  await app.settle(200);
  // The fault is set once the group has loaded, and touches only the request to leave.
  await control('rules', { operation: 'GroupUnsubscribe', ...fault });
  fireEvent.press(screen.getByText('Options'));
  await app.settle(100);
  expect(alert).toHaveBeenCalledWith('Could not leave group', words, expect.anything(), expect.anything());
  screen.getByText('Group info');
  app.unmount();
});

const group: GroupToJoin = { id: 'g-kin', expert: false, groupType: 'PRIVATE_WITH_CODE' };

// Each row ends on another route: an accepted code closes the form, a refused one puts the modal
// in its place, and a failed request leaves the form open with a message.
test.each<[what: string, code: string, rules: object[], route: string, text: string]>([
  ['the right code', 'porchlight', [], 'Home', 'Group joined'],
  ['a wrong code', 'guess', [], 'RestrictedModal', 'Sorry — something went wrong!'],
  ['no answer', 'porchlight', [{ operation: 'GroupSubscribe', status: 503 }], 'RequestJoinScreen', 'We couldn’t'],
])('A request to join: %s', async (_, code, rules, route, text) => {
  // The form draws no Submit button itself but hands its action to the bar, so the bar has to be
  // rendered with it.
  const Form = () => (
    <>
      <RequestNavbar />
      <RequestJoinScreen />
    </>
  );
  const app = await renderAs('maya', null, { RequestJoinScreen: Form, RestrictedModal });
  await control('rules', rules);
  act(() => app.navigation.navigate('RequestJoinScreen', { group }));
  const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  // Spaces alone don't make a complete form, so this first submit must do nothing.
  fireEvent.changeText(screen.getByLabelText('Access code'), '  ');
  submit();
  fireEvent.changeText(screen.getByLabelText('Access code'), code);
  // The second press comes while the first request is under way. Together with the blank submit
  // above, the single `group_request` event expected below shows that only one of three presses
  // got through.
  submit();
  submit();
  await app.settle(100);
  expect(app.navigation.getCurrentRoute()?.name).toBe(route);
  screen.getByText(text, { exact: false });
  // The access code must not end up in the analytics events.
  expect(JSON.stringify(app.recorded)).not.toContain(code);
  expect(app.recorded.filter((event) => JSON.stringify(event).includes('group_request'))).toHaveLength(1);
});

// The row with a count of 0 covers the lower limit of 2 others; the row with 10 covers the
// subtraction of the two people named.
test.each([
  [[], 7, '7 people subscribed'],
  [['Ann'], 1, '<B>Ann</B> joined this group'],
  [['Ann', 'Bo'], 2, '<B>Ann, Bo</B> joined this group 🎉'],
  [['Ann', 'Bo', 'Cy'], 0, 'Ann, Bo, and 2 others joined this group 🎉'],
  [['Ann', 'Bo', 'Cy'], 10, 'Ann, Bo, and 8 others joined this group 🎉'],
])('%j of %i have joined', (names, others_count, text) => {
  const person = { last_name: '', title: '', is_expert: false, is_moderator: false };
  const users = names.map((first_name) => ({ ...person, id: first_name, first_name }));
  expect(describeJoined({ users, others_count, is_current_user: false })).toBe(text);
});
