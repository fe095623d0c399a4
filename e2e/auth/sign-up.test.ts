/*
 * Signs up a newcomer past three obstacles: an address that is taken, a sign-in that fails once
 * the account exists, and a server that can't say who the current user is. The requests recorded
 * at the end show which steps were repeated.
 */
import { checkAccessibility } from '../accessibility';
import { expect, test } from '../world';
import { formOf, keyboardOf } from './form';

const TAKEN = 'that email address is already in use';

test('a newcomer signs up, though the server fails halfway', async ({ page, world }) => {
  const { button, field, password } = formOf(page);
  const { tabTo, press, type } = keyboardOf(page);
  await page.goto('/');
  await press('Sign up');
  await press('Sign in with Email');
  await tabTo('email', 'textbox');
  // Without a capital letter the password keeps Next disabled; the same one with a capital J is
  // accepted below.
  await type('maya@example.org', 'Robin', 'Sample', 'joriva-2026');
  await expect(button('Next')).toBeDisabled();
  await checkAccessibility(page);

  await password().fill('Joriva-2026');
  await press('Next');
  await expect(page.getByText(TAKEN)).toBeVisible();
  await field('email').fill('robin@example.org');
  await expect(page.getByText(TAKEN)).toBeHidden();

  // The account is made before this failure. The next press must repeat the sign-in alone, as a
  // second signup would find the address taken.
  await world.control('rules', { path: '/oauth/token', status: 500, times: 1 });
  await button('Next').click();
  await expect(page.getByText('Couldn’t sign up, please try again.')).toBeVisible();
  await world.control('rules', { operation: 'CurrentUser', error: 'Out of order', times: 2 });
  await button('Next').click();
  await expect(page.getByText(/^Welcome.*Robin/)).toBeVisible();

  const posts = (await world.control('requests')).filter(({ path }: any) => /^.(oauth|dbconnections)/.test(path));
  expect(posts.map(({ path, status }: any) => `${path} ${status}`)).toEqual([
    '/dbconnections/signup 400',
    '/dbconnections/signup 200',
    '/oauth/token 500',
    '/oauth/token 200',
  ]);
});
