import { persistedActions } from '@/store/persisted/persisted';
import { control, renderAs } from '@test/app';
import { useNewHomeFeed } from './NewHomeHooks';

const Feed = () => {
  useNewHomeFeed();
  return null;
};

beforeEach(() => control('reset', {}));

test('introductions that can’t be loaded are left out, and nothing covers the feed', async () => {
  await control('rules', { operation: 'SpecialGroup', status: 503 });
  const app = await renderAs('maya', <Feed />);
  await app.settle(100);
  expect(app.opened).toEqual([]);
});

test('each choice of a journey asks the server, also the return to an earlier one', async () => {
  const request = jest.spyOn(globalThis, 'fetch');
  const { store, settle } = await renderAs('maya', <Feed />);
  const { setNewHomeFeedJourneyOverride: choose, setShowNewHomeFeedJourney: show } = persistedActions;
  await settle(() => store.dispatch(show(true)));
  await settle(() => store.dispatch(choose('CRITICAL_LATE')));
  await settle(() => store.dispatch(choose(undefined)));
  const asked = request.mock.calls.map(([address]) => new URL(address as string));
  const feeds = asked.filter(({ pathname }) => pathname.endsWith('/community-home'));
  expect(feeds.map(({ searchParams }) => searchParams.get('feed'))).toEqual([null, 'CRITICAL_LATE', null]);
});
