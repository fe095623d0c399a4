import { expect, test } from './world';

const POST = 'posts/p-tied-shoes';

test('a link opens its post in a closed app, a pressed push in a running one, and back leads to the feed', async ({
  page,
  world,
}) => {
  const post = page.getByRole('heading', { name: 'Nine years old. Tied her own shoes. In the rain.' });
  const feed = page.getByText('Welcome back, Maya');
  await world.enterAs('maya', `/community-app/${POST}`);
  await expect(post).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(feed).toBeVisible();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.evaluate((link) => window.pushMessage('pressed', { data: { link } }), POST);
  await expect(post).toBeVisible();
  await page.goBack();
  await expect(feed).toBeVisible();
});

declare global {
  interface Window {
    pushMessage: (way: 'pressed', message: { data: { link: string } }) => void;
  }
}
