import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { List } from './List';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const size = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: size(900),
    measureFirstChildLayout: size(900),
    measureItemLayout: size(100),
  };
});

/** The function with which the phone tells the size of the row that holds a text. */
function sizeOf(text: string): (event: object) => void {
  let view = screen.getByText(text).parent!;
  while (!view.props.onLayout) view = view.parent!;
  return view.props.onLayout;
}

test('a row whose size is told after it has left the list does no harm', async () => {
  const draw = (rows: string[]) => <List data={rows} renderItem={({ item }) => <Text>{item}</Text>} />;
  const { rerender } = render(draw(['one', 'two', 'three']));
  await act(async () => {});
  const tell = sizeOf('three');
  await act(async () => rerender(draw(['one'])));
  await act(async () => tell({ nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 140 } } }));
  screen.getByText('one');
  expect(screen.queryByText('three')).toBeNull();
});
