import { ServerError } from '@apollo/client/errors';
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInApp } from '@test/app';
import { useUpdatePrompt } from './UpdateHooks';
import { compareVersion } from './version';

jest.mock('@/analytics/gates', () => ({ StatsigGates: {}, useGate: () => true }));
jest.mock('@/platform/device', () => ({ appVersion: '1.7.3' }));

test.each([
  ['1.8', '1.8.1', 'older'],
  ['1.10', '1.9', 'newer'],
  ['2.0.0', '2', 'same'],
  ['1.0-beta.2', '1.0.1', 'newer'],
  ['next.1', '5.1', 'same'],
])('%s is to %s: %s', (first, second, expected) => expect(compareVersion(first, second)).toBe(expected));

const answer = (version: string) => ({
  data: { currentAppStoreVersions: { __typename: 'AppStoreVersions', apple_appstore: version, google_play: version } },
});

async function start(answerNow: () => object) {
  const useHome = () => {
    const [isHomeReady, setIsHomeReady] = useState(false);
    useUpdatePrompt(isHomeReady);
    return setIsHomeReady;
  };
  const app = renderInApp(useHome, answerNow, { UpdateModal: () => null });
  const setIsHomeReady = async (isReady: boolean) => {
    act(() => app.current()(isReady));
    await app.settle();
  };
  await setIsHomeReady(true);
  return { ...app, setIsHomeReady, route: () => app.navigation.getCurrentRoute()?.name };
}

test('an outdated app asks once in a run', async () => {
  const app = await start(() => answer('1.8'));
  expect(app.route()).toBe('UpdateModal');
  act(() => app.navigation.goBack());
  await app.setIsHomeReady(false);
  await app.setIsHomeReady(true);
  expect(app.route()).toBe('Home');
});

test.each([
  ['the newest app', () => answer('1.7.3')],
  [
    'a check that fails',
    () => {
      throw new ServerError('Broken', { response: new Response(null, { status: 500 }), bodyText: '' });
    },
  ],
])('%s leaves the home screen alone', async (_, answerNow) => {
  const app = await start(answerNow);
  expect(app.requests).toHaveLength(1);
  expect(app.route()).toBe('Home');
});
