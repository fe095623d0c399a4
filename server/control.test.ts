/*
 * Drives the server over HTTP and through its control calls, and checks faults, gates, kept
 * requests and the answers to malformed input. The host name picks the world: steer changes
 * one.localhost, which is reset before each test, while the other site is left alone for
 * comparison.
 */
import { control, post, signIn, userOf } from './testing';

const [one, other] = ['http://one.localhost', 'http://other.localhost'];
const read = async (site: string) =>
  (await userOf('maya', site)).ask('query Name { post(id: "p-tied-shoes") { id title } }');
const steer = (call: string, body?: unknown) => control(call, body, 'one.localhost');
beforeEach(() => steer('reset'));

test.each([
  [{ error: 'Try later' }, { data: null, errors: [{ message: 'Try later' }] }],
  [{ status: 503 }, { message: expect.stringContaining('503') }],
  [{ answer: { data: { post: null } } }, { data: { post: null } }],
  [{ set: { 'data.post.title': 'Changed' } }, { data: { post: { id: 'p-tied-shoes', title: 'Changed' } } }],
])('a fault meets the next request of its world alone: %j', async (fault, answer) => {
  // The operation matches the query's name in read, and times: 1 uses the rule up. The other world
  // is read first to show that it neither meets the fault nor consumes it; the second read of one
  // then gets the real title again.
  await steer('rules', { operation: 'Name', times: 1, ...fault });
  const title = (await read(other)).data.post.title;
  expect(title).not.toBe('Changed');
  expect(await read(one)).toEqual(answer);
  expect((await read(one)).data.post.title).toBe(title);
});

test('a connection can be slow, or be cut', async () => {
  await steer('rules', [{ path: '/v1/', delay: 50, cut: true }]);
  const start = Date.now();
  await expect(post(`${one}/v1/initialize`, {})).rejects.toThrow();
  // One millisecond less than the delay, since Date.now() counts whole milliseconds and can round
  // a wait of 50 down to 49.
  expect(Date.now() - start).toBeGreaterThanOrEqual(49);
  // The rule sets no number of times, so it is cleared before the request that has to succeed.
  await steer('rules', []);
  expect((await post(`${one}/v1/initialize`, {})).status).toBe(200);
});

test('gates go by either name, and requests are kept with their variables', async () => {
  await steer('gates', { SimplifiedHome: false });
  const { feature_gates } = await (await post(`${one}/v1/initialize`, {})).json();
  expect(feature_gates.simplified_home.value).toBe(false);
  expect(await steer('gates', { Unknown: true })).toEqual({ message: expect.stringContaining('simplified_home') });

  const maya = await userOf('maya', one);
  await maya.ask('query Group($id: ID!) { group(id: $id) { id } }', { id: 'g-adhd' });
  // The last entry is the request just sent, although the steer call follows it: this relies on
  // control calls not being kept. The same holds for the check of each malformed request below.
  expect((await steer('requests')).at(-1)).toMatchObject({ member: 'maya', variables: { id: 'g-adhd' }, status: 200 });
});

// The columns are the path, a label used just for the test's title, the body, and a piece of the
// message expected back.
test.each([
  ['/joriva-graphql', 'broken JSON', '{"query"', 'invalid JSON'],
  [
    '/joriva-graphql',
    'a wrong type',
    { query: 'query ($id: ID!) { post(id: $id) { id } }', variables: { id: {} } },
    'ID',
  ],
  [
    '/joriva-graphql',
    '5 MB of text',
    { query: '{ currentUser { id } }', variables: { a: 'x'.repeat(5e6) } },
    'too large',
  ],
  ['/oauth/token', 'no record', 'null', 'JSON'],
  ['/oauth/token', 'a number for a text', { username: 5 }, 'Wrong email'],
  ['/v1/rgstr', 'no events', {}, 'experiments'],
  ['/community-api-v2/v1/unknown', 'anything', {}, 'no feed'],
  ['/control/one.localhost/rules', 'a misspelled fault', { dealy: 50 }, 'delay'],
])('%s tells what is wrong with %s, and the server goes on', async (path, _, body, message) => {
  const { access_token } = await signIn('maya', one);
  const answer = await post(one + path, body, {
    Authorization: `Bearer ${access_token}`,
    'Content-Type': 'application/json',
  });
  expect(JSON.stringify(await answer.json())).toContain(message);
  if (!path.startsWith('/control/'))
    expect((await steer('requests')).at(-1)).toMatchObject({ path, status: answer.status });
  expect((await read(one)).data.post.id).toBe('p-tied-shoes');
});
