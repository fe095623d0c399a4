import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appLifecycleActions, PROMPT_FOR_RATING_AT } from '@/store/appLifecycle/appLifecycle';
import { renderInApp } from '@test/app';
import { RatingModal } from './RatingModal';
import { RESULT_SHOWS_MS, useRatingPrompt } from './useRatingPrompt';

let mockIsWriting = false;
jest.mock('@/platform/writing', () => ({ isWriting: () => mockIsWriting }));
const mockUpdateUser = jest.fn();
jest.mock('@/data/user/currentUser', () => ({
  ...jest.requireActual('@/data/user/currentUser'),
  useUpdateUser: () => mockUpdateUser,
}));

/** Ends the time in which the member sees the result of their action. */
let look = () => {};
const { setTimeout: wait } = globalThis;
jest.spyOn(globalThis, 'setTimeout').mockImplementation(((run: () => void, time?: number) => {
  if (time !== RESULT_SHOWS_MS) return wait(run, time);
  look = run;
}) as typeof setTimeout);

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

type Case = { stored?: number; sessions?: number; server?: number[]; allowed?: boolean; rated?: boolean };

async function start({ stored, sessions = 1, server = [], allowed = true, rated = false }: Case) {
  await AsyncStorage.clear();
  if (stored !== undefined) await AsyncStorage.setItem(PROMPT_FOR_RATING_AT, daysAgo(stored));
  const currentUser = {
    __typename: 'User',
    id: '1',
    can_receive_rating_prompt: allowed,
    has_submitted_rating: rated,
    prompted_for_rating_at: server.map((days) => daysAgo(days).slice(0, -1)),
  };
  const app = renderInApp(useRatingPrompt, () => ({ data: { currentUser } }), {
    RatingModal,
    FeedbackModal: () => null,
  });
  act(() => void app.store.dispatch(appLifecycleActions.setSessions(sessions)));
  const userAction = async () => {
    look = () => {};
    await app.settle(() => app.current()());
    await app.settle(look);
  };
  return { ...app, userAction, isAsked: () => app.navigation.getCurrentRoute()?.name === 'RatingModal' };
}

test.each<[string, Case, { asks: boolean; requests: number }]>([
  ['never asked', {}, { asks: true, requests: 1 }],
  ['asked 10 days ago, second session', { stored: 10, sessions: 2 }, { asks: false, requests: 0 }],
  ['asked 10 days ago, third session', { stored: 10, sessions: 3 }, { asks: false, requests: 1 }],
  ['asked 120 days ago', { stored: 120 }, { asks: true, requests: 1 }],
  [
    'asked 30 days ago here, 120 on another device',
    { stored: 30, sessions: 3, server: [120] },
    { asks: false, requests: 1 },
  ],
  ['asked 30 days ago on another device', { server: [200, 30] }, { asks: false, requests: 1 }],
  ['rated', { rated: true }, { asks: false, requests: 1 }],
  ['held back by the server', { allowed: false }, { asks: false, requests: 1 }],
])('%s', async (_, given, { asks, requests }) => {
  const app = await start(given);
  await app.userAction();
  expect(app.isAsked()).toBe(asks);
  expect(app.requests).toHaveLength(requests);
});

test('asks once, when the action has been seen, and neither over a text in writing nor over another screen', async () => {
  const app = await start({ sessions: 3 });
  mockIsWriting = true;
  await app.userAction();
  expect(app.isAsked()).toBe(false);

  mockIsWriting = false;
  await app.settle(() => app.current()());
  act(() => app.navigation.navigate('FeedbackModal'));
  await app.settle(look);
  expect(await AsyncStorage.getItem(PROMPT_FOR_RATING_AT)).toBeNull();
  act(() => app.navigation.goBack());

  await app.settle(() => Promise.all([app.current()(), app.current()()]));
  expect(app.isAsked()).toBe(false);
  await app.settle(look);
  expect(app.isAsked()).toBe(true);
  act(() => app.navigation.goBack());
  await app.userAction();
  expect(app.isAsked()).toBe(false);
});

test('"Yes" tells the server, with the earlier dates; "No" asks what to improve', async () => {
  const app = await start({ server: [300, 200] });
  await app.userAction();
  await app.settle(() => fireEvent.press(screen.getByRole('button', { name: 'Yes' })));
  expect(app.navigation.getCurrentRoute()?.name).toBe('Home');
  const moment = expect.stringMatching(/\.\d{3}$/);
  const user = { has_submitted_rating: true, prompted_for_rating_at: [moment, moment, moment] };
  expect(mockUpdateUser).toHaveBeenCalledWith({ variables: { id: '1', user } });

  act(() => app.navigation.navigate('RatingModal'));
  fireEvent.press(screen.getByRole('button', { name: 'No' }));
  expect(app.navigation.getCurrentRoute()?.name).toBe('FeedbackModal');
});
