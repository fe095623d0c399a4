/*
 * Follows members through the Exercises tab: the introduction and disclaimer on a first visit, a
 * link that leads straight into an exercise, the saved tips, and the pop-up that points to the
 * exercises. Much of it checks what must not happen, such as a disclaimer that comes twice, a
 * press that lands on what has just moved into place, or a list that jumps. Logs and tips are
 * partly made on the server directly, so the app has to pick them up when the user returns to a
 * screen.
 */
import type { Page } from '@playwright/test';
import { checkAccessibility } from './accessibility';
import { scrollTo } from './scroll';
import { expect, test } from './world';

const tab = (page: Page) => page.getByRole('tab', { name: 'Exercises' });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Turns a page of the introduction. */
const turn = (page: Page) => page.getByRole('button', { name: /^Page \d of 3/ }).press('Enter');

test('a newcomer is shown around, begins, and finds what they did', async ({ page, world }) => {
  await world.enterAs('maya');
  await tab(page).click();
  // A click on the text turns this page; the next turn uses the page button and the Enter key.
  await page.getByText('In just a few minutes you can:').click();
  // A title that is scrolled out of sight still counts as visible, so the check asks for the whole
  // of it within the viewport.
  await expect(title(page, 'Build skills')).toBeInViewport({ ratio: 1 });
  await turn(page);
  await expect(title(page, 'Find patterns')).toBeInViewport({ ratio: 1 });
  await checkAccessibility(page, 'the introduction');
  await button(page, 'Explore all exercises').click();
  await expect(title(page, 'Disclaimer:')).toBeVisible();
  await checkAccessibility(page, 'the disclaimer');
  await button(page, 'Got it').click();
  await expect(title(page, 'Welcome!')).toBeVisible();
  await checkAccessibility(page, 'the first screen of the exercises');

  await page.getByRole('link', { name: /How to stay calm/ }).click();
  await expect(page.getByText('members are logging reactions')).toBeVisible();
  await world.control('logs/maya', { CALM_DOWN: 1 }); // a log that the server saved, but whose answer was lost
  await button(page, 'Back').click();
  await expect(title(page, 'Welcome back, Maya')).toBeVisible();
  await expect(page.getByText(/^Last use:/)).toHaveCount(1);
  await expect(title(page, 'More to explore')).toBeVisible();
  await expect(title(page, 'Disclaimer:')).toBeHidden();

  await button(page, 'Notify me!').dblclick(); // the second press must not open the group that has taken its place
  await expect(title(page, 'Coming soon')).toBeHidden();
  await page.getByRole('link', { name: /How to stay calm/ }).click();
  await expect(page.getByText('members are logging reactions')).toBeVisible();

  await button(page, 'Back').click();
  await page.getByRole('link', { name: 'Join the discussion' }).press('Enter');
  await expect(button(page, 'Group info')).toBeVisible();
});

// Back leads from the exercise to the introduction, though the user never came through it. Closing
// it early still leaves the disclaimer to accept.
test('a link into an exercise opens nothing above it; the introduction waits below', async ({ page, world }) => {
  await world.enterAs('maya', '/community-app/bh/CALM_DOWN/home');
  await expect(page.getByText('members are logging reactions')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('In just a few minutes you can:')).toBeVisible();
  await turn(page);
  await expect(title(page, 'Build skills')).toBeInViewport({ ratio: 1 });
  await turn(page);
  await button(page, 'Close').click();
  await tab(page).click();
  await button(page, 'Got it').click();
  await expect(title(page, 'Welcome!')).toBeVisible();
});

/**
 * Stands in the order of the server's ids, which begin at 1: tips[0] has id 1 and tips[6] has id
 * 7.
 */
const tips = [
  'Put your attention to work',
  'Give a warning before a change',
  'Have an answer to “He’s just lazy”',
  'Make room for big feelings',
  'Cut the job into pieces',
  'Plan quiet time after busy time',
  'Practice when nothing is wrong',
];

