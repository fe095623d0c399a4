import { fireEvent, render, screen } from '@testing-library/react-native';
import { renderAs } from '@test/app';
import { CardTopics } from './CardTopics';
import { orderTopics, useTopicForIntroduction } from './introductionTopics';

const make = (letter: string, count: number) => Array.from({ length: count }, (_, index) => ({ id: letter + index }));

test.each([
  [4, 4, 4, 'c0 l0 l1 t0 t1 t2'],
  [0, 0, 8, 't0 t1 t2 t3 t4 t5'],
  [1, 5, 1, 'c0 l0 l1 l2 l3 t0'],
  [0, 1, 1, 'l0 t0'],
  [0, 0, 0, ''],
])('of %i classifications, %i learning differences and %i topics: %s', (classifications, ltds, topics, chosen) => {
  const kinds = { classifications: make('c', classifications), ltds: make('l', ltds), topics: make('t', topics) };
  expect(orderTopics(kinds).join(' ')).toBe(chosen);
});

test('a name that does not fit leaves its place to a shorter one', () => {
  const topics = [30, 50, 20].map((length) => ({ id: `${length}`, name: 'x'.repeat(length), color: 'white' }));
  render(<CardTopics topics={topics} order={['30', '50', '20']} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual([
    topics[0]!.name,
    topics[2]!.name,
    '+1 more',
  ]);
});

test('members choose what their introduction tells, all of it at first and nothing twice', async () => {
  const Choice = () => <CardTopics {...useTopicForIntroduction()} />;
  const app = await renderAs('maya', <Choice />);
  await app.settle();
  const chosen = () => screen.getAllByRole('checkbox', { checked: true });
  const all = chosen().length;
  expect(all).toBeGreaterThan(3);
  fireEvent.press(screen.getByRole('checkbox', { name: 'parent' }));
  expect(chosen()).toHaveLength(all - 1);
  fireEvent.press(screen.getByRole('checkbox', { name: 'parent' }));
  expect(chosen()).toHaveLength(all);
});
