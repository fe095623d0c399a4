import type { Page } from '@playwright/test';
import { checkAccessibility } from './accessibility';
import { formOf } from './auth/form';
import { expect, test } from './world';

const home = (exercise: string) => `/community-app/bh/${exercise}/home`;
const responses = (exercise: string) => `/behavioral-health/v1/surveys/${exercise}/response/`;

const handsOf = (page: Page) => {
  const find = (role: 'button' | 'link' | 'radio' | 'checkbox', name: string | RegExp) =>
    page.getByRole(role, { name, exact: true });
  return {
    press: (name: string | RegExp) => find('button', name).click(),
    follow: (name: string | RegExp) => find('link', name).click(),
    tick: (name: string | RegExp) => find('checkbox', name).click(),
    rate: (name: string) => find('radio', name).click(),
  };
};

test('the lessons open without a connection', async ({ page, context, world }) => {
  const { press, follow } = handsOf(page);
  await world.enterAs('maya', home('CALM_DOWN'));
  await expect(page.getByText('members are logging reactions')).toBeVisible();
  await context.setOffline(true);
  await follow(/S\.H\.I\.F\.T\. method/);
  await press('Stop and look around');
  for (const name of [
    'Hone in on your body',
    'Identify your thoughts',
    'Focus on calming',
    'Take stock of how you feel',
  ]) {
    await press(`Next step: ${name}`);
    await expect(page.getByRole('heading', { name })).toBeVisible();
  }
  await press('Next step: Log a reaction');
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();

  await context.setOffline(false);
  await press('Next step: Log a reaction');
  await expect(page.getByRole('heading', { name: 'Reaction log' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('members are logging reactions')).toBeVisible();
});

test('a reaction log whose answer gets lost is sent again, and is one log', async ({ page, world }) => {
  const { press, follow, tick, rate } = handsOf(page);
  await world.enterAs('maya', home('CALM_DOWN'));
  await follow(/Reaction log/);
  await press('Next');
  await rate('4');
  await press('Next');
  await follow('Hone in on your body');
  await checkAccessibility(page, 'a lesson above the log');
  await press('Close');
  await tick('Something else');
  await page.getByRole('textbox').fill('Cold hands');
  await checkAccessibility(page, 'a question with several answers');
  await press('Next');
  await tick('I’m not sure');
  await press('Next');
  await tick('I didn’t do this step');
  await press('Next');
  await rate('2');

  await world.control('rules', { path: responses('CALM_DOWN'), cut: true, times: 1 });
  await press('Done');
  await expect(page.getByText('Could not submit response.')).toBeVisible();
  await expect(page.getByText('Nice work!')).toBeHidden(); // a press while it slides away is lost
  await page.getByRole('tab', { name: /Exercises/ }).click(); // would close the exercise
  await press('Keep editing');
  await expect(page.getByRole('radio', { name: '2' })).toBeChecked();
  await page.getByRole('button', { name: 'Done' }).dblclick();
  await expect(page.getByText('Nice work!')).toBeVisible();
  await expect(page.getByRole('dialog', { name: /^Help your future self/ })).toBeFocused();
  await page.getByRole('button', { name: 'Not now' }).dblclick(); // the second press must not reach the page below
  await expect(page.getByText('Your reaction intensity decreased.')).toBeVisible();
  await checkAccessibility(page, 'the summary');

  await page.goBack();
  await follow(/^Insights/);
  await expect(page.getByText('holding steady')).toBeVisible();
  await expect(page).toHaveTitle('Insights – Joriva');
  await checkAccessibility(page, 'the insights');
  await press('Reaction history');
  const logs = page.getByRole('button', { expanded: false });
  await expect(logs).toHaveCount(1);
  await logs.click();
  await expect(page.getByText('Cold hands')).toBeVisible();
});

test('an outburst log is saved though its summary cannot be loaded', async ({ page, world }) => {
  const { press, follow, tick, rate } = handsOf(page);
  await page.setViewportSize({ width: 320, height: 640 });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await world.control('logs/maya', { MANAGING_OUTBURSTS: 5 });
  await world.enterAs('maya', home('MANAGING_OUTBURSTS'));
  await follow(/Outburst log/);
  await press('Next');
  await rate('5, intense');
  await press('Next');
  await tick(/Project calm/);
  await press('Next');
  await rate('3');
  await page.getByRole('textbox').fill('Shoes.');
  await world.control('rules', [
    { path: '/behavioral-health/v1/surveys/MANAGING_OUTBURSTS/summary/response/', status: 500, times: 1 },
    { path: responses('MANAGING_OUTBURSTS'), delay: 6000, times: 1 },
  ]);
  await press('Done');
  await page.goBack(); // going back has to wait until the log is saved
  await expect(page.getByText('Nice work!')).toBeVisible();
  await press('Not now');
  await expect(page.getByRole('heading', { name: 'Today’s summary' })).toBeVisible();
  await expect(page.getByText('Outburst intensity')).toBeHidden();

  await press('Tips for next time');
  await page.getByRole('button', { name: 'Save this tip' }).last().click();
  await press('How to manage outbursts');
  await press('Reminder not set');
  await page.waitForTimeout(3500); // the tips would ask for a rating by now
  await press('Not now');
  await follow(/^Insights/);
  await press('Outburst history');
  await expect(page.getByText('Shoes.').first()).toBeVisible();
  await page.getByRole('button', { expanded: false }).first().click();
  await expect(page.getByText('1. Project calm')).toBeVisible();
});

test('a log waits for its member until the server has it, whatever else ends', async ({ page, world }) => {
  const { press, follow, tick, rate } = handsOf(page);
  const { signIn } = formOf(page);
  const notes = page.getByRole('textbox', { name: 'Notes' });
  const openLog = async () => {
    await page.goto(home('MANAGING_OUTBURSTS')); // starts the app anew
    await follow(/Outburst log/);
    await press('Next');
  };
  const goOn = async () => {
    await openLog();
    for (const _ of ['the intensity', 'the steps']) await press('Next');
    await expect(notes).toHaveValue('It began with the shoes.');
  };
  await world.enterAs('maya');
  await openLog();
  await rate('4');
  await press('Next');
  await tick(/Project calm/);
  await press('Next');
  await notes.fill('It began with the shoes.');
  await world.loseSession();

  await signIn('osei');
  await expect(page.getByText('Welcome back, Amara')).toBeVisible();
  await openLog();
  await expect(page.getByRole('radio', { name: '4' })).not.toBeChecked();
  await world.loseSession();

  await world.control('rules', { operation: 'CurrentUser', status: 500 });
  await signIn('maya');
  await press('Log out'); // the only way out but trying again
  await world.control('rules', []);
  await press('Sign in');
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
  await goOn();
  await rate('2');
  await world.control('rules', { path: responses('MANAGING_OUTBURSTS'), cut: true, times: 1 });
  await press('Done');
  await expect(page.getByText('Could not submit response.')).toBeVisible();

  await goOn();
  const summary = '/behavioral-health/v1/surveys/MANAGING_OUTBURSTS/summary/response/';
  await world.control('rules', { path: summary, delay: 10_000 });
  const asked = page.waitForRequest((request) => request.url().includes(summary));
  await press('Done');
  await asked;
  await page.waitForTimeout(500); // until the device has stored that the log is sent
  await openLog();
  await expect(page.getByRole('radio', { name: '4' })).not.toBeChecked();
  for (const _ of ['the first page', 'the exercise']) await page.goBack();
  await follow(/^Insights/);
  await press('Outburst history');
  await expect(page.getByRole('button', { expanded: false })).toHaveCount(1);
});
