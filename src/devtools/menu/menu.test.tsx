/*
 * Drives the testers' menu through the rendered app, answering its sheets and alerts by label, and
 * checks the effects in the store, the device storage and on the screen. A small component exposes
 * the hook's opener, and each pick opens the menu afresh. Several tests clear the storage first,
 * because the outcome depends on which keys exist.
 */
import asyncStorage from '@react-native-async-storage/async-storage';
import { screen, waitFor } from '@testing-library/react-native';
import { AppCloudConfigurations } from '@/services/configuration';
import { ACCESS_TOKEN_KEY } from '@/services/credentials';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { persistedActions } from '@/store/persisted/persisted';
import { choose, renderAs } from '@test/app';
import { PerformanceTestingContainer } from '../performanceTesting';
import { useRestrictedFunction } from './useRestrictedFunction';

async function start() {
  // Reassigned on every render, so that pick calls the latest opener.
  let open = () => {};
  const Tester = () => {
    open = useRestrictedFunction();
    return null;
  };
  const app = await renderAs(
    'maya',
    <PerformanceTestingContainer.Provider initialState={undefined}>
      <Tester />
    </PerformanceTestingContainer.Provider>,
    { Storybook: () => null },
  );
  // Clears earlier calls first, so that calls[0] is this pick's first sheet and the alerts are its
  // own.
  const pick = async (...choices: string[]) => {
    const { sheet, alert } = choose(...choices);
    sheet.mockClear();
    alert.mockClear();
    await app.settle(open);
    // The second sheet opens from a timer, so settling once isn't enough: wait until both have
    // been shown.
    if (choices.includes(MORE)) await waitFor(() => expect(sheet).toHaveBeenCalledTimes(2));
    await app.settle();
    return {
      options: sheet.mock.calls[0]![0].options,
      alerts: alert.mock.calls.map(([title, message]) => [title, message]),
    };
  };
  const isSignedIn = () => !!app.store.getState().auth.signedInUserId;
  return { ...app, pick, isSignedIn };
}
const MORE = 'More Actions...';

test('it offers the last story, and the stack that does not run', async () => {
  const { store, pick, opened } = await start();
  expect((await pick()).options.slice(0, 2)).toEqual(['Storybook', 'Switch to QA']);
  // Dispatched after the first pick, which shows that the menu reads the store when it opens.
  store.dispatch(persistedActions.setLastStorybook('Card'));
  store.dispatch(appLifecycleActions.setCloudConfiguration(AppCloudConfigurations.qa));
  expect((await pick('Storybook: Card')).options.slice(0, 3)).toEqual([
    'Storybook',
    'Storybook: Card',
    'Switch to Prod',
  ]);
  expect(opened).toMatchObject([{ name: 'Storybook', params: { lastStorybook: 'Card' } }]);
});

test('another stack waits for the next start; one that could not be stored keeps the tester signed in', async () => {
  const { pick, isSignedIn } = await start();
  // Rejects a single write. The first switch fails and must not sign the tester out; the second
  // one goes through.
  jest.spyOn(asyncStorage, 'setItem').mockRejectedValueOnce(new Error('Full'));
  await pick('Switch to QA');
  expect(screen.getByText('Could not switch to QA')).toBeTruthy();
  expect(isSignedIn()).toBe(true);
  await pick('Switch to QA');
  expect(await asyncStorage.getItem('graphql_environment')).toBe('qa');
  expect(isSignedIn()).toBe(false);
});

test('a robot leaves the production stack, but only one that was chosen', async () => {
  // With no stored stack, becoming a robot only sets the marker and the tester stays signed in.
  await asyncStorage.clear();
  const { pick, isSignedIn } = await start();
  await pick('I Am a Robot', 'Yes');
  expect(await asyncStorage.getItem('is_auto_test')).toBe('true');
  expect(isSignedIn()).toBe(true);
  // A stored 'prod' is an explicit choice, so the same answer now also switches to QA and signs
  // out.
  await asyncStorage.setItem('graphql_environment', 'prod');
  await pick('I Am a Robot', 'Yes');
  expect(await asyncStorage.getItem('graphql_environment')).toBe('qa');
  expect(isSignedIn()).toBe(false);
});

const login = { accessToken: 'good', refreshToken: 'good', scope: 'openid' };
/**
 * Accepts any text that isn't empty, so the test doesn't depend on the tokens in the settings.
 */
const expired = expect.stringMatching(/./);
test.each([
  ['Test Refresh due to expired token', { ...login, accessToken: expired }],
  ['Test expired refresh token', { ...login, accessToken: expired, refreshToken: expired }],
  ['Test missing refresh token', { accessToken: expired, scope: 'openid' }],
])('%s', async (name, changed) => {
  await asyncStorage.clear();
  const { pick } = await start();
  // Nothing is stored yet, so the setup must report that and write nothing.
  await pick(MORE, 'Auth...', name);
  expect(screen.getByText('No auth_credentials found')).toBeTruthy();
  expect(await asyncStorage.getItem(ACCESS_TOKEN_KEY)).toBeNull();

  await asyncStorage.setItem(ACCESS_TOKEN_KEY, JSON.stringify(login));
  await pick(MORE, 'Auth...', name);
  const stored = JSON.parse((await asyncStorage.getItem(ACCESS_TOKEN_KEY))!);
  expect(stored).toEqual(changed);
  // The pattern above would match 'good' as well, so this proves that the access token was really
  // replaced.
  expect(stored.accessToken).not.toBe('good');
});

test('what was shown once can be seen again', async () => {
  const { store, pick } = await start();
  store.dispatch(persistedActions.setSeenFeatureIntro(true));
  store.dispatch(appLifecycleActions.setSessions(7));
  await pick(MORE, 'Reset BH Feature Intro');
  expect(store.getState().persisted.seenFeatureIntro).toBe(false);
  // The session count lives in two places, as a number in the store and as text in the storage.
  // Both must go from 7 to zero.
  expect([store.getState().appLifecycle.sessions, await asyncStorage.getItem('sessions_key')]).toEqual([0, '0']);

  const { alerts } = await pick(MORE, 'Reset Experiments...', 'M7');
  // The first alert asks which experiment to reset; the last one confirms the update.
  expect(alerts.at(-1)).toEqual(['User updated', 'Progress was reset.  Please relaunch app to see']);
});
