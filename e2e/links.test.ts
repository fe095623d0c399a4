import { formOf } from './auth/form';
import { choose } from './sheet';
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

test('signed out, a link waits for the sign-in; the app’s own question waits until the member is home', async ({
  page,
}) => {
  const { button, field, signIn } = formOf(page);
  const form = page.getByRole('heading', { name: 'Public information' });
  const address = '/community-app/profile/public-information';
  await page.goto(address);
  await signIn('maya');
  await expect(form).toBeVisible();

  await page.goto(address); // the second visit asks about notifications
  await expect(form).toBeVisible();
  await field('Last name').fill('Cruz');
  await page.evaluate((link) => window.pushMessage('pressed', { data: { link } }), POST);
  await choose(page, 'Keep editing');
  await expect(field('Last name')).toHaveValue('Cruz');
  await button('close').click();
  await choose(page, 'Discard changes');
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('heading', { name: 'Stay up to date' })).toBeVisible();
  await page.getByText('Not Now').click();

  await page.evaluate((link) => window.pushMessage('pressed', { data: { link } }), 'nowhere/at-all');
  await expect(page.getByText('This link doesn’t lead anywhere in the app.')).toBeVisible();
});

test('a push that meets the end of a session opens after the next sign-in', async ({ page, world }) => {
  const { signIn } = formOf(page);
  await world.control('tokens', { seconds: 61 }); // the app refreshes tokens in their last minute
  await world.enterAs('maya');
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
  await page.waitForTimeout(1100);
  await world.control('rules', { path: '/oauth/token', status: 403 });
  await page.evaluate((link) => window.pushMessage('pressed', { data: { link } }), POST);
  await expect(page.getByText('You were signed out to keep your account safe.')).toBeVisible();
  await world.control('rules', []);
  await signIn('maya');
  await expect(page.getByLabel('Share your thoughts...')).toBeVisible();
});

test('a link opened at the moment of the sign-in opens, though its page takes a while', async ({ page }) => {
  const { signIn } = formOf(page);
  await page.goto('/');
  await page.route(`**/${POST}`, (route) => setTimeout(() => route.continue(), 1500));
  await signIn('maya');
  await page.evaluate((address) => location.assign(address), `/community-app/${POST}`);
  await expect(page.getByLabel('Share your thoughts...')).toBeVisible();
});

declare global {
  interface Window {
    pushMessage: (way: 'pressed', message: { data: { link: string } }) => void;
  }
}
