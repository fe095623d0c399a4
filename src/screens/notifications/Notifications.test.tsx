import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking, View } from 'react-native';
import type { NotificationRecord } from '@/data/notification/notificationMapper';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { setBadgeCountAsync } from '@/platform/notifications';
import { authActions } from '@/store/auth/auth';
import { notificationActions } from '@/store/notification/notification';
import { control, renderAs, Stack } from '@test/app';
import { NotificationItem } from './NotificationItem';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';
import { NotificationsScreen } from './NotificationsScreen';
import { TurnOnNotificationsModal } from './TurnOnNotificationsModal';
import { ALL_OFF, ALL_ON } from './usePreferences';

jest.mock('@/platform/notifications', () => ({ setBadgeCountAsync: jest.fn(async () => true) }));

const allow = (registered: string) => notificationActions.isRegisteredForRemoteNotifications({ registered });
const saved = async () => (await control('members/maya', {})).notification_preferences;
const updates = async () => {
  const requests: { operation?: string }[] = await control('requests', undefined);
  return requests.filter(({ operation }) => operation === 'UpdateUser').length;
};
beforeEach(() => control('members/maya', { notification_preferences: { ...ALL_OFF, show_group_activity: true } }));

const record = (fields: Partial<NotificationRecord>): NotificationRecord => ({
  id: JSON.stringify(fields),
  by: 'bev',
  rollupCount: 0,
  type: 'comment',
  subject: { id: 'p-on-time-once', subjectType: 'post' },
  created_at: '',
  updated_at: new Date().toISOString(),
  ...fields,
});
const group = { id: 'g-wins', subjectType: 'group' } as const;

test.each<[string, Partial<NotificationRecord>]>([
  ['Beverly S. commented in Raising kids with ADHD', {}],
  [
    'Beverly S. and 5 others commented on your post in Small wins, big deal',
    { rollupCount: 5, subject: { id: 'p-asked-for-break', subjectType: 'post' } },
  ],
  ['Beverly S. and 1 others also commented on a post in Small wins, big deal', { rollupCount: 1, subject: group }],
  [
    'Beverly S. replied to your comment on Raising kids with ADHD',
    { type: 'reply', subject: { id: 'c-on-time-once-3', subjectType: 'comment' } },
  ],
  ['Beverly S. and 3 others posted in Small wins, big deal', { type: 'post', rollupCount: 3, subject: group }],
  ['UNKNOWN', { type: 'post' }],
  ['Somebody commented', { by: 'gone', subject: { id: 'gone', subjectType: 'post' } }],
])('%s', async (text, fields) => {
  await renderAs('maya', <NotificationItem item={record(fields)} />);
  await screen.findByText(text, { normalizer: (shown) => shown }); // spaces matter
});

test('opening the list counts all of them as seen', async () => {
  const unread = () => client.readQuery({ query: USER_DATA_QUERY })?.currentUser?.unseen_notifications_count;
  const { client, settle } = await renderAs('maya', <NotificationsScreen />);
  expect(unread()).toBeGreaterThan(0);
  await settle();
  expect(unread()).toBe(0);
  expect(setBadgeCountAsync).toHaveBeenCalledWith(0);
});

test('choices made in quick succession are all saved', async () => {
  const { settle } = await renderAs('maya', <NotificationSettingsScreen />);
  fireEvent(screen.getByLabelText('Experts'), 'valueChange', true);
  fireEvent(screen.getByLabelText('Announcements'), 'valueChange', true);
  fireEvent(screen.getByLabelText('Groups'), 'valueChange', false);
  await settle();
  expect(await saved()).toMatchObject({ ...ALL_OFF, show_expert_activity: true, show_announcements: true });
});

test('who has blocked pushes is sent to the system’s settings; coming back with the permission turns all on', async () => {
  const open = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const { store, settle } = await renderAs('maya', <NotificationSettingsScreen />);
  act(() => void store.dispatch(allow('blocked')));
  fireEvent(screen.getByLabelText('Turn on push notifications'), 'valueChange', true);
  await settle();
  expect(open).toHaveBeenCalledTimes(1);
  expect(await saved()).toMatchObject({ push: false });

  act(() => void store.dispatch(allow('granted')));
  await settle();
  expect(await saved()).toMatchObject(ALL_ON);
});

test('the prompt turns all on once, also when there is no push token to be had', async () => {
  const { store, settle } = await renderAs('maya', <TurnOnNotificationsModal />);
  const before = await updates();
  for (const answer of ['granted', 'dontknow', 'granted']) await settle(() => store.dispatch(allow(answer)));
  expect((await updates()) - before).toBe(1);
});

test('the prompt turns all on and closes as soon as pushes are allowed and the member is known', async () => {
  const { store, navigation, settle } = await renderAs(
    'maya',
    <Stack.Navigator>
      <Stack.Screen name="Page">{() => <View />}</Stack.Screen>
      <Stack.Screen name="Prompt" component={TurnOnNotificationsModal} />
    </Stack.Navigator>,
  );
  const { state } = store.getState().auth;
  act(() => {
    store.dispatch(authActions.replaceState({ type: 'auth_state_not_signed_in' }));
    navigation.navigate('Home', { screen: 'Prompt' });
    store.dispatch(allow('granted'));
  });
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('Prompt');

  act(() => void store.dispatch(authActions.replaceState(state)));
  await settle();
  expect(navigation.getCurrentRoute()?.name).toBe('Page');
  expect(await saved()).toMatchObject(ALL_ON);
});
