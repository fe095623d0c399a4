import { act, fireEvent, screen } from '@testing-library/react-native';
import { theme } from '@/design/theme';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { renderAs } from '@test/app';
import { RichBody } from './RichBody';

const mockOpen = jest.fn();
jest.mock('@/navigation/deepLinksContainer', () => ({ useTextLinkNavigate: () => mockOpen }));

test.each([
  ['See https://example.org/a?b=c.', 'https://example.org/a?b=c', 'https://example.org/a?b=c'],
  ['It’s here (www.example.org), I think', 'www.example.org', 'https://www.example.org'],
  ['https://example.org/a_(b)… 👍', 'https://example.org/a_(b)', 'https://example.org/a_(b)'],
])('%s', async (body, address, uri) => {
  await renderAs('maya', <RichBody content={{ body, rich_body: [] }} />);
  screen.getByText(body);
  fireEvent.press(screen.getByText(address));
  expect(mockOpen).toHaveBeenLastCalledWith(uri);
});

test.each([
  [4, undefined, 'Deep breaths. Then shoes.'],
  [10, undefined, 'Deep breaths.\n\nThen shoes.'],
  [6, 40, 'Deep breaths. Then shoes.'],
])('with room for %s lines, %s wide', async (numberOfLines, width, shown) => {
  const content = { body: 'Deep breaths.\n\nThen shoes.', rich_body: [] };
  await renderAs('maya', <RichBody content={content} numberOfLines={numberOfLines} width={width} />);
  screen.getByText(shown, { normalizer: String });
});

const omar = { id: 'omar', name: 'Omar S.', type: 'UserPublicProfile' as const };
const content = {
  body: '',
  rich_body: [{ text: 'Ask ' }, { text: 'Omar S.', tagged: omar }, { text: ' to read this.' }],
};

test.each([true, false])('mentions can be pressed: %s', async (tappable) => {
  await renderAs('maya', <RichBody content={content} tappable={tappable} />);
  screen.getByText('Ask Omar S. to read this.');
  expect(screen.queryAllByRole('link')).toHaveLength(Number(tappable));
});

test.each([
  ['READ!', ['read']],
  ['to read', ['to read']],
  ['to  read', []],
  ['s', ['s', 's']], // marks "Ask" and "this", but nothing within mentions
  ['?!', []],
  ['? ', []],
])('searching for "%s" marks %j', async (search, marked) => {
  const app = await renderAs('maya', <RichBody content={content} />);
  act(() => void app.store.dispatch(appLifecycleActions.setSearch(search)));
  const found = screen.UNSAFE_root.findAll(
    ({ type, props }) => String(type) === 'Text' && props.style?.backgroundColor === theme.colorStaticPeach,
  );
  expect(found.map(({ props }) => props.children)).toEqual(marked);
});
