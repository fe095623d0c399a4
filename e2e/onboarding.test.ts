/*
 * Walks new members through the onboarding, from the first OK to home, and checks both what they
 * see and what the server stored or was sent. The tests share small helpers that answer steps by
 * their labels; a member is first marked as not onboarded, then entered, so that the app opens at
 * the first step. Rules make chosen operations fail or wait, and reloads, lost sessions and an
 * offline browser interrupt the way. Several tests wait for a value in localStorage before they
 * reload, because what has not been written by then would be gone.
 */
import type { Page } from '@playwright/test';
import { checkAccessibility } from './accessibility';
import { formOf, keyboardOf } from './auth/form';
import type { Member } from './members';
import { scrollTo } from './scroll';
import { expect, test } from './world';

/** The member's answer to the system's notification prompt. */
const answerPrompt = (page: Page, answer: 'allow' | 'refuse' | 'refuseForGood') =>
  page.evaluate((said) => Object.assign((window as any).notifications, { answer: said }), answer);

/**
 * Clicks the names one after the other, whether an option is a radio button or a checkbox. The
 * order matters where a choice brings up further options, as with a diagnosis and its kinds.
 */
const choose = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await page.getByRole('radio', { name }).or(page.getByRole('checkbox', { name })).click();
};

/** All steps before the introduction. */
async function answerAsEducator(page: Page) {
  // Starts at the first step and leaves the page at the introduction. The three presses of Next
  // after the zip code, the reasons and the interests are the ones a later test repeats without
  // answering again.
  const { button, field } = formOf(page);
  await button('OK').click();
  await choose(page, 'an educator');
  await page.getByRole('combobox').selectOption('College');
  await field('Zip code').fill('27605');
  await button('Next').click();
  await choose(page, 'Reading');
  await button('Next').click();
  await choose(page, 'Technology', 'Life At Home', 'My Relationships');
  await button('Next').click();
}

