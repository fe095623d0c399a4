import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { removeReminderForModule, scheduleBHReminders, timeOfDay } from '@/cards/exercise/reminders';
import { notificationActions } from '@/store/notification/notification';
import { renderAs } from '@test/app';
import { BehavioralHealthModals } from '../modals/BehavioralHealthModals';

const { notifications } = globalThis as unknown as {
  notifications: { permission: object; scheduled: () => { trigger: object }[] };
};
const allow = (granted: boolean) =>
  (notifications.permission = { status: granted ? 'granted' : 'denied', granted, canAskAgain: false });

const nineAM = timeOfDay(9, 0).getTime();

/** Opens the modal; a reminder on Mondays is already set. */
async function open(params: object = {}) {
  allow(true);
  await scheduleBHReminders('CALM_DOWN', [1], 0, 9);
  const app = await renderAs('maya', null, { BehavioralHealthModals });
  const { navigation, settle } = app;
  act(() =>
    navigation.navigate('BehavioralHealthModals', { modal: 'ReminderModal', surveyKey: 'CALM_DOWN', ...params }),
  );
  const press = async (name: string) => {
    fireEvent.press(screen.getByText(name));
    await settle();
  };
  const isOpen = () => navigation.getCurrentRoute()?.name === 'BehavioralHealthModals';
  return { ...app, press, isOpen, schedules: () => notifications.scheduled().map(({ trigger }) => trigger) };
}
const edit = { initialTime: nineAM, initialDayOfWeek: [1] };
const isEnabled = (name: string) => !screen.getByRole('button', { name }).props.accessibilityState?.disabled;

afterEach(() => removeReminderForModule('CALM_DOWN'));

test('today and now are chosen at first', async () => {
  const { press, isOpen, recorded, schedules } = await open({ arrivedFromLog: true });
  await press('Set reminder');
  expect(isOpen()).toBe(false);
  screen.getByText('Reminder set!');
  expect(schedules()).toMatchObject([{ weekday: new Date().getDay() + 1 }]);
  expect(recorded).toMatchObject([{ event_type: 'notification_set', page_screenname: 'stay_calm_log' }]);
});

test('a reminder is changed once there is something to change', async () => {
  const { press, recorded, schedules } = await open(edit);
  expect(isEnabled('Update reminder')).toBe(false);
  await press('Wed');
  await press('Update reminder');
  screen.getByText('Reminder updated!');
  expect(schedules()).toMatchObject([{ weekday: 2 }, { weekday: 4 }]);
  expect(recorded).toMatchObject([{ submitted_text: 'M, W at 9:00 am', page_screenname: 'stay_calm_lp' }]);
});

test('a reminder is removed; who thinks better of it chooses anew', async () => {
  const { press, recorded, schedules } = await open(edit);
  await press('Remove this reminder');
  await press('Remove this reminder');
  screen.getByText('Select a time');
  expect(isEnabled('Update reminder')).toBe(false);
  await press('Remove this reminder');
  await press('Update reminder');
  screen.getByText('Reminder removed!');
  expect(schedules()).toEqual([]);
  expect(recorded).toMatchObject([{ event_type: 'notification_removed', submitted_text: 'Mondays at 9:00 am' }]);
});

test.each([
  ['refused', () => allow(false), 'Reminder not updated!'],
  [
    'broken',
    () => localStorage.setItem('notificationPermission', 'unreadable'),
    'Something went wrong. Please try again.',
  ],
])('%s: says so, and keeps the choice and the old reminder', async (_, fail, message) => {
  const { press, isOpen, recorded, schedules } = await open(edit);
  fail();
  await press('Wed');
  await press('Update reminder');
  screen.getByText(message);
  expect(isOpen()).toBe(true);
  expect(isEnabled('Update reminder')).toBe(true);
  expect(schedules()).toMatchObject([{ weekday: 2 }]);
  expect(recorded).toEqual([]);
});

test('once the system asks no more, the way leads to its settings first', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const { press, store, isOpen, schedules } = await open(edit);
  act(() => void store.dispatch(notificationActions.isRegisteredForRemoteNotifications({ registered: 'blocked' })));
  await press('Wed');
  await press('Update reminder');
  expect(openSettings).toHaveBeenCalled();
  expect(isOpen()).toBe(true);
  expect(schedules()).toHaveLength(1);
});
