/*
 * Two end-to-end tests of a member's notifications, run as maya against a simulated server that
 * can refuse chosen operations and report the requests it got. The first scrolls the list to its
 * end, opens a post from the oldest row and returns; the second switches a preference while saving
 * fails, and again when it works.
 */
import { expect, test } from './world';

const LIST = '/community-app/profile/notifications';

test('all notifications load in three requests, and each leads to its subject and back', async ({ page, world }) => {
  // If a post can't be loaded, its row shows what is known, and the list stays.
  await world.control('rules', { operation: 'Posts', times: 1, status: 500 });
  await world.enterAs('maya', LIST);
  const requests = async () =>
    (await world.control('requests')).filter((request: any) => request.operation === 'UserNotifications').length;

  await page.mouse.move(200, 400);
  // The block is repeated until it holds, so the wheel turns once more while the count is below 3;
  // a fourth request would make it fail for good.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await requests()).toBe(3);
  }).toPass();
  await page.mouse.wheel(0, 2000);
  const oldest = page.getByRole('button', { name: /^Kirsten .* commented on your post in/ }).last();
  await oldest.hover(); // waits until the list is at rest
  await oldest.evaluate((row: HTMLElement) => {
    row.scrollIntoView({ block: 'end' });
    requestAnimationFrame(() => row.click()); // the list still has to report where it stopped
  });
  await expect(page.getByText('I grow plants for a living')).toBeVisible();
  await page.waitForTimeout(200); // until it has
  await page.goBack();
  await expect(oldest).toBeVisible();
  // Still 3: coming back must not load the list again.
  expect(await requests()).toBe(3);
});

test('a choice of notifications is kept, and goes back when it can’t be saved', async ({ page, world }) => {
  await world.enterAs('maya', LIST);
  await page.getByRole('button', { name: 'settings' }).click();
  const groups = page.getByRole('switch', { name: 'Groups' });
  await expect(groups).toBeChecked();

  await world.control('rules', { operation: 'UpdateUser', times: 1, error: 'Try later' });
  await groups.click();
  await expect(page.getByText(/trouble saving/)).toBeVisible();
  await expect(groups).toBeChecked();

  // The rule was for one request and is used up, so this click reaches the member's record.
  await groups.click();
  await expect
    .poll(async () => (await world.control('members/maya', {})).notification_preferences.show_group_activity)
    .toBe(false);
  await expect(groups).not.toBeChecked();
});
