/*
 * Checks where back leads, through tabs, pages and sheets, by the browser's button and by the
 * arrow in the app. The two have to share one history, so the walks mix them and look after each
 * step at what is open. A sheet counts as a step of its own: going back closes it and leaves the
 * page below as it was.
 */
import { expect, test } from './world';

test('back leads through what was open, by the browser’s button as by the arrow', async ({ page, world }) => {
  await world.control('gates', { behavioral_health: false });
  await world.enterAs('maya');
  const bar = page.getByRole('tablist').last(); // the home screen has tabs of its own above it
  // Given a list, this checks the number and the order of the tabs as well as their texts.
  await expect(bar.getByRole('tab')).toHaveText(['Home', 'Community', 'Resources', 'Profile']);

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Notifications' }).click();
  await page.getByRole('button', { name: 'settings' }).click();
  // Without exact, "Notifications" would also match the heading "Notifications settings", and the
  // steps back could not be told apart.
  const title = (name: string) => page.getByRole('heading', { name, exact: true });
  await expect(title('Notifications settings')).toBeVisible();

  // The way back is settings, Notifications, Profile, Home: the browser's button takes the first
  // and last step, the arrow the one between.
  await page.goBack();
  await expect(title('Notifications')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(title('Profile')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('link', { name: /Say less than you want/ }).click(); // the home screen still works
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
});

test('a sheet opens by a double tap too, closes by the browser’s back button, and goes with its page', async ({
  page,
  world,
}) => {
  await world.control('gates', { SimplifiedHome: false });
  await world.enterAs('maya');
  const sheet = page.getByRole('dialog');
  const options = page.getByRole('button', { name: 'Options' }).first();
  // Needs an open sheet, and expects that one step back is enough to close it.
  const closeByBack = async () => {
    await sheet.getByRole('button').last().hover(); // waits until the sheet has slid in
    await page.goBack();
    await expect(sheet).toBeHidden();
  };
  // The second tap must not open another sheet: one step back would then leave a dialog on the
  // screen.
  await options.dblclick();
  await closeByBack(); // without a sheet, this would leave the app
  await expect(options).toBeVisible();

  await page.goto('/community-app/profile/public-information');
  const name = page.getByRole('textbox', { name: 'Last name' });
  await name.fill('Cruz');
  // With unsaved text, back does not leave the page but opens a sheet that asks first.
  await page.goBack();
  await expect(sheet).toContainText('you’ll lose these changes');
  // Going back from the question means staying: the sheet closes and the text is kept. The next
  // back asks again, and only "Discard changes" leaves.
  await closeByBack();
  await expect(name).toHaveValue('Cruz');
  await page.goBack();
  await page.getByRole('button', { name: 'Discard changes' }).click();
  await expect(name).toBeHidden();

  await page.goto('/community-app/profile/public-information');
  await name.fill('Cruz');
  await page.goBack();
  await expect(sheet).toBeVisible();
  // The question is still open when the session ends, and it must not stay on top of what replaces
  // its page.
  await world.loseSession();
  await expect(sheet).toBeHidden();
});

test('posts and groups open from every tab, and back leads to where the member was', async ({ page, world }) => {
  // Init scripts run before the app's own code on each load, so this has to come before the member
  // enters.
  await page.addInitScript(() => localStorage.setItem('disable_popups', 'yes'));
  await world.enterAs('maya');
  const back = page.getByRole('button', { name: 'Back' });
  const comment = page.getByLabel('Share your thoughts...');
  const post = page.getByRole('article', { name: 'Andrés V.' });
  for (const name of ['Home', 'Exercises', 'Resources', 'Profile']) {
    // A locator is looked up when it is used, so this one, made before the tab is pressed, finds
    // it selected at the end.
    const tab = page.getByRole('tab', { name, selected: true });
    await page.getByRole('tab', { name }).click();
    await page.getByRole('button', { name: 'search' }).click();
    await page.getByLabel('What are you looking for?').fill('homework');
    await page.keyboard.press('Enter');
    await post.click();
    await expect(comment).toBeVisible();
    await page.getByRole('link', { name: 'Raising kids with ADHD' }).first().click();
    await page.getByText('Group info').click();
    await expect(page.getByText('Group rules')).toBeVisible();
    // The way in was search, post, group, group info. Four steps lead back through group, post and
    // results to the tab where the round began.
    await page.goBack();
    await expect(page.getByText('Group info')).toBeVisible();
    await back.click();
    await expect(comment).toBeVisible();
    await back.click();
    await expect(post).toBeVisible();
    await back.click();
    await expect(tab).toBeVisible();
  }
});
