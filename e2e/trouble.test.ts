import { expect, test } from './world';

const SORRY = 'We’re sorry, something went wrong. Please try again later.';
const FEED = '/community-api-v2/v1/feeds/simplified-feed';

test('the feed fails; when the server has recovered, Reload shows it', async ({ page, world }) => {
  const countRequests = async () =>
    (await world.control('requests')).filter(({ path }: { path: string }) => path === FEED).length;

  await world.control('rules', { path: FEED, status: 500 });
  await world.enterAs('maya');
  await expect(page.getByRole('heading', { name: SORRY })).toBeVisible();
  const failed = await countRequests();

  // A record in the place of a title, and a text in that of a list: only these are missing.
  const set = { 'sections.0.items.0.title': { a: 1 }, 'sections.1.items': 'none' };
  await world.control('rules', { path: FEED, set });
  await page.getByRole('button', { name: 'Reload' }).click();
  await expect(page.getByRole('link', { name: 'Heavy work before homework' })).toBeVisible();
  await expect(page.getByRole('heading', { name: SORRY })).toBeHidden();
  await expect.poll(countRequests).toBe(failed + 1);
});

test('a server that never answers keeps nobody waiting', async ({ page, world }) => {
  await page.clock.install();
  await world.control('rules', { operation: 'CurrentUser', delay: 600_000 });
  await world.enterAs('maya');
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  await page.clock.runFor(40_000);
  await expect(page.getByText('Timeout getting user info')).toBeVisible();

  await world.control('rules', []);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.clock.resume();
  await expect(page.getByText('Timeout getting user info')).toBeHidden();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});
