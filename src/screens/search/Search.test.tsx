import { act, fireEvent, screen } from '@testing-library/react-native';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { control, renderAs } from '@test/app';
import { SearchTabs } from './SearchTabs';
import { maxMap } from './searchSources';

test('a tab counts up to 50', () => expect([null, 0, 50, 51].map(maxMap)).toEqual([0, 0, 50, '50+']));

const open = async () => {
  const app = await renderAs('maya', <SearchTabs />);
  const search = (text: string) => app.settle(() => app.store.dispatch(appLifecycleActions.setSearch(text)));
  return { ...app, search };
};
const tab = (name: RegExp) => screen.findByRole('tab', { name });

afterEach(() => control('rules', []));

test('punctuation finds nothing and asks for nothing; all topics stay', async () => {
  const { search, recorded } = await open();
  await search('!!!');
  await screen.findByText('Browse by topic');
  expect(recorded).not.toContainEqual(expect.objectContaining({ event_type: 'search' }));
});

test('one invalid group costs its own row only', async () => {
  await control('rules', { operation: 'SearchGroups', set: { 'data.searchGroups.items.0.name': null } });
  const { search } = await open();
  await search('homework');
  fireEvent.press(await tab(/^Groups 2 results/));
  await screen.findByRole('button', { name: 'The in-between years' });
  expect(screen.queryByText('No results found')).toBeNull();
});

test('a search that was overtaken never shows its answer', async () => {
  await control('rules', { operation: 'SearchTopics', times: 1, delay: 300 });
  const { search, settle } = await open();
  await search('reading');
  await search('homework');
  fireEvent.press(await tab(/^Topics/));
  await settle(400);
  await screen.findByText('Homework and study skills');
  expect(screen.queryByText('Reading')).toBeNull();
});

test('a search that failed says so, and runs again in all tabs when asked', async () => {
  await control('rules', [
    { operation: 'SearchPosts', error: 'Later' },
    { operation: 'SearchGroups', error: 'Later' },
  ]);
  const { search } = await open();
  await search('homework');
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('No results found')).toBeNull();
  await control('rules', []);
  await act(async () => fireEvent.press(retry));
  await screen.findByText(/Two houses, one backpack/);
  await tab(/^Groups 2 results/);
});
