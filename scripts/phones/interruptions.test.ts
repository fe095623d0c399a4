// What happens to the app from outside: a restart, an hour in the background, the back button, a tunnel, pushes.
import { walk } from './native';
import { expect, test } from './world';

const THREAD = '/community-app/posts/p-three-math-problems';
const LAST_COMMENT = /^I’m 58 and I still sharpen/;
const comment = 'Share your thoughts...';

/** A push of the messaging platform. */
const pushTo = (path: string) => ({
  title: 'Kirsten commented',
  body: 'on your post',
  itbl: JSON.stringify({ defaultAction: { type: 'openUrl', data: `http://localhost${path}` } }),
});

test('a pressed push starts the app with its post, where an unsent comment still stands', async ({ phone, world }) => {
  await world.enterAs('maya', THREAD);
  await phone.fill(comment, 'Half a thought');
  phone.native.emit('appStateDidChange', { app_state: 'background' });
  await expect.poll(() => JSON.stringify([...phone.memory.stored])).toContain('Half a thought');
  phone.pressNotification(pushTo(THREAD), true);
  phone.restart();
  await phone.see(LAST_COMMENT);
  expect(phone.textIn(comment)).toBe('Half a thought');
});

test('after hours in the background the login is renewed, once; if it is refused, a link stops at the welcome page', async ({
  phone,
  world,
}) => {
  await world.control('tokens', { seconds: 600 });
  await world.enterAs('maya', THREAD);
  await phone.see(LAST_COMMENT);
  await world.control('tokens', { seconds: 7200 });
  await phone.putAside(60);
  await phone.fill(comment, 'I am back.');
  await phone.press('Post');
  await phone.see('I am back.');
  const logins = (await world.control('requests')).filter(({ path }: any) => path === '/oauth/token');
  expect(logins).toHaveLength(2);

  await world.control('rules', { path: '/oauth/token', status: 403 });
  await phone.putAside(600);
  phone.follow(THREAD);
  await phone.see(/^You were signed out/);
  await phone.press('Login');
  await phone.see('Sign in');
});

test('in a tunnel nothing written is lost, and lists come by themselves afterwards', async ({ phone, world }) => {
  await world.enterAs('maya', THREAD);
  await phone.see(LAST_COMMENT);
  phone.native.setOffline(true);
  await phone.fill(comment, 'From the tunnel.');
  await phone.press('Post');
  await phone.see(/^Your device is offline/);
  expect(phone.textIn(comment)).toBe('From the tunnel.');
  phone.follow('/community-app/groups/g-adhd');
  await phone.see('Try again');
  phone.native.setOffline(false);
  await phone.see('Group info');
});

test('Android’s back button closes what lies on top, leads home from a tab, and only then leaves the app', async ({
  phone,
  world,
}) => {
  test.skip(phone.linked.platform === 'ios');
  await world.enterAs('maya', THREAD);
  await phone.see(LAST_COMMENT);
  await phone.press('Options');
  await phone.see('Report');
  await phone.goBack();
  expect(phone.texts()).not.toContain('Report');
  await phone.goBack();
  await phone.see('Welcome back, Maya');
  phone.follow('/community-app/bh/MANAGING_OUTBURSTS/home');
  await phone.press(/remind/i);
  await phone.press(/^\d+:\d\d/); // its wheel lies above the page
  await phone.goBack();
  await phone.see('Set reminder');
  await phone.goBack();
  await phone.see('Reminder not set!');
  await phone.press(/^Outburst log/);
  await phone.press('Today');
  await phone.see('Confirm');
  phone.follow(THREAD); // which takes the date's dialog along
  await phone.see(LAST_COMMENT);
  expect(phone.texts()).not.toContain('Confirm');
  await phone.goBack();
  await phone.press('Resources');
  expect(await phone.goBack()).toBe(false);
  await phone.see('Welcome back, Maya');
  expect(await phone.goBack()).toBe(true);
});

