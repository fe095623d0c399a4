import type { Locator } from '@playwright/test';
import { keyboardOf } from './auth/form';
import { expect, test } from './world';

test('a parent signs in, searches and comments by keyboard alone, and hears each step', async ({ page }) => {
  const { press, tabTo, type } = keyboardOf(page);
  /** What a screen reader reads because it has the focus, or because it came into a live region. */
  const reads = (name: string) => expect(page.locator(':focus')).toHaveAccessibleName(name);
  const says = (text: string) => expect(page.locator('[aria-live]').filter({ hasText: text })).toHaveCount(1);

  await page.goto('/');
  await reads('Joriva by Mirravel');
  await press('Login');
  await reads('Welcome back.');
  await tabTo('email', 'textbox');
  await type('maya@example.org', 'Joriva-2026!');
  await reads('Welcome back, Maya');
  await expect(page).toHaveTitle('Welcome back, Maya – Joriva');

  await press('search');
  await reads('What are you looking for?');
  await type('homework');
  await says('results for homework');
  await press('Andrés V.', 'article');
  await reads('Two houses, one backpack, and the folder is always in the wrong one');

  await page.getByRole('button', { name: 'Options' }).first().press('Enter');
  await reads('Raising kids with ADHD');
  await press('Cancel');
  await reads('Options');

  for (let presses = 0; presses < 6; presses++) await page.keyboard.press('Tab'); // over the bookmark and four reactions
  await reads('Comment');
  await page.keyboard.press('Enter');
  await reads('Share your thoughts...');
  await page.keyboard.type('We keep a second set of books. Ask @os');
  await says('Suggestions: Dr. Amara Osei');
  await page.keyboard.type(' ');
  await press('Post');
  await says('Your comment has been posted');
  await reads('Post');
});

test('nothing slides for those who have asked for less motion', async ({ page, world }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await world.enterAs('maya', '/community-app/posts/p-night-shift-mornings');
  /** Presses a button, and sees whether what it opens stands still. */
  const open = async (name: string, opened: Locator) => {
    await page.getByRole('button', { name }).first().click();
    await opened.waitFor();
    const place = await opened.boundingBox();
    await page.waitForTimeout(300);
    expect(await opened.boundingBox()).toEqual(place);
  };
  await open('Options', page.getByRole('button', { name: 'Cancel' }));
  await open('Report', page.getByRole('dialog', { name: 'What happened in this post?' }));
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Options' }).first()).toBeFocused();
});

test('the focus stays near when its button moves or vanishes', async ({ page, world }) => {
  await page.addInitScript(() =>
    localStorage.setItem('notificationPermission', '{"status":"granted","granted":true,"canAskAgain":true}'),
  );
  const enter = (name: string) => page.getByRole('button', { name }).press('Enter');
  await world.enterAs('maya', '/community-app/bh/CALM_DOWN/home');
  await enter('Reminder not set');
  await enter('Set reminder');
  await expect(page.getByRole('button', { name: / at \d/ })).toBeFocused();

  await page.goto('/community-app/groups/g-teens');
  await expect(page.getByRole('heading', { name: 'The in-between years' })).toBeFocused();
  await enter('Join group');
  await expect(page.getByRole('button', { name: /group members/ })).toBeFocused();

  await page.goto('/community-app/profile');
  await enter('Saved');
  await page.getByRole('button', { name: 'Remove from my list' }).first().press('Enter');
  await expect(page.locator('[role=article]:focus')).toBeInViewport();
});

test('magnified four times, the bars leave room to read', async ({ page, world }) => {
  await page.setViewportSize({ width: 320, height: 256 });
  await world.enterAs('maya');
  await expect(page.getByRole('heading', { name: 'Latest from your experts' })).toBeInViewport({ ratio: 1 });
});
