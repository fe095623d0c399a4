/*
 * Asks for a new password by keyboard, lets the first request fail, and checks that the typed
 * address survives and that the server records one reset for it. Then it goes on through the
 * sign-up page to the terms.
 */
import { checkAccessibility } from '../accessibility';
import { expect, test } from '../world';
import { formOf, keyboardOf } from './form';

test('a forgotten password, refused at first; then over to signing up and its legal pages', async ({ page, world }) => {
  const { button, field } = formOf(page);
  const { tabTo, press, type } = keyboardOf(page);
  await page.goto('/');
  await press('Login');
  await press('Forgot password?');
  await expect(button('Submit')).toBeDisabled();
  await tabTo('email', 'textbox');
  await type('maya@example');
  await expect(page.getByText('Please enter a valid email address')).toBeVisible();

  await world.control('rules', { path: '/dbconnections/change_password', status: 500, times: 1 });
  await type('.org');
  await expect(page.getByText('Couldn’t send the email. Please try again.')).toBeVisible();
  await expect(field('email')).toHaveValue('maya@example.org');
  await press('Submit');
  await expect(page.getByText(/^Check your inbox/)).toBeVisible();
  await checkAccessibility(page);
  // A list of exactly one address also shows that the refused attempt sent nothing.
  const sent = (await world.control('events')).filter(({ service }: any) => service === 'password-reset');
  expect(sent.map(({ data }: any) => data.email)).toEqual(['maya@example.org']);

  await press('Login');
  await expect(page.getByRole('heading', { name: 'Welcome back.' })).toBeVisible();
  await press('Sign up now.');
  await press('Terms of Service', 'link');
  await expect(page.locator('iframe[src*="/terms-of-use"]')).toBeVisible();
});
