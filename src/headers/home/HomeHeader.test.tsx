import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useUser } from '@/data/user/currentUser';
import { stickyNavBarDefault } from '../factories';
import { useHomeHeader } from './useHomeHeader';

jest.useFakeTimers();
jest.mock('@/data/user/currentUser', () => ({ useUser: jest.fn() }));

const Stack = createStackNavigator();
const setIndex = jest.fn();
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

async function open(user?: { first_name?: string; last_name?: string; unread?: number }) {
  jest.mocked(useUser, { shallow: true }).mockReturnValue({ user } as ReturnType<typeof useUser>);
  function HomeScreen() {
    useHomeHeader(true, setIndex);
    return null;
  }
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ header: stickyNavBarDefault }}>
          <Stack.Screen name="HomeScreen" component={HomeScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  await act(async () => {}); // the phone's settings
}

test.each([
  [undefined, 'Welcome back', '0 notifications', null],
  [{ first_name: 'Maya', last_name: 'Lee', unread: 7 }, 'Welcome back, Maya', '7 notifications', '7'],
  [{ first_name: '', last_name: 'Lee', unread: 100 }, 'Welcome back, Lee', '100 notifications', '100'],
  [{ first_name: '', last_name: '', unread: 101 }, 'Welcome back', '100+ notifications', '100+'],
])('%j is greeted', async (user, title, label, badge) => {
  await open(user);
  expect(screen.getByRole('heading')).toHaveTextContent(title);
  const button = screen.getByRole('button', { name: label });
  expect(button).toHaveTextContent(badge ?? '');
});

test('The tabs turn to the page of their feed', async () => {
  await open();
  fireEvent.press(screen.getByRole('tab', { name: 'Trending' }));
  expect(setIndex).toHaveBeenCalledWith(3);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Trending');
});
