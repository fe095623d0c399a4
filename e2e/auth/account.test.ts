/*
 * Takes one member through changing the e-mail address and then the password, puts failures in the
 * way of both, and signs in again with the new values. A reminder planted in local storage runs
 * along: it is counted before signing out, after it, and after signing in again.
 */
import { checkAccessibility } from '../accessibility';
import { expect, test } from '../world';
import { formOf, keyboardOf } from './form';

const TROUBLE = /^We’re having trouble completing this action/;

test('a member changes e-mail address and password, and signs in with them', async ({ page, world }) => {
  const { button, field, password, signOut } = formOf(page);
  const { tabTo, press, type } = keyboardOf(page);
  // Init scripts run before the page's own scripts, so the app finds this reminder stored when it
  // starts.
  await page.addInitScript(() => {
    const trigger = { type: 'weekly', weekday: 2, hour: 9, minute: 0 };
    localStorage.setItem('notifications', JSON.stringify([{ identifier: 'CALM_DOWN_0', content: {}, trigger }]));
  });
  await world.enterAs('maya');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press('Settings');
  await press('Manage account');
  await press('Change email');
  await tabTo('email', 'textbox');
  await type('osei@example.org');
  await expect(page.getByText('that email address is already in use')).toBeVisible();
  await checkAccessibility(page);
  await field('email').fill('maya@elsewhere.org');
  await expect(page.getByText('that email address is already in use')).toBeHidden();

  // This answer arrives intact but says false, and only once: the first Save brings the message,
  // the second goes through.
  await world.control('rules', { operation: 'ChangeEmail', answer: { data: { changeEmail: false } }, times: 1 });
  await press('Save');
  await page.getByText(TROUBLE).click(); // the next message waits until this one is gone
  await press('Save');
  await expect(page.getByText('Email changed successfully')).toBeVisible();
  await press('OK');

  await press('Change password');
  await password('Old Password').focus();
  // The leading space belongs to the new password. The sign-in at the end types it again, so a
  // form that trimmed it here alone would fail there.
  await type('wrong', ' New-pass-1', ' New-pass-1');
  await expect(page.getByText('Password was not changed')).toBeVisible();
  const sent = (await world.control('requests')).filter(({ operation }: any) => operation === 'ChangePassword');
  expect(sent).toHaveLength(1); // the identity provider locks accounts after some wrong passwords
  await checkAccessibility(page);
  // Only the old password is filled in again, so both copies of the new one must have outlived the
  // refusal.
  await password('Old Password').fill('Joriva-2026!');
  // The password is changed, but the answer is lost.
  await world.control('rules', { operation: 'ChangePassword', cut: true, times: 1 });
  await press('Save');
  await page.getByText(TROUBLE).click();
  // The old password in the form is out of date by now, yet this repeat has to end in success.
  await press('Save');
  await page.getByText('Password changed successfully').hover(); // waits until it has slid in over the tab bar
  await expect(button('Change password')).toBeVisible();

  const reminders = () => page.evaluate(() => (window as any).notifications.scheduled().length);
  expect(await reminders()).toBe(1);
  await signOut();
  await expect.poll(reminders).toBe(0);
  await button('Login').click();
  await field('email').fill('maya@elsewhere.org');
  await password().fill(' New-pass-1');
  await button('Sign in').click();
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
  await expect.poll(reminders).toBe(1);
});
