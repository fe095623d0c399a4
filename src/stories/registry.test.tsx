/*
 * Checks how adding stories later changes the shared list. The catalogue is already in it when the
 * test starts, so sizes are compared with those taken before and not with fixed totals.
 */
import { Stories, storiesOf } from './registry';

const sizes = () => Stories.map(({ name, substories }) => [name, substories.length]);

test('hand-written stories join the suite of their name; a new suite joins the end', () => {
  const before = sizes();
  expect(before[0]![0]).toBe('Animations');
  storiesOf('Animations').add('A', () => null);
  storiesOf('New')
    .add('B', () => null, { skipSnapshotTest: true })
    .add('C', () => null, { initialParams: { id: '1' } });
  // If "Animations" starts with 3 stories, 4 are expected; the other suites must keep their sizes
  // and their order.
  const [first, ...others] = before;
  expect(sizes()).toEqual([['Animations', Number(first![1]) + 1], ...others, ['New', 2]]);
  expect(Stories.at(-1)!.substories).toMatchObject([
    { name: 'B', screenOptions: {}, skipSnapshotTest: true },
    { name: 'C', screenOptions: { initialParams: { id: '1' } } },
  ]);
});
