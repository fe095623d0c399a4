import { act, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { renderAs, Stack } from '@test/app';
import { PagedList } from './PagedList';

const draw = ({ id }: { id: string }) => <Text>{id}</Text>;
let setRows: (ids: string) => void;
function List() {
  const [rows, setAll] = useState([{ id: 'a' }]);
  useEffect(() => {
    setRows = (ids) => setAll(ids.split('').map((id) => ({ id, type: id === 'l' ? 'loading' : 'post' })));
  }, []);
  return <PagedList isEndExact older="Older" list={{ rows, state: 'over' }} draw={draw} />;
}
const Above = () => null;
const shown = () =>
  screen
    .queryAllByText(/^[a-z]$/, { includeHiddenElements: true })
    .map(({ props }) => props.children)
    .join('');

test.each([
  ['new rows above wait while another screen covers the list; all else changes at once', 'abe', 'cbd', 'bd', 'cbd'],
  ['so do those between others, as in a section of a feed', 'ab', 'acbd', 'abd', 'acbd'],
  ['a list that is covered while it loads fills', '', 'ab', 'ab', 'ab'],
  ['so does one that showed something else meanwhile', 'x', 'ab', 'ab', 'ab'],
  ['so does each part that was still loading', 'alb', 'acdb', 'acdb', 'acdb'],
])('%s', async (_, before, meanwhile, covered, after) => {
  const app = await renderAs(
    'maya',
    <Stack.Navigator>
      <Stack.Screen name="List" component={List} />
      <Stack.Screen name="Above" component={Above} />
    </Stack.Navigator>,
  );
  const change = async (ids: string) => {
    act(() => setRows(ids));
    await app.settle(100);
    return shown();
  };
  expect(await change(before)).toBe(before);
  act(() => app.navigation.navigate('Above' as never));
  await app.settle(100);
  expect(await change(meanwhile)).toBe(covered);
  act(() => app.navigation.goBack());
  await app.settle(100);
  expect(shown()).toBe(after);
  app.unmount();
});