test('a parent, by keyboard alone: back and forth keeps every answer, offline and with new tokens', async ({
  page,
  world,
}) => {
  const { button } = formOf(page);
  const { tabTo, press, type } = keyboardOf(page);
  // Has to come before entering, since the app decides by this flag whether to show the onboarding
  // or home.
  await world.control('members/anjali', { is_onboarding_complete: false });
  await world.enterAs('anjali');
  await tabTo('OK');
  await world.control('tokens', { seconds: 1 }); // so that every further request has to refresh the token
  await press('OK');
  await press('a parent or caregiver', 'radio');
  await tabTo('Child’s grade', 'combobox');
  // Letters typed on a focused select pick the option that begins with them; the value this gives,
  // GRADE_3, is checked after the way back.
  await page.keyboard.type('3rd');
  await tabTo('Zip code', 'textbox');
  await type('27605');
  await checkAccessibility(page);
  await press('Next');

  // From here to the way back and forth, the steps have to work without the server. The connection
  // returns just before the notification prompt is answered.
  await page.context().setOffline(true);
  await press('I’m struggling and I need help now.', 'radio');
  await press('Give me new strategies to try because I’m out of ideas', 'checkbox');
  await press('Next');
  await press('My child does not have a diagnosis, but struggles with...', 'radio');
  await press('Math', 'checkbox');
  await press('Next');
  await press('No, but I want to learn more.', 'radio');
  await press('Next');
  for (const interest of ['Encouraging Child', 'Life At Home', 'Technology']) await press(interest, 'checkbox');
  await press('Next');
  await tabTo('Your introduction', 'textbox');
  await page.keyboard.type('Hello from Raleigh');
  await press('Next');
  await press('math', 'checkbox');
  await press('Next');

  const title = page.getByRole('heading', { name: 'Tell us about yourself.' });
  // Goes back until the first question is reached, however many steps lie between. isVisible looks
  // once and doesn't wait, so the loop relies on the step having changed before it looks again.
  while (!(await title.isVisible())) {
    const shown = await page.getByRole('heading').first().textContent();
    await press('Back');
    // Waits until the step that was shown is gone. Without this, the next round could still see
    // the old heading and press Back once too often.
    await expect(page.getByRole('heading', { name: shown!, exact: true })).toBeHidden();
  }
  await expect(page.getByRole('combobox')).toHaveValue('GRADE_3');
  // Goes forward through seven steps by a part of their headings. No question is answered again,
  // so Next must accept the answers that were kept.
  for (const next of ['why you’re here', 'challenges', 'IEP', 'interests', 'Introduce', 'Share', 'notifications']) {
    await press('Next');
    await expect(page.getByRole('heading', { name: next })).toBeVisible();
  }
  await page.context().setOffline(false);

  await answerPrompt(page, 'allow');
  await press('Next');
  await expect(page.getByText('Be kind on hard days')).toBeVisible();
  await world.control('rules', { operation: 'SubmitIntroduction', times: 1, error: 'Out of order' });
  await press('I agree');
  await expect(page.getByText('We couldn’t finish')).toBeVisible();
  await checkAccessibility(page);
  await page.reload(); // the app is closed, and opened again
  await expect(page.getByText('Your groups')).toBeVisible();
  await checkAccessibility(page);
  await press('Continue to Joriva');
  await expect(page.getByText('Welcome back, Anjali')).toBeVisible();
  await expect(button('Back')).toBeHidden();
  await scrollTo(page, page.getByRole('article').getByText('Hello from Raleigh'));

  // toEqual compares the whole object, so an answer that is lost, doubled or stored under another
  // role makes this fail.
  expect((await world.control('members/anjali', {})).demographic).toEqual({
    role: 'PARENT_OR_CAREGIVER',
    parent_or_caregiver: {
      childs_grade: 'GRADE_3',
      zip_code: '27605',
      why_joriva: 'STRUGGLING_AND_NEED_HELP_NOW',
      how_can_joriva_help: ['NEED_NEW_STRATEGIES'],
      childs_challenges: { struggles: ['MATH'] },
      has_iep: 'NO_BUT_WANT_TO_LEARN_MORE',
    },
    interests: ['ENCOURAGING_CHILD', 'LIFE_AT_HOME', 'TECHNOLOGY'],
  });
  const requests = await world.control('requests');
  // The first attempt was refused, so the log holds more than one; the last is the one that went
  // through.
  const { input } = requests.findLast(({ operation }: any) => operation === 'SubmitIntroduction').variables;
  // The tags follow from the answers: PARENT_OR_CAREGIVER becomes "parent", and LIFE_AT_HOME
  // becomes "life at home". The ltds are empty although MATH is among the challenges, because
  // "math" was pressed at the step for the tags.
  expect(input).toEqual({
    body: 'Hello from Raleigh',
    intro_tags: { classifications: ['parent'], ltds: [], topics: ['encouraging child', 'life at home', 'technology'] },
  });
});

test('an educator without an introduction, who has blocked notifications, gets in at the second try', async ({
  page,
  world,
}) => {
  const { button } = formOf(page);
  await world.control('members/anjali', { is_onboarding_complete: false });
  // Lets the last operation fail once; the press on "Try again" below gets past it.
  await world.control('rules', { operation: 'FinalizeOnboarding', times: 1, error: 'Out of order' });
  await world.enterAs('anjali');
  await answerAsEducator(page);
  await button('Skip').click();

  await answerPrompt(page, 'refuse');
  await button('Next').click();
  // The first refusal must have been recorded before the answer is changed, or the prompt of the
  // first press might get the second answer.
  await expect.poll(() => page.evaluate(() => (window as any).notifications.permission.status)).toBe('denied');
  await answerPrompt(page, 'refuseForGood');
  await button('Next').click();
  await button('Got it').click();
  await button('I agree').click();
  await button('Try again').click();
  await button('Continue to Joriva').click();
  await expect(page.getByText('Welcome back, Anjali')).toBeVisible();
});

