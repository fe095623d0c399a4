import { fireEvent, screen } from '@testing-library/react-native';
import { control, renderAs } from '@test/app';
import { SharedFeedList } from './SharedFeedList';
import { useAnnouncements } from './useAnnouncements';

const Feed = () => <SharedFeedList feed={useAnnouncements().announcements} />;
const countCards = () => screen.queryAllByRole('article').length;

test('a closed announcement goes at once, and the server sends it no more', async () => {
  await control('reset', {});
  const app = await renderAs('maya', <Feed />);
  await app.settle(100);
  const sent = countCards();
  expect(sent).toBeGreaterThan(0);

  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0]!);
  expect(countCards()).toBe(sent - 1);
  await app.settle(100);

  app.unmount();
  const later = await renderAs('maya', <Feed />);
  await later.settle(100);
  expect(countCards()).toBe(sent - 1);
});
