import { scrollTo } from './scroll';
import { expect, test } from './world';

const FEED = '/community-api-v2/v1/feeds/community-home';
const TRENDING = '/community-api-v2/v1/top-conversations';

test.beforeEach(async ({ world }) => {
  await world.control('gates', { SimplifiedHome: false });
  await world.control('grow', { posts: 60 });
});

test('the feed is read on from where it ended, also after a failure', async ({ page, world }) => {
  await world.enterAs('maya');
  await expect(page.getByRole('heading', { name: 'Selected for you' })).toBeVisible();
  const loadMore = async () => {
    await scrollTo(page, 'Load more posts');
    const asked = page.waitForRequest((request) => request.url().includes(FEED));
    await page.getByRole('button', { name: 'Load more posts' }).click();
    return new URL((await asked).url()).searchParams.get('skip');
  };
  await world.control('rules', { path: FEED, times: 1, cut: true });
  expect(await loadMore()).toBe('15');
  await page.getByRole('button', { name: /trouble loading more content/ }).click();
  expect(await loadMore()).toBe('15');
  await expect(page.getByRole('button', { name: 'Load more posts' })).not.toBeInViewport();
  expect(await loadMore()).toBe('30');
});

test('a trending conversation opens, and leads back to its place among the others', async ({ page, world }) => {
  await world.enterAs('maya');
  await page.getByRole('tab', { name: 'Trending' }).click();
  await expect(page.getByRole('heading', { name: 'Trending conversations' })).toBeVisible();
  await page.mouse.move(200, 400);
  await Promise.all([
    page.waitForRequest((request) => request.url().includes(`${TRENDING}?skip=10`)),
    page.mouse.wheel(0, 600),
  ]);
  const title = 'A timer that is not my phone?';
  const card = page.getByRole('link', { name: title });
  await card.scrollIntoViewIfNeeded();
  await page.waitForTimeout(300); // until the bar has stopped moving
  const place = async () => (await card.boundingBox())!.y;
  const before = await place();
  await card.click();
  await expect(page.getByLabel('Share your thoughts...')).toBeVisible();
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(place).toBe(before);

  await page.getByRole('tab', { name: 'For you' }).click();
  await expect(page.getByRole('heading', { name: 'Selected for you' })).toBeVisible();
});
