/*
 * Follows a post from its card at home to its page and back, with the connection, the server or
 * the keyboard getting in the way. The first test compares the card before and after a heart and a
 * comment, so its numbers and place are read in a fixed order; the others open a post directly or
 * while offline.
 */
import { expect, test } from './world';

const TITLE = 'Say less than you want to';
const TEXT = 'Ours are: “Nobody is mad at you.”';

test('a parent answers a post: sent once, counted everywhere; what is begun outlives a reload', async ({
  page,
  world,
}) => {
  await world.enterAs('maya');
  const card = page.getByTestId('post-card').filter({ hasText: TITLE });
  // The distance of the card from the top of the window, used to tell whether the list has moved.
  const place = async () => (await card.boundingBox())?.y;
  const top = (await place())!;
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 100);
  await expect.poll(place).toBe(top - 100);
  // Matches 26 and 7 with no digit between them. One heart and one comment later, the same card
  // has to show 27 and 8.
  await expect(card).toContainText(/26\D*7/);
  await card.click();

  await page.getByRole('button', { name: 'Heart, 9' }).click();
  await page.getByRole('button', { name: 'Close' }).click(); // closes the prompt for a rating
  const box = page.getByLabel('Share your thoughts...');
  await box.fill(TEXT);
  // The first attempt fails: the button must become usable again and the text must stay in the
  // box.
  await world.control('rules', { operation: 'CreateComment', times: 1, status: 503 });
  const post = page.getByRole('button', { name: 'Post', exact: true });
  await post.click();
  await expect(post).toBeEnabled();
  await expect(box).toHaveValue(TEXT);

  // The delay keeps the request open while the second press of the double click falls. That it
  // adds no comment shows at the end, where the text is counted once.
  await world.control('rules', { operation: 'CreateComment', delay: 300 });
  await post.dblclick();
  await expect(box).toHaveValue('');
  await expect(page.getByText(TEXT)).toBeInViewport();

  await box.fill('One more');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(card).toContainText(/27\D*8/);
  // The list must come back where it was left, 100 pixels down.
  expect(await place()).toBe(top - 100);

  await card.click();
  await page.reload();
  await expect(box).toHaveValue('One more');
  await expect(page.getByText(TEXT)).toHaveCount(1);
});

test('while the keyboard is open, the box and the last comment stay in sight', async ({ page, world }) => {
  await world.enterAs('maya', '/community-app/posts/p-tied-shoes');
  const last = page.getByText('I learned at 11.');
  await last.scrollIntoViewIfNeeded();
  const box = page.getByLabel('Share your thoughts...');
  await box.click();
  // Makes the window lower, as an opened keyboard does.
  await page.setViewportSize({ width: 390, height: 400 });
  await expect(last).toBeInViewport();
  // Four lines make the box grow, which must not push the last comment out of sight.
  await box.fill('one\ntwo\nthree\nfour');
  await expect(last).toBeInViewport();
  await expect(box).toBeInViewport({ ratio: 1 });
});

test('the keyboard alone opens an address that a post names', async ({ page, world, baseURL }) => {
  const address = `${baseURL}/favicon.ico`;
  await world.control('rules', { operation: 'Posts', set: { 'data.post.rich_body.0.content': `See ${address}.` } });
  await world.enterAs('maya', '/community-app/posts/p-tied-shoes');
  await page.getByRole('link', { name: address }).press('Enter');
  await expect(page.getByRole('button', { name: 'Reload' })).toBeVisible();
});

test('opened while the connection is gone, a post comes when it is back', async ({ page, world }) => {
  await world.enterAs('maya');
  // The card has to be loaded before the connection goes, since there would be nothing to press
  // otherwise.
  await expect(page.getByRole('link', { name: TITLE })).toBeVisible();
  await page.context().setOffline(true);
  await page.getByRole('link', { name: TITLE }).click();
  await expect(page.getByLabel('Loading')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByLabel('Share your thoughts...')).toBeVisible();
});
