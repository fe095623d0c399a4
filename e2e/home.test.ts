import type { Page } from '@playwright/test';
import { scrollTo } from './scroll';
import { expect, test } from './world';

const FEED = '/community-api-v2/v1/feeds/simplified-feed';
const POSTS = '/community-api-v2/v1/posts/interaction-filter';
const SORRY = 'We’re having trouble loading this right now.';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function pullToRefresh(page: Page) {
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 5 });
  await page.mouse.up();
}

test('a member reads on, opens a post, and returns to the same place', async ({ page, world }) => {
  await world.enterAs('maya');
  await expect(heading(page, 'Latest from your experts')).toBeVisible();
  await scrollTo(page, 'Articles and resources');
  await scrollTo(page, 'More from your community', -100);

  const post = page.getByRole('link', { name: /We were on time/ });
  const placeOf = async () => (await post.boundingBox())!.y;
  const place = await placeOf();
  await post.click();
  await expect(heading(page, 'Latest from your community')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(async () => Math.abs((await placeOf()) - place)).toBeLessThan(5);
});

test('a section grows by what the server still has, until the feed is refreshed', async ({ page, world }) => {
  // One of the five posts in the feed can't be shown.
  await world.control('rules', { path: FEED, set: { 'sections.0.items.1.type': null } });
  await world.enterAs('maya');
  const more = page.getByRole('button', { name: 'More from your experts' });
  /** Presses the button and returns the `skip` and the first post of the new page. */
  const loadMore = async () => {
    await scrollTo(page, 'More from your experts');
    const [answer] = await Promise.all([
      page.waitForResponse((response) => response.url().includes(POSTS)),
      more.click(),
    ]);
    const post = page.getByText((await answer.json()).items[0].title);
    await expect(post).toBeVisible();
    return { skip: new URL(answer.url()).searchParams.get('skip'), post };
  };
  expect(await loadMore()).toMatchObject({ skip: '5' });
  const { skip, post } = await loadMore();
  expect(skip).toBe('8');

  await page.mouse.wheel(0, -5000);
  await Promise.all([page.waitForResponse((response) => response.url().includes(FEED)), pullToRefresh(page)]);
  expect(await loadMore()).toMatchObject({ skip: '5' });
  await expect(post).toBeHidden();
});

test('the feed comes by itself when the connection is back, and stays when it goes', async ({ page, world }) => {
  await world.control('rules', { path: FEED, cut: true });
  await world.enterAs('maya');
  await expect(page.getByText(SORRY)).toBeVisible();
  await page.context().setOffline(true);
  await world.control('rules', []);
  await page.context().setOffline(false);
  await expect(heading(page, 'Latest from your experts')).toBeVisible();

  await world.control('rules', { path: FEED, cut: true });
  await pullToRefresh(page);
  await page.getByRole('button', { name: /trouble loading more content/ }).click();
  await expect(heading(page, 'Latest from your experts')).toBeVisible();
});

test('a refused bookmark goes back and says so', async ({ page, world }) => {
  await world.control('rules', { operation: 'BookmarkArticle', error: 'No', delay: 300 });
  await world.enterAs('anjali');
  await scrollTo(page, 'Articles and resources');
  const bookmark = page.getByRole('button', { name: 'Bookmark this article', exact: true }).first();
  await bookmark.click();
  await expect(page.getByRole('button', { name: 'Un-Bookmark this article' }).first()).toBeVisible();
  await expect(page.getByText(/trouble completing this action/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Un-Bookmark this article' })).toBeHidden();
});

test('an article says that it loads, leads back to its card, and opens again', async ({ page, world }) => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  await world.enterAs('maya');
  await page.route(/\/articles\/small/, async (route) => {
    await answered;
    await route.continue();
  });
  const card = page.getByRole('link', { name: 'Small directions get done' });
  const article = page.frameLocator('iframe').getByRole('heading', { name: 'Small directions get done' });
  await scrollTo(page, 'Articles and resources');
  await card.click();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  answer();
  await expect(article).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden();
  await page.getByRole('button', { name: 'Close' }).click();
  await card.click();
  await expect(article).toBeVisible();
});
