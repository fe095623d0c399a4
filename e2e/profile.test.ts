/*
 * Tests what members do from their profile: edit and save it, delete the account, open an author's
 * profile and sign out. Most steps meet a failure first and are then repeated, so the order of
 * rule, press and check matters: a rule has to be set before the press it is meant for. Results
 * are read from the page and, where that isn't enough, from the member's record, the request log
 * or the cookies.
 */
import { checkAccessibility } from './accessibility';
import { formOf, keyboardOf } from './auth/form';
import { choose } from './sheet';
import { expect, test } from './world';

const TROUBLE = /^We’re having trouble completing this action/;

test('what a member changes of their profile outlasts trouble, and shows once it is saved', async ({ page, world }) => {
  const { button, field } = formOf(page);
  await world.enterAs('maya', '/community-app/profile/public-information');
  await expect(button('Save')).toBeDisabled();
  await field('first name').fill('');
  // The message takes the place of the field's label, so the field is found by it; the focus must
  // stay there.
  await expect(field('First name must be at least one letter')).toBeFocused();
  // Going back with an unsaved change brings up a question. Keeping on editing must leave the form
  // as it was, with Save still disabled by the empty name.
  await page.goBack();
  await choose(page, 'Keep editing');
  await expect(button('Save')).toBeDisabled();

  await field('first name').fill('Mayra');
  await page.getByRole('combobox').selectOption('They/Them/Their');
  await button('Upload photo').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from library').click();
  await (await chooser).setFiles('server/pictures/member_09.png');
  // Changes the record after the form was loaded. The bio must survive the save, so the form may
  // not send back its outdated copy.
  await world.control('members/maya', { bio: 'Written on another device' });
  await world.control('rules', { operation: 'UploadProfilePicture', status: 500, times: 1 });
  await button('Save').dblclick();
  await page.getByText(TROUBLE).click();
  await expect(field('first name')).toHaveValue('Mayra');
  await checkAccessibility(page);

  // The name, the pronouns and the picture are still in the form, so the second save needs no new
  // input.
  await button('Save').dblclick();
  await expect(page.getByText('Profile has been updated')).toBeVisible();
  await button('Back').click();
  await expect(page.getByText('Mayra C.')).toBeVisible();
  await expect(page.getByText('Tucson, AZ • They/Them/Their')).toBeVisible();
  const saved = await world.control('members/maya', {});
  expect(saved).toMatchObject({
    first_name: 'Mayra',
    bio: 'Written on another device',
    pronouns: 'They/Them/Their',
    picture: expect.stringMatching(/^\/uploads/),
  });
  const sent = (await world.control('requests')).map((request: any) => request.operation);
  // Two uploads for four presses: one refused and one accepted. The second press of a double click
  // must not send another.
  expect(sent.filter((name: string) => name === 'UploadProfilePicture')).toHaveLength(2);

  // Counts just the avatars that have a picture: one after the upload, none after its removal.
  const pictures = page.getByLabel('Bio Avatar').locator('img[src]');
  await expect(pictures).toHaveCount(1);
  await button('Your profile').click();
  await page.getByRole('button', { name: /^Public information/ }).click();
  await button('Remove photo').click();
  await button('Save').click();
  await button('Back').click();
  await expect(pictures).toHaveCount(0);
});

test('the goodbye comes once the server has the request to delete the account', async ({ page, world }) => {
  const { button } = formOf(page);
  const { press } = keyboardOf(page);
  // The narrow window applies to the accessibility checks on the way through the menus, too.
  await page.setViewportSize({ width: 320, height: 640 });
  await world.enterAs('maya', '/community-app/profile/main');
  for (const menu of ['Settings', 'Manage account', 'Delete account']) {
    await press(menu);
    await expect(page.getByRole('heading', { name: menu, exact: true })).toBeVisible();
    await checkAccessibility(page);
  }
  const ask = async () => {
    await button('Delete account').dblclick(); // the second press must not answer the question
    await choose(page, 'Delete my account');
  };
  // The request succeeds, but its result is null. The app has to take this as a failure and keep
  // the member signed in.
  await world.control('rules', {
    operation: 'DeleteAccount',
    times: 1,
    answer: { data: { requestAccountDeletion: null } },
  });
  await ask();
  await expect(page.getByText("Couldn't delete account")).toBeVisible();
  await button('OK').click();

  // The answer is cut off this time. Unlike the null above, this must lead to the goodbye and then
  // to the login.
  await world.control('rules', { operation: 'DeleteAccount', times: 1, cut: true });
  await ask();
  await expect(page.getByText('We’ll miss you.')).toBeVisible();
  await button('OK').click();
  await expect(button('Login')).toBeVisible();
});

test('an author’s profile opens from their card, also when it takes a second try', async ({ page, world }) => {
  const { press } = keyboardOf(page);
  // The first request for the profile fails, so the dialog has to offer "Try again" before it can
  // show the author.
  await world.control('rules', { operation: 'userPublicProfile', times: 1, error: 'Try later' });
  await world.enterAs('maya');
  await press('User Profile Avatar Jas Sandhu, OT expert', 'link');
  await press('Try again');
  await expect(page.getByRole('dialog').getByText('Jas Sandhu, OT')).toBeVisible();
  await checkAccessibility(page);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
});

test('signing out ends the session on the organisation’s pages too', async ({ page, context, world }) => {
  const { button, signOut } = formOf(page);
  const cookies = async () => (await context.cookies()).map(({ name }) => name);
  await world.enterAs('maya', '/community-app/profile/main');
  await button('Help center').click();
  // Opening the help center sets this cookie. Waiting for it makes sure that there is something to
  // remove when signing out.
  await expect.poll(cookies).toContain('user-jwt');
  await button('Close').click();
  await signOut();
  await expect(button('Login')).toBeVisible();
  // The list covers the whole browser context, so no cookie of whatever site may be left.
  await expect.poll(cookies).toEqual([]);
});
