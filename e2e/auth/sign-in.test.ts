/*
 * Drives the sign-in form through its good and bad endings: a refused password, a lost connection,
 * answers that come after the user has gone back, a suspended member, and a session that can't be
 * renewed. Most tests first set a rule that delays, cuts or refuses a server call, then act, then
 * look at the page; some also read which requests the server has recorded. Signing out belongs
 * here too, since nothing that one member did may be sent for the next.
 */
import { checkAccessibility } from '../accessibility';
import { expect, test } from '../world';
import { formOf } from './form';

const REFUSED = 'Your email or password is incorrect. Please try again.';

test('a parent signs in, is still there after a restart, and signs out', async ({ page, world }) => {
  const { button, field, password, signOut } = formOf(page);
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Joriva by Mirravel' })).toBeVisible();
  await checkAccessibility(page);
  await button('Login').click();
  await field('email').fill('maya@example.org');
  await password().fill('wrong');
  await button('Sign in').click();
  await expect(page.getByText(REFUSED)).toHaveCount(2);
  await checkAccessibility(page);

  await password().fill('Joriva-2026!');
  await expect(page.getByText(REFUSED)).toHaveCount(0);
  // Holds the sign-in open for 300 ms, so that the second Enter normally comes while the first
  // request is still running.
  await world.control('rules', { path: '/oauth/token', delay: 300 });
  await password().press('Enter');
  await page.keyboard.press('Enter'); // presses Enter on the page, since on a busy machine the form may be gone
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
  const logins = (await world.control('requests')).filter(({ path }: { path: string }) => path === '/oauth/token');
  expect(logins).toHaveLength(2); // the refused one, and a single one for the two presses
  // Joins all recorded events with the page's address, two places where a password or token could
  // have ended up.
  const told = JSON.stringify(await world.control('events')) + page.url();
  for (const secret of ['Joriva-2026!', 'access_token', 'eyJ']) expect(told).not.toContain(secret);

  // A reload drops what the app holds in memory, so the greeting can only come from a stored
  // session. The reload after signing out shows the reverse.
  await page.reload();
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
  await button('Not Now').click(); // the second run asks about notifications
  await signOut();
  await expect(button('Login')).toBeVisible();
  await page.reload();
  await expect(button('Login')).toBeVisible();
});

test('without a connection it says so, and all that was typed is there for the next attempt', async ({
  page,
  world,
}) => {
  const { button, signIn } = formOf(page);
  await page.goto('/');
  // Without "times" the rule holds until the empty list below removes it. A bare press of the
  // button must then be enough, with nothing filled in again.
  await world.control('rules', { path: '/oauth/token', cut: true });
  await signIn('maya');
  await expect(page.getByText('Couldn’t log in. Please try again.')).toBeVisible();
  await world.control('rules', []);
  await button('Sign in').click();
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
});

test('whoever goes back while a slow sign-in runs is left alone by its answer', async ({ page, world }) => {
  const { button, signIn } = formOf(page);
  await page.goto('/');
  await world.control('rules', { path: '/oauth/token', delay: 1500 });
  // The wait has to start before the sign-in, since waitForResponse doesn't see answers that came
  // before it was called.
  const answer = page.waitForResponse('**/oauth/token');
  await signIn('maya');
  await button('Back').click();
  await button('Sign up').click();
  await answer;
  await page.waitForTimeout(500); // long enough for the app to open, which it must not
  await expect(page.getByRole('heading', { name: 'Join Joriva' })).toBeVisible();
});

test('a sign-in given up that fails later disturbs nobody who has signed in meanwhile', async ({ page, world }) => {
  const { button, signIn } = formOf(page);
  await page.goto('/');
  // The first request uses this rule up. So the second sign-in gets through at once, while the
  // first is held for 4 seconds and then fails with status 500.
  await world.control('rules', { path: '/oauth/token', times: 1, delay: 4000, status: 500 });
  const failure = page.waitForResponse((answer) => answer.status() === 500);
  await signIn('maya');
  await button('Back').click();
  await signIn('maya');
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
  await failure;
  await page.waitForTimeout(500); // long enough for a message, which must not come
  await expect(page.getByText('Couldn’t log in. Please try again.')).toBeHidden();
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
});

test('what a member did last is not sent as the next one on the device', async ({ page, world }) => {
  const { signIn, signOut } = formOf(page);
  // Goes by the end of the operation's name, so that it finds other reaction requests besides
  // CreateReaction.
  const senders = async () =>
    (await world.control('requests'))
      .filter(({ operation }: { operation?: string }) => operation?.endsWith('Reaction'))
      .map(({ member }: { member: string }) => member);

  // Holds the first reaction for 6 seconds, then cuts it. Meanwhile the second press is queued,
  // Maya signs out and Osei signs in. If the queue outlived the sign-out, a second sender would
  // join the list once the first request breaks.
  await world.control('rules', { operation: 'CreateReaction', times: 1, delay: 6000, cut: true });
  await world.enterAs('maya', '/community-app/posts/p-night-shift-mornings');
  const heart = page.getByRole('button', { name: /^Heart/ }).first();
  await heart.click();
  await heart.click(); // waits for the first one
  await signOut();
  await signIn('osei');
  await expect(page.getByText('Welcome back, Amara')).toBeVisible();
  await expect.poll(senders).toEqual(['maya']); // its connection breaks only now
  await page.waitForTimeout(500);
  expect(await senders()).toEqual(['maya']);
});

test('two tabs stay signed in together; whoever is signed out unasked is told', async ({ page, world, context }) => {
  await world.control('tokens', { seconds: 61 }); // the app refreshes tokens in their last minute
  const home = (tab: typeof page) => expect(tab.getByText('Welcome back, Maya')).toBeVisible();
  await world.enterAs('maya');
  await home(page);
  const other = await context.newPage();
  // 61 seconds less 1.1 leaves 59.9, which is within the last minute, so the second tab has to
  // refresh the token as it starts.
  await other.waitForTimeout(1100); // until the token must be refreshed
  await other.goto('/');
  await home(other);

  // The first tab was loaded before the other one refreshed. Opening another screen shows that it
  // can still go on.
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Notifications' }).click();
  await expect(page.getByRole('button', { name: 'settings' })).toBeVisible();
  await other.close();
  // With no app running, nothing can refresh the token while the rule is set and the time passes.
  // The next start then has to try, and gets the 403.
  await page.goto('/favicon.ico'); // a page without the app
  await world.control('rules', { path: '/oauth/token', status: 403 });
  await page.waitForTimeout(1100);
  await page.goto('/');
  await expect(page.getByText('You were signed out to keep your account safe.')).toBeVisible();
});

test('a suspended member is told so, and somebody else can sign in', async ({ page, world }) => {
  const { button, field, signIn } = formOf(page);
  await world.control('members/maya', { banned: true });
  await page.goto('/');
  await signIn('maya');
  await expect(page.getByText(/^Your account has been suspended/)).toBeVisible();
  // Only the address changes: the password that signIn typed is still in the form, and it is the
  // same for all members there.
  await field('email').fill('osei@example.org');
  await button('Sign in').click();
  await expect(page.getByText('Welcome back, Amara')).toBeVisible();
});
