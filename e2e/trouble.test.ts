/*
 * Lets services fail, send values of the wrong kind or never answer, and checks that the rest of
 * the app can still be used. Rules set before the member enters cause the trouble, and clearing
 * them ends it, after which the app's own buttons have to bring the content back.
 */
import { expect, test } from './world';

test('a service that is down covers no tab; a page that it takes up can be left, and reloaded', async ({
  page,
  world,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const sorry = page.getByRole('heading', { name: 'We’re sorry, something went wrong. Please try again later.' });
  await page.addInitScript(() => localStorage.setItem('disable_popups', 'yes'));
  const paths = ['/community-api-v2/', '/behavioral-health/'].map((path) => ({ path, status: 500 }));
  const operations = ['ResourceCenterLTDs', 'UserNotifications'].map((operation) => ({ operation, status: 500 }));
  // One list holds both kinds of rules: by path for two services, by operation for single queries.
  await world.control('rules', [...paths, ...operations]);
  await world.enterAs('maya');
  for (const tab of ['Home', 'Exercises', 'Resources']) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(button('Try again')).toBeVisible();
  }
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Notifications').click();
  await expect(button('Try again')).toBeVisible();
  // The message for a whole page must not appear where a tab offers its own "Try again". That
  // button is awaited first, since a hidden check passes at once on a page that is still empty.
  await expect(sorry).toBeHidden();

  const exercise = page.getByText('members are logging reactions');
  // Opened by its address, the app starts on this page, and Back still has to find a tab to lead
  // to.
  await page.goto('/community-app/bh/CALM_DOWN/home');
  await expect(sorry).toBeVisible();
  await button('Back').click();
  await expect(page.getByRole('tab', { name: 'Exercises', selected: true })).toBeVisible();

  await page.reload();
  await expect(sorry).toBeVisible();
  await world.control('rules', []);
  await button('Reload').click();
  await expect(exercise).toBeVisible();
  await expect(sorry).toBeHidden();
});

test('a record in the place of a title, and a text in that of a list: only these are missing', async ({
  page,
  world,
}) => {
  // The keys are paths into the answer, with positions counted from 0: the title of the first
  // section's first item, and the whole list of the second section.
  const set = { 'sections.0.items.0.title': { a: 1 }, 'sections.1.items': 'none' };
  await world.control('rules', { path: '/community-api-v2/', set });
  await world.enterAs('maya');
  await expect(page.getByRole('link', { name: 'Heavy work before homework' })).toBeVisible();
});

test('a server that never answers keeps nobody waiting', async ({ page, world }) => {
  // The clock has to be replaced before the app loads, so that the app's timers run on it.
  await page.clock.install();
  await world.control('rules', { operation: 'CurrentUser', delay: 600_000 });
  await world.enterAs('maya');
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  // Moves the page's clock by 40 seconds without waiting for them. The answer is held back for
  // 600, so the app's own time limit has to end the wait.
  await page.clock.runFor(40_000);
  await expect(page.getByText('Timeout getting user info')).toBeVisible();

  await world.control('rules', []);
  await page.getByRole('button', { name: 'Try again' }).click();
  // Lets time flow by itself again, for the timers that the new attempt needs.
  await page.clock.resume();
  await expect(page.getByText('Timeout getting user info')).toBeHidden();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});
