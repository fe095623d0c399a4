/*
 * Presses the card's button in a rendered app whose server obeys the rules given to `control`,
 * then reads the button's text once requests have settled. The color helper is checked on its own,
 * without rendering.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { darken } from '@/base/darken';
import { makeGroup } from '@/devtools/records/groups';
import { control, renderAs } from '@test/app';
import { GroupCard } from './GroupCard';

beforeEach(() => control('reset', {}));

const group = makeGroup({ id: 'g-teens' });

test.each([
  ['joined', {}, 'Joined'],
  ['not joined when the server refuses', { error: 'Not now' }, 'Join'],
])('a group is %s, on every card', async (_, fault, text) => {
  // Pressing the first of two cards must change both, so membership can't be state of a single
  // card.
  const cards = [0, 1].map((key) => <GroupCard key={key} group={group} />);
  const app = await renderAs('maya', cards);
  await control('rules', { operation: 'GroupSubscribe', delay: 50, ...fault });
  fireEvent.press(screen.getAllByText('Join')[0]!);
  await app.settle(150);
  expect(screen.getAllByText(text)).toHaveLength(2);
});

test('a joined group is left by its button', async () => {
  const app = await renderAs('maya', <GroupCard group={makeGroup({ id: 'g-adhd' })} />);
  fireEvent.press(await screen.findByText('Joined'));
  await app.settle(50);
  screen.getByText('Join');
});

// Points are of lightness: #101010 has about 6, so taking 10 stops at black.
test.each([
  ['#e2b577', '#d99e4d'],
  ['#D0ECF0', '#a9dce4'],
  ['#101010', '#000000'],
  ['', '#000000'],
])('%s, 10 points darker, is %s', (color, darker) => {
  expect(darken(color, 10)).toBe(darker);
});