test('a refused introduction can be changed after a restart; whoever goes on without it finds it at home', async ({
  page,
  world,
}) => {
  const { button, field } = formOf(page);
  await world.control('members/anjali', { is_onboarding_complete: false, introduction: '' });
  // Without a number of times, the refusal stays in force through both introductions and the
  // reloads, until the rules are replaced by an empty list.
  await world.control('rules', { operation: 'SubmitIntroduction', error: 'This text is refused' });
  await world.enterAs('anjali');
  await answerAsEducator(page);
  // Goes from the introduction to the refusal, and makes sure that the text sent last is the one
  // just entered. The second call would fail here if the first text were sent again.
  const introduce = async (text: string) => {
    await field('Your introduction').fill(text);
    for (const _ of ['the text', 'its tags']) await button('Next').click();
    await choose(page, 'No, thanks');
    for (const name of ['Next', 'Got it', 'I agree']) await button(name).click();
    await expect(page.getByText('We couldn’t finish')).toBeVisible();
    const requests = await world.control('requests');
    const { input } = requests.findLast(({ operation }: any) => operation === 'SubmitIntroduction').variables;
    expect(input.body).toBe(text);
  };
  await introduce('Hello from Raleigh');
  await page.reload();
  await page.getByText('Change my introduction').click();
  await expect(field('Your introduction')).toHaveValue('Hello from Raleigh');
  // The reload must not come before the reopened state is stored, or the app would start from the
  // state before it.
  await expect.poll(() => page.evaluate(() => localStorage.newOnboarding)).toContain('"isReopened":true');
  await page.reload(); // the old text must not be sent now
  // The educator's answers are still there, so one OK and three times Next lead back to the
  // introduction.
  for (const name of ['OK', 'Next', 'Next', 'Next']) await button(name).click();
  await introduce('Good news from Raleigh');
  // Nothing is refused any more, yet the member goes on without the introduction, so the server
  // must not get it now either.
  await world.control('rules', []);
  await page.getByText('Continue to Joriva').click();
  await expect(page.getByText('Welcome back, Anjali')).toBeVisible();

  // The text has to be in storage before the reload, as the next steps look for it after a fresh
  // start.
  await expect.poll(() => page.evaluate(() => localStorage.appLifecycle)).toContain('Good news');
  await page.reload();
  await scrollTo(page, button('Introduce yourself'));
  await button('Introduce yourself').click();
  await expect(field('Your introduction')).toHaveValue('Good news from Raleigh');
  // The server still has no introduction, so the text in the field can only have come from the
  // device.
  expect(await world.control('members/anjali', {})).toMatchObject({ introduction: '' });
});

test('who is here for themselves tells their name first, and their introduction is posted once', async ({
  page,
  world,
}) => {
  const { button, field } = formOf(page);
  // The empty last name brings up the step for name and picture ahead of the question about the
  // role.
  await world.control('members/anjali', { is_onboarding_complete: false, last_name: '' });
  await world.control('rules', { operation: 'UpdateUser', times: 1, error: 'Out of order' });
  await world.enterAs('anjali');
  // The server posts the introduction, but its answer is lost.
  await page.evaluate(() => {
    // Keeps the real fetch, which the replacement calls first: the server has done its work by the
    // time the error is thrown. The replacement lives in the page, so a reload would remove it;
    // this test therefore does without one.
    const send = window.fetch;
    window.fetch = async (...request) => {
      const answer = await send(...request);
      const body = request[1]?.body;
      // A TypeError is what fetch gives when the network fails, so the app can't tell this from a
      // broken connection. Bodies that aren't strings, such as form data, are passed over.
      if (typeof body === 'string' && body.includes('mutation SubmitIntroduction')) throw new TypeError('Lost');
      return answer;
    };
  });
  await button('OK').click();
  await field('last name').fill('Menon');
  await button('Upload').click();
  // The wait starts before the click and is awaited after it; begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from library').click();
  await (await chooser).setFiles('assets/images/app_icon.png');
  await expect(page.getByText('Remove')).toBeVisible();
  await button('Next').click();
  await expect(page.getByText(/We’re having trouble completing this action/)).toBeVisible();
  // The name and the picture are still in place after the refused UpdateUser, so pressing Next
  // again is enough.
  await button('Next').click();

  await choose(page, 'here for me');
  await page.getByRole('combobox').selectOption('26-35');
  await field('Zip code').fill('27605');
  await button('Next').click();
  await choose(page, /plan ahead/, /reassurance/);
  await button('Next').click();
  // The first name is the answer, the second the diagnosis that belongs to it.
  await choose(page, 'I have a diagnosis of...', 'Dyslexia');
  await button('Next').click();
  await choose(page, 'Technology', 'Life At Home', 'My Relationships');
  await button('Next').click();
  await field('Your introduction').fill('Hello from Raleigh');
  await button('Next').dblclick(); // the second press must not pass over the next step
  await button('Next').click();
  await choose(page, 'No, thanks');
  await button('Next').click();
  await button('Got it').click();
  await button('I agree').click();
  await button('Continue to Joriva').click();
  await expect(page.getByText('Welcome back, Anjali')).toBeVisible();

  const requests = await world.control('requests');
  // The app sees an error after the first sending and must still reach home without a second one,
  // which would post the introduction twice.
  expect(requests.filter(({ operation }: any) => operation === 'SubmitIntroduction')).toHaveLength(1);
  expect(await world.control('members/anjali', {})).toMatchObject({
    last_name: 'Menon',
    picture: expect.stringContaining('/uploads/'),
    introduction: 'Hello from Raleigh',
  });
});

