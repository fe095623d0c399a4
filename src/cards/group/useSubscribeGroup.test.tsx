/*
 * Checks joining and leaving from the press to the cache, the store and the recorded events.
 * `Door` puts the hook's two functions behind pressable texts and shows how the last call ended. A
 * test first sets the member on the server and loads a query into the cache, then sets rules that
 * make requests fail, presses, and compares what is left. The order matters: without the loaded
 * query there would be no cached answer to compare.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { HOME_FEED_POSTS } from '@/data/feed/feedDocuments';
import { AM_I_SUBSCRIBED_QUERY } from '@/data/group/groupDocuments';
import { control, renderAs } from '@test/app';
import { SubscribeError, useSubscribeGroup, type GroupToJoin } from './useSubscribeGroup';

const open: GroupToJoin = { id: 'g-dyslexia', expert: false, groupType: 'STANDARD' };
/**
 * The member of the table below lives in Albany, so the server turns this join down.
 */
const far: GroupToJoin = { id: 'g-tucson', expert: false, groupType: 'PRIVATE_WITH_LOCATION' };
const closed: GroupToJoin = { id: 'g-kin', expert: false, groupType: 'PRIVATE_WITH_CODE' };

function Door({ group, code }: { group: GroupToJoin; code?: string }) {
  const { onSubscribe, onUnsubscribe } = useSubscribeGroup();
  const [outcome, setOutcome] = useState('');
  // Tells the endings apart as text: a join gives "true" or "false", a finished leave "undefined",
  // a refused code "Invalid code: guess", and other errors "failed".
  const tell = (step: Promise<unknown>) =>
    step.then(
      (answer) => setOutcome(String(answer)),
      (error) => setOutcome(error instanceof SubscribeError ? `${error.message}: ${error.submitted_text}` : 'failed'),
    );
  return (
    <>
      <Text onPress={() => tell(onSubscribe(group, { code }))}>Join</Text>
      <Text onPress={() => tell(onUnsubscribe(group.id))}>Leave</Text>
      <Text>{`Outcome: ${outcome}`}</Text>
    </>
  );
}

/**
 * The queries loaded again after leaving. Refusing them all shows that a failed reload doesn't
 * turn a finished leave into a failure.
 */
const all = ['LatestFromYourGroups', 'GroupBasicQuery', 'MyGroupsFeed'];
const refuse = (operation: string) => ({ operation, error: 'Not now' });
/**
 * A refusal inside a successful answer, unlike `refuse`, which answers with an error. With a code,
 * it must also end as an invalid code.
 */
const no = { operation: 'GroupSubscribe', answer: { data: { subscribeToGroup: false } } };
/**
 * No verdict from the server, so a right code must not be reported as invalid: the outcome is
 * "failed".
 */
const gone = { operation: 'GroupSubscribe', status: 503 };

// `member` is the membership before the press and `then` the one expected after it. An empty
// `code` counts as none.
test.each<
  [
    what: string,
    member: boolean,
    press: string,
    group: GroupToJoin,
    code: string,
    rules: object[],
    outcome: string,
    then: boolean,
  ]
>([
  ['an open group', false, 'Join', open, '', [], 'true', true],
  ['an open group, which says no', false, 'Join', open, '', [no], 'false', false],
  ['a group for people of another place', false, 'Join', far, '', [], 'false', false],
  ['a group with a code, without one', false, 'Join', closed, '', [], 'false', false],
  ['a group with a code, with a wrong one', false, 'Join', closed, 'guess', [], 'Invalid code: guess', false],
  ['a group with a code, which says no', false, 'Join', closed, 'guess', [no], 'Invalid code: guess', false],
  ['a group with a code, with the right one', false, 'Join', closed, 'PORCHLIGHT', [], 'true', true],
  ['a group with a code, which does not answer', false, 'Join', closed, 'PORCHLIGHT', [gone], 'failed', false],
  ['out of a group, while nothing loads again', true, 'Leave', open, '', all.map(refuse), 'undefined', false],
  ['out of a group, which fails', true, 'Leave', open, '', [refuse('GroupUnsubscribe')], 'failed', true],
])('%s', async (_, member, press, group, code, rules, outcome, then) => {
  await control('reset', {});
  await control('members/maya', { city: 'Albany', groups: member ? [group.id] : [] });
  const query = { query: AM_I_SUBSCRIBED_QUERY, variables: { groupId: group.id } };
  const app = await renderAs('maya', async (client) => {
    // Puts the membership into the cache before the press, so that the check at the end has an
    // entry to read.
    await client.query(query);
    return <Door group={group} code={code} />;
  });
  // Set after rendering, so the rules don't hit the requests that prepare the test.
  await control('rules', rules);
  fireEvent.press(screen.getByText(press));
  await app.settle(60);
  screen.getByText(`Outcome: ${outcome}`);
  expect(app.client.readQuery(query)?.group?.is_user_subscribed).toBe(then);
  // The store keeps a mark just where membership has changed. A join that worked leaves `true`; a
  // refused one goes from false to false, so its mark must be gone.
  expect(app.store.getState().appLifecycle.tempJoinedGroups[group.id]).toBe(then === member ? undefined : then);
});

// Covers a join that the server carries out while its answer is cut off. The call fails, yet
// loading the membership again reveals that the user is in.
test('pressed twice, one join is sent and told; whose answer gets lost, the group shows as it is', async () => {
  await control('reset', {});
  await control('members/maya', { groups: [] });
  const query = { query: AM_I_SUBSCRIBED_QUERY, variables: { groupId: open.id } };
  const app = await renderAs('maya', async (client) => {
    await client.query(query);
    return <Door group={open} />;
  });
  await control('rules', { operation: 'GroupSubscribe', times: 2, cut: true }); // the app tries twice
  const joins = () => app.recorded.filter((event) => (event as { event_type: string }).event_type === 'group_join');
  fireEvent.press(screen.getByText('Join'));
  // The first press has already noted the group as under way, so this one returns false without
  // sending anything.
  fireEvent.press(screen.getByText('Join'));
  await app.settle(60);
  // The join is recorded after a successful answer, so a lost one leaves no event although the
  // membership is true.
  expect(joins()).toHaveLength(0);
  expect(app.client.readQuery(query)?.group?.is_user_subscribed).toBe(true);
  fireEvent.press(screen.getByText('Join'));
  fireEvent.press(screen.getByText('Join'));
  await app.settle(60);
  // The second round gets its answer. Two events here would mean that the second press was sent as
  // well.
  expect(joins()).toHaveLength(1);
});

// Leaving edits the cached home feed in place. The feed isn't requested again, so the posts have
// to disappear from the entry loaded here.
test('the posts of a private group leave the home feed with its member', async () => {
  await control('reset', {});
  await control('members/maya', { groups: [closed.id, open.id] });
  const query = { query: HOME_FEED_POSTS, variables: { filter: 'COMMUNITY', skip: 0, limit: 100 } };
  const app = await renderAs('maya', async (client) => {
    await client.query(query);
    return <Door group={closed} />;
  });
  // Reads the cache anew on each call, so the same function serves before and after leaving.
  const groups = () => new Set(app.client.readQuery(query)?.homeFeedPosts?.items?.map((post) => post?.group?.id));
  // Without this, a feed that never held the group's posts would pass the check after leaving.
  expect(groups()).toContain(closed.id);
  fireEvent.press(screen.getByText('Leave'));
  await app.settle(60);
  expect(groups()).not.toContain(closed.id);
  // The member is in this group too, and its posts must survive: the feed is filtered, not
  // emptied.
  expect(groups()).toContain(open.id);
});
