/*
 * Signs up and later logs in with a social account, whose provider answers in a popup. Both are
 * given up once before they succeed. The outcomes that were reported are compared in order after
 * each half, so the list grows from two entries to four.
 */
import { expect, test } from '../world';
import { formOf } from './form';

test('a social account: given up at first, then a new member comes in, and later returns', async ({ page, world }) => {
  const { button } = formOf(page);
  const choose = async (link: string) => {
    // The wait must start before the click, or a popup that opens at once would be missed.
    const opening = page.waitForEvent('popup');
    await button('Sign in with Google').click();
    const popup = await opening;
    const answer = popup.getByRole('link', { name: link });
    await expect(answer).toBeVisible();
    expect(popup.url(), 'or the last member comes in unasked').toContain('prompt=login');
    await answer.click();
  };
  // Events without this kind of data come out as undefined, and the filter drops them along with
  // other types of sign-up.
  const readOutcomes = async () =>
    (await world.control('events'))
      .map(({ data }: any) => data.event?.data)
      .filter((data: any) => data?.signup_type === 'google-oauth2')
      .map(({ event_type, submit_success }: any) => `${event_type} ${submit_success}`);

  await page.goto('/');
  await button('Sign up').click();
  await choose('Cancel');
  await page.getByText(/^Sorry, an error occurred: /).click(); // closes the message, which would cover the buttons
  await choose('Sign up as somebody new');
  await expect(page.getByText(/^Welcome.*Robin/)).toBeVisible();

  await expect.poll(readOutcomes).toEqual(['account_creation false', 'account_creation true']);
  await page.evaluate(() => localStorage.clear()); // signs out, which the onboarding has no button for
  await page.reload();
  await button('Login').click();
  await choose('Cancel');
  await expect(page.getByText('Couldn’t sign up, please try again.')).toBeVisible();
  await choose('Continue');
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();

  await expect
    .poll(readOutcomes)
    .toEqual(['account_creation false', 'account_creation true', 'account_login false', 'account_login true']);
});
