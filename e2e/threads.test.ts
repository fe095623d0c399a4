/*
 * Writes replies and comments, reads them again after a reload, and votes in a poll. Rules make
 * chosen operations slow or let them fail, to show that the member's own text or vote doesn't
 * depend on a quick answer. Counts of exactly one then tell whether something was sent or listed
 * twice.
 */
import { scrollTo } from './scroll';
import { expect, test } from './world';

const TEXT = 'We do the same with pebbles.';

test('in a long thread a reply shows at once, and reading on brings the others; the bar leads to the post', async ({
  page,
  world,
}) => {
  const unasked = { operation: 'UserRating', error: 'Not now' }; // keeps the prompt for a rating away
  await world.control('rules', unasked);
  await world.enterAs('maya', '/community-app/comments/c-three-math-problems-1');
  const box = page.getByLabel('Share your thoughts...');
  const post = page.getByRole('button', { name: 'Post', exact: true });
  await expect(page.getByText('She thanked me.')).toBeVisible();
  // Twelve replies are more than the ten that one request skips past, so reading to the end needs
  // a second request.
  for (let number = 1; number <= 12; number++) {
    await box.fill(`Reply number ${number}.`);
    await post.click();
    // The box must be empty before the next round, or its text would be filled in while the last
    // one is still being sent.
    await expect(box).toHaveValue('');
  }
  await expect(page.getByText('Reply number 12.')).toBeInViewport();

  // The device keeps unsent texts: it has to forget the last one first.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('appLifecycle') ?? ''))
    .not.toContain('Reply number 12.');
  await page.reload();
  await expect(page.getByText('She thanked me.')).toBeVisible();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 9000); // at the end at once
  await scrollTo(page, 'Reply number 12.');
  const read = (await world.control('requests')).filter(({ operation }: any) => operation === 'RepliesOnComment');
  // Earlier loads are in the log too, so the last two count: the reload starts at 0, and scrolling
  // to the end asks from 10 on.
  expect(read.slice(-2).map(({ variables }: any) => variables.skip)).toEqual([0, 10]);

  await page.reload();
  await expect(page.getByText('She thanked me.')).toBeVisible();
  const slow = { operation: 'RepliesOnComment', times: 1, delay: 8000 }; // a reply doesn't wait for the others
  // A new list replaces the rules set before, so unasked is given again.
  await world.control('rules', [unasked, slow, { operation: 'CreateComment', delay: 300 }]);
  await box.fill(TEXT);
  await post.dblclick();
  // The limit of 7000 ms lies below the delay of 8000 ms: the box has to empty before the other
  // replies arrive.
  await expect(box).toHaveValue('', { timeout: 7000 });
  await expect(page.getByText(TEXT)).toBeInViewport({ ratio: 1 });
  await scrollTo(page, 'Reply number 12.');
  // The new reply showed before the others had loaded. Once they are joined, neither an old reply
  // nor the new one, sent by a double press, may be there twice.
  await expect(page.getByText('Reply number 9.')).toHaveCount(1);
  await expect(page.getByText(TEXT)).toHaveCount(1);

  await page.getByText('commented in').click();
  await expect(page.getByRole('heading', { name: 'Three math problems.' })).toBeVisible();
});

test('a shared tip opens by its link, and takes comments', async ({ page, world }) => {
  await world.enterAs('maya', '/community-app/posts/quick-five-coins');
  await expect(page.getByRole('heading', { name: 'Move five coins' })).toBeVisible();
  const box = page.getByLabel('Share your thoughts...');
  await box.fill(TEXT);
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(box).toHaveValue('');
  await expect(page.getByText(TEXT)).toBeInViewport();
  // After the reload the comment comes from the community and not from what the page still held,
  // and it must be there once.
  await page.reload();
  await expect(page.getByText(TEXT)).toHaveCount(1);
});

test('the link of a comment leads to its poll, where a member votes and reacts', async ({ page, world }) => {
  await world.enterAs('anjali', '/community-app/comments/c-poll-hardest-part-of-morning-1');
  await page.getByText('commented').click();
  await page.getByRole('radio', { name: 'Eating something' }).press('Space');
  // The first vote fails with 503 and the second passes. The option is not pressed again between
  // them, so the choice has to survive the failure.
  await world.control('rules', { operation: 'CreateAssessmentResponse', times: 1, status: 503 });
  const submit = page.getByRole('button', { name: 'Submit' });
  await submit.click();
  await expect(page.getByText('We’re having trouble sending your vote right now.')).toBeVisible();
  await submit.click();
  await expect(page.getByText('4 votes')).toBeVisible();
  await expect(page.getByText('35 votes')).toBeVisible();

  await page.getByRole('button', { name: 'Like' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Heart', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Like, Heart' })).toBeVisible();
});
