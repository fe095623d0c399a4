import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@test/app';
import { ErrorBoundary } from './ErrorBoundary';

const Broken = () => {
  throw new Error('Broken');
};

test('a screen that breaks while drawing gives way to a page without a way back', () => {
  jest.spyOn(console, 'error').mockImplementation(); // silences React's own report
  const Screen = () => (
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>
  );
  const app = renderInApp(
    () => {},
    () => ({}),
    { Screen },
  );
  act(() => app.navigation.navigate('Screen', { screen: 'Home' }));
  screen.getByText('We’re sorry, something went wrong.  Please try again later.');
  expect(screen.queryByRole('button')).toBeNull();
});
