import { scrollTo } from './scroll';
import { expect, test } from './world';

test.beforeEach(({ world }) => world.control('gates', { SimplifiedHome: false }));

test('a question begun in the feed is still there after reading on, and reaches the expert’s group', async ({
  page,
  world,
}) => {
  await world.enterAs('maya');
  const ask = 'Ask Dr. Amara Osei';
  const box = page.getByLabel('Ask your question here. It will be posted in Big feelings with Dr. Osei');
  await page.mouse.move(200, 400);
  await expect(async () => {
    const more = page.getByRole('button', { name: 'Load more posts' });
    if (await more.isVisible()) await more.click();
    await page.mouse.wheel(0, 400);
    await expect(page.getByText(ask, { exact: true })).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await box.fill('What helps at bedtime?');
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, -800);
    await expect(box).toHaveCount(0, { timeout: 100 });
  }).toPass({ intervals: [50] });
  await scrollTo(page, ask);
  await expect(box).toHaveValue('What helps at bedtime?');
  await world.control('rules', { operation: 'CreatePost', delay: 300 });
  await page.getByRole('button', { name: ask }).dblclick();
  await expect(page.getByText('Group info')).toBeVisible();
  await expect(page.getByText('What helps at bedtime?')).toHaveCount(1);
});

test('a parent joins a group by its card, and finds it among their own', async ({ page, world }) => {
  await world.enterAs('maya', '/community-app/community/recommended-for-you');
  await scrollTo(page, 'More groups for you');
  const join = page.getByRole('button', { name: /^Join / }).first();
  const name = (await join.getAttribute('aria-label'))!.replace('Join ', '');
  await join.dblclick(); // the second press must not leave it again
  await expect(page.getByRole('button', { name: `Joined ${name}` }).first()).toBeVisible();
  await page.getByRole('button', { name: 'See all: More groups for you' }).click();
  await expect(page.getByRole('heading', { name: 'All groups' })).toBeVisible();
  await page.getByText('Home', { exact: true }).click();
  await page.getByRole('tab', { name: 'Groups' }).click();
  await expect(page.getByRole('heading', { name: 'Your groups' })).toBeVisible();
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(page.getByRole('button', { name, exact: true })).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
});
