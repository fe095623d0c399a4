/*
 * Plays two exercises through while the server loses, refuses or delays answers: a behavior log,
 * and the ABCs, first on an example and then as a quiz. Both go back midway and answer
 * differently, and the summary or outcome must show what was chosen last. The steps depend on
 * their order, since the pages lead from one to the next.
 */
import type { Page } from '@playwright/test';
import { checkAccessibility } from './accessibility';
import { expect, test } from './world';

/**
 * The first is a page of the app, the second the server's path for an exercise's answers, which
 * the rules below match.
 */
const home = (exercise: string) => `/community-app/bh/${exercise}/home`;
const response = (exercise: string) => `/behavioral-health/v1/surveys/${exercise}/response/`;

/**
 * press wants the exact name, so that 'Next' doesn't also match 'Next step: Practice scenario'.
 * The others find a string anywhere in the name, in upper or lower case.
 */
const handsOf = (page: Page) => ({
  press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
  follow: (name: RegExp) => page.getByRole('link', { name }).click(),
  choose: (name: string | RegExp) => page.getByRole('radio', { name }).click(),
  tick: (name: string) => page.getByRole('checkbox', { name }).click(),
  asks: (name: string) => expect(page.getByRole('heading', { name })).toBeVisible(),
});

test('a behavior log keeps what its pages showed, though replies get lost', async ({ page, world }) => {
  const { press, follow, choose, tick, asks } = handsOf(page);
  // These nine logs and the one made here give the ten days that the history must show at the end.
  await world.control('logs/maya', { BEHAVIOR_TRACKER: 9 });
  await world.enterAs('maya', home('BEHAVIOR_TRACKER'));
  await follow(/^Behavior log/);
  await press('Next');
  await choose('Misplaced something');
  await asks('Where was your child when this happened?');
  await checkAccessibility(page, 'a question of the log');

  await world.control('rules', { path: response('BEHAVIOR_TRACKER'), cut: true, times: 2 });
  await choose('School');
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await page.goBack(); // skips the page whose answer did arrive
  await asks('What was your child’s challenging behavior?');
  // The log is answered anew from this question on, and the summary is compared with these
  // answers.
  await choose('Put things off');
  await choose('Store');
  await choose('Night');
  await tick('Pet');
  await tick('Teacher');
  await press('Next');
  await tick('Crowds');
  // Fails the summary alone, after the answers have been sent. So no message about a lost response
  // may show, and 'Try again' has to bring the summary.
  await world.control('rules', {
    path: '/behavioral-health/v1/surveys/BEHAVIOR_TRACKER/summary/response/',
    status: 500,
    times: 1,
  });
  await press('Next');
  await press('Not now'); // refuses a reminder
  await expect(page.getByText('Could not submit response.')).toBeHidden();
  await press('Try again');
  // Covered screens stay in the page and may hold the same words, which a search by text doesn't
  // skip. The last match belongs to the newest screen.
  for (const answer of ['Put things off', 'Store', 'Night', 'Pet', 'Teacher', 'Crowds'])
    await expect(page.getByText(answer, { exact: true }).last()).toBeVisible();
  await checkAccessibility(page, 'the summary');

  const impressions = async () =>
    (await world.control('events')).filter(({ data }: any) => JSON.stringify(data).includes('behavior_tracker_tips'));
  await press('Tips for next time');
  await expect.poll(async () => (await impressions()).length).toBe(2); // the page, and the tips on it
  await page.goBack();

  await page.goBack();
  await follow(/^Insights/);
  await expect(page.getByText('Most common locations:')).toBeVisible();
  await checkAccessibility(page, 'the insights');
  await press('Behavior history');
  const days = page.getByRole('heading', { name: /^\d\d\/\d\d\/\d{4}$/ });
  await expect(days.first()).toBeVisible();
  // The wheel turns whatever is under the pointer, so it must be over the list first.
  await page.mouse.move(200, 400);
  const seen = new Set<string>(); // the list only holds rows near the visible part
  // Each attempt scrolls 400 pixels on and adds the days in the page; the set ignores those it
  // already has. This repeats until there are ten.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    for (const day of await days.allTextContents()) seen.add(day);
    expect(seen.size).toBe(10);
  }).toPass({ intervals: [100] });
});

test('the ABCs are practiced on an example, then applied in the quiz', async ({ page, world }) => {
  const { press, follow, choose, asks } = handsOf(page);
  await world.enterAs('maya', home('DECODING_BEHAVIOR'));
  await follow(/^What are the ABCs/);
  await press('Next step: Practice scenario');
  await press('Next step: See the ABCs in action');
  await choose(/slammed the door/);
  await world.control('rules', { path: response('DECODING_BEHAVIOR_PRACTICE'), delay: 1500, times: 1 });
  // The answer takes 1.5 seconds, so both the second click and the step back fall into the time
  // when it is being sent.
  await page.getByRole('button', { name: 'Next', exact: true }).dblclick();
  await page.goBack(); // going back has to wait for the answer being sent
  await asks('Not quite!');
  await checkAccessibility(page, 'a word on an answer');
  await page.goBack();
  await choose(/argument/);
  await press('Next');
  await press('Next step: What was the behavior?');
  await choose(/ran to his room/);
  await press('Next');
  await press('Next step: What was the consequence?');
  await choose(/hug/);
  await press('Next');
  await press('Next step: Insights from Mateo’s ABCs');
  await checkAccessibility(page, 'the example’s insights');

  await press('Next step: Apply the ABCs to your child');
  await asks('Behavior quiz');
  await press('Next');
  await choose(/told no/);
  await press('Next');
  await asks('What was the consequence?');
  // Replaces 'told no' with 'strong emotions', which is what the outcome has to show.
  await page.goBack();
  await choose(/strong emotions/);
  await press('Next');
  await choose(/more attention/);
  await press('Next');
  // It must be seen before it is gone: the check for hidden alone would pass before the message
  // had appeared.
  await expect(page.getByText('Preparing your insights...')).toBeVisible();
  await expect(page.getByText('Preparing your insights...')).toBeHidden();
  await expect(page.getByText('My child had strong emotions or feelings.').last()).toBeVisible();
  await expect(page.getByText('My child got more attention (positive or negative).').last()).toBeVisible();
  await checkAccessibility(page, 'the outcome');
  await page.getByRole('button', { name: 'What does this mean?' }).first().click();
  const explanation = page.getByRole('button', { name: /Close$/ });
  await explanation.hover(); // waits until it has opened
  // The first step back closes only the explanation; the second leaves the outcome for the
  // question before it.
  await page.goBack();
  await expect(explanation).toBeHidden();
  await page.goBack();
  await expect(page.getByText(/strong emotions/).last()).toBeVisible();
  await page.waitForTimeout(200); // the explanation would notice by now that its page is gone
});
