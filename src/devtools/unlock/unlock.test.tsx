import { fireEvent, screen } from '@testing-library/react-native';
import { createHash } from 'node:crypto';
import { Alert, Text } from 'react-native';
import { settings } from '@/services/settings';
import { renderInApp } from '@test/app';
import { DebugTapTarget } from './DebugTapTarget';

const mockOpenMenu = jest.fn();
jest.mock('../menu/useRestrictedFunction', () => ({ useRestrictedFunction: () => mockOpenMenu }));
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  digestStringAsync: async (algorithm: string, text: string) =>
    jest.requireActual('node:crypto').createHash(algorithm).update(text).digest('hex'),
}));
const alert = jest.spyOn(Alert, 'alert').mockImplementation();

function start(password: string) {
  settings.debugPasswordHash = password && createHash('sha256').update(password).digest('hex');
  const Settings = () => (
    <DebugTapTarget>
      <Text>Version 1</Text>
    </DebugTapTarget>
  );
  const app = renderInApp(
    () => {},
    () => ({}),
    { Settings },
  );
  const isUnlocked = () => app.store.getState().appLifecycle.testingIsUnlocked;
  const tap = (times: number) => {
    for (let tapped = 0; tapped < times; tapped++) fireEvent.press(screen.getByText('Version 1'));
  };
  const enter = async (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Enter Password'), text);
    await app.settle(() => fireEvent.press(screen.getByRole('button', { name: 'Verify' })));
  };
  return { ...app, isUnlocked, tap, enter, open: () => app.settle(() => app.navigation.navigate('Settings')) };
}

test('the eleventh tap asks for the password, which opens the menu; from then on every second tap does', async () => {
  const app = start('opensesame');
  await app.open();
  app.tap(10);
  expect(screen.queryByRole('button', { name: 'Verify' })).toBeNull();
  app.tap(1);
  await app.enter('sesame');
  expect(alert).toHaveBeenCalledWith(
    'Debug Features',
    expect.stringMatching('Invalid password'),
    expect.anything(),
    expect.anything(),
  );
  expect(app.isUnlocked()).toBe(false);

  await app.enter(' OpenSesame ');
  expect(app.isUnlocked()).toBe(true);
  expect(screen.queryByRole('button', { name: 'Verify' })).toBeNull();

  mockOpenMenu.mockClear();
  app.tap(4);
  expect(mockOpenMenu).toHaveBeenCalledTimes(2);
});

test('a build without a password stays locked', async () => {
  const app = start('');
  await app.open();
  app.tap(11);
  await app.enter('');
  expect(app.isUnlocked()).toBe(false);
});