test('the session ends over a lesson with a web page above it: an iPhone closes one after the other', async ({
  phone,
  world,
}) => {
  test.skip(phone.linked.platform === 'android');
  await world.enterAs('maya', '/community-app/bh/CALM_DOWN/home');
  await phone.press(/^Reaction log/);
  await phone.press('Next');
  await phone.press('4');
  await phone.press('Next');
  await phone.press('Hone in on your body');
  await phone.press(/^Use this infographic/);
  const countModals = () =>
    walk(phone.native.nodes()).filter(({ view, props }) => view === 'RCTModalHostView' && props.visible).length;
  await expect.poll(countModals).toBe(2);
  await world.control('rules', { operation: 'CurrentUser', error: 'Unauthorized' });
  phone.native.setOffline(true);
  setTimeout(() => phone.native.setOffline(false), 200); // the app then asks for the member again
  await expect.poll(countModals, { intervals: [20] }).toBe(1);
  await phone.see(/^You were signed out/);
  expect(countModals()).toBe(0);
});

test('an iPhone that gets the app anew doesn’t know the member any more', async ({ phone, world }) => {
  test.skip(phone.linked.platform === 'android'); // which forgets all with the app
  await world.enterAs('maya');
  phone.memory.stored.clear();
  phone.restart();
  await phone.see('Login');
});

test('a push starts the app on an iPhone that has restarted and is still locked: the member stays signed in, and their draft waits', async ({
  phone,
  world,
}) => {
  test.skip(phone.linked.platform === 'android'); // which starts no app before it is unlocked
  await world.enterAs('maya', THREAD);
  await phone.fill(comment, 'Half a thought');
  phone.native.emit('appStateDidChange', { app_state: 'background' });
  await expect.poll(() => JSON.stringify([...phone.memory.stored])).toContain('Half a thought');
  phone.memory.isLocked = true;
  phone.restart();
  await phone.unlock();
  await phone.see('Welcome back, Maya');
  phone.follow(THREAD);
  await phone.see(LAST_COMMENT);
  expect(phone.textIn(comment)).toBe('Half a thought');
});

test.describe('with cloud messaging', () => {
  test.use({ settings: { firebase: true } });

  test('the organisation’s push opens its post', async ({ phone, world }) => {
    await world.enterAs('maya', '/community-app/profile/main');
    phone.native.emit('rnfb_messaging_notification_opened', { messageId: '1', data: { link: THREAD } });
    await phone.see(LAST_COMMENT);
  });

  test('a push reaches a closed Android app, and opens its post', async ({ phone, world }) => {
    test.skip(phone.linked.platform === 'ios'); // which draws all pushes itself
    await world.enterAs('maya');
    phone.restart(null);
    phone.native.runTask('ReactNativeFirebaseMessagingHeadlessTask', { messageId: '1', data: pushTo(THREAD) });
    await expect.poll(() => phone.reminders.map(({ content }) => content.title)).toEqual(['Kirsten commented']);
    phone.pressNotification(phone.reminders[0].content.data, true);
    phone.native.show();
    await phone.see(LAST_COMMENT);
  });

  test('a phone gets no more pushes of who has signed out in a tunnel, but those of the next member', async ({
    phone,
    world,
  }) => {
    for (const id of ['maya', 'osei']) {
      const { notification_preferences: choices } = await world.control(`members/${id}`, {});
      await world.control(`members/${id}`, { notification_preferences: { ...choices, push: true } });
    }
    const calls = async () =>
      (await world.control('events')).flatMap(({ service, data }: any) =>
        service === 'messaging' && /Device/.test(data.call) ? `${data.call} ${data.userId}` : [],
      );
    await world.enterAs('maya', '/community-app/profile/main');
    await expect.poll(calls).toEqual(['users/registerDeviceToken auth0_maya']);
    await phone.press('Settings');
    phone.native.setOffline(true);
    await phone.press('Log out');
    await phone.see('Login');
    await expect.poll(() => phone.secrets).toEqual([]);
    phone.memory.isOffline = false;
    phone.restart();
    await phone.press('Login');
    await phone.fill('email', 'osei@example.org');
    await phone.fill('password', 'Joriva-2026!');
    await phone.press('Sign in');
    await expect
      .poll(calls, { timeout: 15_000 })
      .toEqual([
        'users/registerDeviceToken auth0_maya',
        'users/disableDevice auth0_maya',
        'users/registerDeviceToken auth0_osei',
      ]);
  });
});