test('a tip taken off the saved ones moves nothing, and hides no other', async ({ page, world }) => {
  await page.addInitScript(() => localStorage.setItem('disable_popups', 'yes'));
  await world.enterAs('maya', '/community-app/bh');
  await expect(title(page, 'Welcome!')).toBeVisible();
  // Runs inside the page, since the token that the app has stored is needed for the call. The app
  // itself takes no part in it.
  const save = (id: number) =>
    page.evaluate(async (tip) => {
      const { accessToken } = JSON.parse(localStorage.getItem('secure.auth_credentials_v4')!);
      const headers = { Authorization: `Bearer ${accessToken}` };
      await fetch(`/behavioral-health/v1/tips/${tip}`, { method: 'POST', headers });
    }, id);
  // Saves one after the other, because the list shows the latest first: tips[6] ends up on top.
  for (const id of tips.keys()) await save(id + 1);
  // Leaves the screen and returns, so that the app shows the tips that were saved without it.
  await page.getByRole('link', { name: /How to stay calm/ }).click();
  await button(page, 'Back').click();

  const off = button(page, 'Remove from saved tips');
  const more = title(page, 'Coming soon');
  // With the button in the middle of the screen, the click needs no scrolling of its own, which
  // would spoil the measurement.
  await off.first().evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await page.waitForTimeout(300); // until the bar has stopped moving
  // The heading stands below the tips. Its place is measured from the top of the viewport, so a
  // change in layout or in scrolling would show.
  const place = async () => (await more.boundingBox())!.y;
  const before = await place();
  const first = title(page, tips[6]!);
  await expect(first).toBeVisible();
  await off.first().click();
  await expect(first).toBeHidden();
  expect(await place()).toBe(before);

  await button(page, 'See all').click();
  await expect(title(page, 'Saved tips')).toBeVisible();
  // Takes off tips[5], the first one left. On this page it keeps its place and its button offers
  // to save it again; it is gone only when the page is opened anew.
  await off.first().click();
  await expect(button(page, 'Save this tip')).toHaveCount(1);
  await checkAccessibility(page, 'the saved tips');
  for (const name of tips.slice(0, 4).toReversed()) await scrollTo(page, title(page, name)); // every tip is still there
  await page.goBack();
  await button(page, 'See all').click();
  await expect(title(page, tips[4]!)).toBeVisible();
  await expect(title(page, tips[5]!)).toBeHidden();
});

test('the pop-up waits until nothing is being written, and comes once', async ({ page, world }) => {
  // Must come before the app loads, so that its timers are the ones that runFor moves on. The 65
  // seconds below then pass without real waiting.
  await page.clock.install();
  // Runs at each load, so it only fills in '1' when nothing is stored and leaves a later value
  // alone.
  await page.addInitScript(() => localStorage.setItem('sessions_key', localStorage.getItem('sessions_key') ?? '1'));
  await world.enterAs('maya');
  await button(page, 'Not Now').click(); // refuses notifications
  await page.getByRole('link', { name: /Say less than you want/ }).click();
  const comment = page.getByLabel('Share your thoughts...');
  await comment.fill('We tried');
  // The field still has the focus, so the pop-up has to hold back, however long that takes. Once
  // the focus is gone, 2 seconds are enough for it to come.
  await page.clock.runFor(65_000);
  const notice = page.getByText('Explore a collection of parenting exercises');
  await expect(notice).toBeHidden();
  await comment.blur();
  await page.clock.runFor(2000);
  await expect(notice).toBeVisible();
  await checkAccessibility(page, 'the pop-up');
  await button(page, 'Close').click();
  await expect(comment).toHaveValue('We tried');

  // As much time again, now with nothing being written: a pop-up that was closed must not return.
  await page.clock.runFor(65_000);
  await expect(notice).toBeHidden();
});
