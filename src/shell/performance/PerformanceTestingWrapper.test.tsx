import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { legacy_createStore } from '@reduxjs/toolkit';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { usePreparePerformanceRun } from '@/devtools/performanceTesting';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { rootReducers } from '@/store/root';
import { PerformanceTestingWrapper } from './PerformanceTestingWrapper';

test('a link starts a performance run on a tester’s phone only', () => {
  const store = legacy_createStore(rootReducers.mock);
  let followLink = () => {};
  const App = ({ scenario = 'real' }: { scenario?: string }) => {
    followLink = usePreparePerformanceRun();
    return <Text>{scenario}</Text>;
  };
  render(
    <Provider store={store}>
      <PerformanceTestingWrapper>{(scenario) => <App scenario={scenario} />}</PerformanceTestingWrapper>
    </Provider>,
  );

  act(() => followLink());
  screen.getByText('real');

  act(() => void store.dispatch(appLifecycleActions.setTestingIsUnlocked(true)));
  act(() => followLink());
  expect(screen.queryByText('real')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Start' }));
  screen.getByText('networkless-performance-testing');
});
