import { act, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { renderAs, Stack } from '@test/app';
import { PagedList } from './PagedList';

const draw = ({ id }: { id: string }) => <Text>{id}</Text>;
let setRows: (ids: string[]) => void;
function Covered() {
  const [rows, setAll] = useState([{ id: 'a' }]);
  useEffect(() => {
    setRows = (next) => setAll(next.map((id) => ({ id })));
  }, []);
  return <PagedList isEndExact older="Older" list={{ rows, state: 'over' }} draw={draw} />;
}
const shown = () =>
  screen.queryAllByText(/^[a-z]$/, { includeHiddenElements: true }).map(({ props }) => props.children);

test('rows wait while another screen covers the list', async () => {
  const app = await renderAs(
    'maya',
    <Stack.Navigator>
      <Stack.Screen name="List" component={Covered} />
      <Stack.Screen name="Above" component={() => null} />
    </Stack.Navigator>,
  );
  await app.settle(100);
  expect(shown()).toEqual(['a']);
  act(() => setRows(['b', 'a']));
  await app.settle(100);
  expect(shown()).toEqual(['b', 'a']);
  act(() => app.navigation.navigate('Above' as never));
  await app.settle(1000);
  act(() => setRows(['c', 'b', 'a']));
  await app.settle(100);
  expect(shown()).toEqual(['b', 'a']);
  act(() => app.navigation.goBack());
  await app.settle(1500);
  expect(shown()).toEqual(['c', 'b', 'a']);
  app.unmount();
});

test('a list that was covered while it loaded has its rows when it is seen again', async () => {
  const app = await renderAs(
    'maya',
    <Stack.Navigator>
      <Stack.Screen name="List" component={Covered} />
      <Stack.Screen name="Above" component={() => null} />
    </Stack.Navigator>,
  );
  act(() => setRows([]));
  await app.settle(100);
  act(() => app.navigation.navigate('Above' as never));
  await app.settle(1000);
  act(() => setRows(['b', 'a']));
  await app.settle(100);
  expect(shown()).toEqual(['b', 'a']);
  act(() => setRows(['c', 'b', 'a']));
  await app.settle(100);
  expect(shown()).toEqual(['b', 'a']);
  app.unmount();
});
