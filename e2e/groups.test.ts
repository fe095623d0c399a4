import { choose } from './sheet';
import { expect, test } from './world';

const CODE = 'porchlight';

test('a parent enters a private group by its code, reads, and leaves; what is private goes with it', async ({
  page,
  world,
}) => {
  await world.enterAs('maya', '/community-app/groups/g-kin');
  const join = page.getByRole('button', { name: 'Join group' });
  const post = page.getByText('He asked if he can have two birthdays');
  await expect(page.getByText('This group is private')).toBeVisible();
  await expect(post).toHaveCount(0);

  const box = page.getByLabel('Access code');
  const submit = page.getByRole('button', { name: 'Submit' });
  await join.click();
  await box.fill('guess');
  await submit.click();
  await page.getByRole('dialog', { name: 'Sorry — something went wrong!' }).getByText('OK').click();

  await join.click();
  await box.fill(CODE);
  await world.control('rules', { operation: 'GroupSubscribe', times: 1, status: 503 });
  await submit.click();
  await expect(page.getByText(/^We couldn’t reach the group/)).toBeVisible();
  await expect(box).toHaveValue(CODE);
  await world.control('rules', { operation: 'GroupSubscribe', delay: 300 });
  await submit.dblclick();
  await expect(page.getByText('Group joined')).toBeVisible();
  await expect(post).toBeVisible();
  await expect(page.getByText('Featured')).toBeVisible();
  expect(JSON.stringify(await world.control('events'))).not.toContain(CODE);

  await page.getByText('Group info').click();
  await expect(page.getByText('Group rules')).toBeVisible();
  await page.getByRole('button', { name: 'Options' }).click();
  await choose(page, 'Leave group');
  await expect(join).toBeVisible();
  await expect(page.getByText('This group is private')).toBeVisible();
  await expect(post).toHaveCount(0);
});

test('in a large community who joins a group reads on and on', async ({ page, world }) => {
  await world.control('grow', { posts: 10_000 });
  await world.enterAs('maya', '/community-app/groups/g-teens');
  await page.getByRole('button', { name: 'Join group' }).click();
  await expect(page.getByText('Group info')).toBeVisible();
  await expect(page.locator('[aria-live]').getByText('You have joined this group!')).toHaveCount(1);
  const seen = new Set<string>();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 800);
    for (const card of await page.getByTestId('post-card').all())
      seen.add((await card.textContent({ timeout: 200 })) ?? '');
    expect(seen.size).toBeGreaterThan(20);
  }).toPass({ intervals: [50] });
});

test('who has written a post in a group is in that group again, which one step back leaves', async ({
  page,
  world,
}) => {
  await world.control('rules', { operation: 'GroupPinnedItems', delay: 2000 });
  await world.enterAs('maya', '/community-app/groups/g-adhd');
  await expect(page.getByRole('article').first()).toBeAttached();
  expect(await page.getByText('Featured').count()).toBe(1); // later it would push the posts down
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await page.getByLabel('Title or question').fill('Ready at eight');
  await page.getByLabel('Tell us more').fill('We were.');
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await page.getByRole('button', { name: 'Close' }).click(); // the question whether the member likes the app
  await expect(page.getByText('Ready at eight')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
});