test('answers outlive a session that ends by itself, and nobody else sees them', async ({ page, world }) => {
  const { button, field, signIn } = formOf(page);
  for (const id of ['anjali', 'ruth']) await world.control(`members/${id}`, { is_onboarding_complete: false });
  // After signing in, the onboarding begins at its first step again; OK leads to the question
  // whose answers are checked.
  const comeBack = async (member: Member) => {
    await signIn(member);
    await button('OK').click();
  };

  await world.enterAs('anjali');
  await button('OK').click();
  await choose(page, 'an educator');
  await field('Zip code').fill('27605');
  await world.loseSession();
  await comeBack('anjali');
  await expect(field('Zip code')).toHaveValue('27605');

  await world.loseSession();
  await page.reload(); // the app is closed, and opened again
  await comeBack('anjali');
  await expect(field('Zip code')).toHaveValue('27605');

  // Another member signs in on the same device. With no role chosen, even the field for the zip
  // code must be absent.
  await world.loseSession();
  await comeBack('ruth');
  await expect(page.getByRole('radio', { name: 'an educator' })).not.toBeChecked();
  await expect(field('Zip code')).toBeHidden();

  // Ruth's visit must not have cleared what was kept for Anjali.
  await world.loseSession();
  await comeBack('anjali');
  await expect(field('Zip code')).toHaveValue('27605');
});

test('who has finished the onboarding on another device comes home', async ({ page, world }) => {
  const { button } = formOf(page);
  await world.control('members/anjali', { is_onboarding_complete: false });
  await world.enterAs('anjali');
  await expect(button('OK')).toBeVisible();
  // The old answer has to be in the stored cache before the reload; otherwise the app would have
  // nothing outdated to start from, and the test would prove nothing.
  await expect.poll(() => page.evaluate(() => localStorage.graphql_cache)).toContain('"is_onboarding_complete":false');
  await world.control('members/anjali', { is_onboarding_complete: true });
  // For two seconds after the reload, the app has just the outdated answer. It must end up at home
  // once the new one arrives.
  await world.control('rules', { operation: 'CurrentUser', delay: 2000, times: 1 });
  await page.reload();
  await expect(page.getByText('Welcome back, Anjali')).toBeVisible();
  await expect(button('OK')).toBeHidden();
});

test('a member introduces themselves from home', async ({ page, world }) => {
  const { button, field } = formOf(page);
  await world.enterAs('maya');
  await scrollTo(page, button('Introduce yourself'));
  await button('Introduce yourself').click();
  await field('Your introduction').fill('Good news from Tucson');
  // Leaves without publishing. The text isn't entered a second time below, so it has to be kept
  // for Next to lead on to Publish.
  await page.goBack();
  await button('Introduce yourself').click();
  await button('Next').click();
  await button('Publish').click();
  // The form must be gone first, so that the text is looked for in the post at home.
  await expect(button('Publish')).toBeHidden();
  await expect(page.getByRole('article').getByText('Good news from Tucson')).toBeVisible();
});
