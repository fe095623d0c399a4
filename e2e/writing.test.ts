/*
 * Writes a post, edits a comment and reports a post while the community refuses requests or loses
 * its answers. The walks share one pattern: set a rule for one operation, press the button, and
 * check what the member sees. After a refusal the text must still be there to send again, while a
 * lost answer must not lead to a second copy. The log of requests and the stored flags show what
 * really arrived.
 */
import type { Page } from '@playwright/test';
import { choose } from './sheet';
import { expect, test } from './world';

const TITLE = 'Ready at eight';
/**
 * Exact, because the button that starts a post is called "Post in group ..." and would match too.
 */
const post = (page: Page) => page.getByRole('button', { name: 'Post', exact: true });
const body = (page: Page) => page.getByLabel('Tell us more');
const refused = 'We’re having trouble completing this action right now. Please try again later.';

const preview = (page: Page) => page.getByRole('link', { name: 'example.org' });
const startPost = (page: Page) =>
  page.getByRole('button', { name: 'Post in group Big feelings with Dr. Osei' }).click();

test('a parent writes a post, mentions an expert, and sends it once, though the answer gets lost', async ({
  page,
  world,
}) => {
  await world.control('gates', { FeatureLinkPreview: true });
  await world.enterAs('maya', '/community-app/home/select-your-group');
  await startPost(page);
  await page.getByLabel('Title or question').fill(TITLE);
  await body(page).pressSequentially('Thank you @ose');
  await page.getByRole('button', { name: 'Dr. Amara Osei' }).click();
  await body(page).pressSequentially('! See https://example.org/mornings ');
  await expect(preview(page)).toBeVisible();

  // The draft is stored some time after the typing. Reloading before the end of the text is in
  // storage would lose it.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('appLifecycle'))).toContain('/mornings ');
  await page.reload();
  await startPost(page);
  await expect(body(page)).toHaveValue('Thank you Dr. Amara Osei! See https://example.org/mornings ');
  await body(page).focus();
  await preview(page).click();
  await choose(page, 'Remove preview');
  await expect(preview(page)).toBeHidden();

  // Refused once: the message appears, and the title must stay in its field for the next attempt.
  await world.control('rules', { operation: 'CreatePost', times: 1, error: 'Not now' });
  await post(page).click();
  await expect(page.getByText(refused)).toBeVisible();
  await expect(page.getByLabel('Title or question')).toHaveValue(TITLE);

  const lost = { data: null, errors: [{ message: 'Lost on the way' }] };
  // The answer's data is replaced by an error, though the request itself goes through. The app
  // still has to tell the member that the post is there. The delay of 300 ms keeps the request
  // open while the second press arrives.
  await world.control('rules', { operation: 'CreatePost', delay: 300, set: lost });
  await post(page).dblclick();
  await expect(page.getByText('Your question has been posted')).toBeVisible();
  const requests: { operation?: string; variables: any }[] = await world.control('requests');
  // The first CreatePost is the refused one and the second is the one that counts. A third would
  // mean that the double press or the lost answer had sent the post again.
  const [, sent, ...others] = requests.filter(({ operation }) => operation === 'CreatePost');
  expect(others).toEqual([]);
  // The mention is a piece of its own with the expert's id, between the plain texts around it. It
  // has to survive the reload as more than a name.
  expect(sent!.variables.input).toEqual({
    type: 'GENERAL',
    title: TITLE,
    group: 'g-osei',
    rich_body: [
      { content: 'Thank you ' },
      { content: 'Dr. Amara Osei', tagged_object: { id: 'auth0|osei', type: 'USER' } },
      { content: '! See https://example.org/mornings ' },
    ],
  });
});

test('on a small phone, the line being written and its suggestions stay in sight; the highlight lies under the text', async ({
  page,
  world,
}) => {
  await page.setViewportSize({ width: 320, height: 315 }); // the room that a keyboard leaves on a small phone
  await world.enterAs('maya', '/community-app/home/select-your-group');
  await startPost(page);
  const field = body(page);
  // One sentence fits the field easily, while twenty are far more than a screen of this height can
  // show, so the field has to follow the line being written.
  for (const lines of [1, 20]) {
    await field.fill('One more line for a long text, which goes on and on. '.repeat(lines));
    await field.press('End');
    await field.pressSequentially('@ose');
    await expect(page.getByRole('button', { name: 'Dr. Amara Osei' })).toBeInViewport({ ratio: 0.9 });
    await expect(page.getByText('@ose', { exact: true })).toBeInViewport({ ratio: 1 });
  }
  const highlight = page.getByText('One more line').first();
  const heightOf = async (part: typeof field) => (await part.boundingBox())!.height;
  // The highlight's parent and the field need the same height, or the marks would drift away from
  // the words that they belong to.
  expect(await heightOf(highlight.locator('..'))).toBe(await heightOf(field));
});

test('a parent changes a comment, and reports a post', async ({ page, world }) => {
  await world.enterAs('maya', '/community-app/posts/p-night-shift-mornings');
  // Found by its old text, so this locator matches nothing once the comment has been changed. It
  // is used just before that.
  const own = page.getByTestId('post-card').filter({ hasText: 'I’m taping this up tonight.' });
  await own.getByRole('button', { name: 'Options' }).click();
  await choose(page, 'Edit');
  const field = page.getByLabel('Your text');
  // Nothing has been changed yet, so there is nothing to send.
  await expect(post(page)).toBeDisabled();
  await field.fill('It hangs on our door now.');

  // Closing with a changed text asks first, and "Keep editing" has to return to the same text,
  // which is then sent.
  await page.getByRole('button', { name: 'Close' }).click();
  await choose(page, 'Keep editing');
  await world.control('rules', { operation: 'UpdateComment', times: 1, error: 'Not now' });
  await post(page).click();
  await expect(page.getByText(refused)).toBeVisible();
  // Unlike the refusal before, a connection that is cut must not end in an error for the member:
  // the editor closes and the new text shows.
  await world.control('rules', { operation: 'UpdateComment', times: 1, cut: true });
  await post(page).click();
  await expect(field).toBeHidden();
  await expect(page.getByText('It hangs on our door now.')).toBeVisible();

  await page.getByRole('button', { name: 'Options' }).first().click();
  await choose(page, 'Report');
  await page.getByLabel('Can you describe the situation?').fill('It sells something.');
  await world.control('rules', { operation: 'CreateFlag', times: 1, error: 'Not now' });
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText(refused)).toBeVisible();
  await world.control('rules', { operation: 'CreateFlag', times: 1, cut: true });
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'Sounds good' }).click();
  // Submit was pressed twice, once refused and once cut off, and exactly one report may be stored.
  const [flag, ...more] = await world.control('flags');
  expect(more).toEqual([]);
  // Compares just these two fields. The walk picks no reason itself, so SPAM is what the report
  // carries without a choice.
  expect(flag).toMatchObject({ reason: 'SPAM', description: 'It sells something.' });
});
