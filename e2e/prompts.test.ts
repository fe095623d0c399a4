/*
 * Makes the server name a store version far above the app's own and checks that the dialog takes
 * the focus, can be closed by keyboard and returns in the next run.
 */
import { expect, test } from './world';

test('an outdated app asks once in each run to be updated, and can be told no', async ({ page, world }) => {
  const prompt = page.getByRole('dialog', { name: 'Update Joriva to the latest version to access new features!' });
  await world.control('gates', { forced_update_dialog: true });
  await world.control('rules', {
    operation: 'AppStoreVersion',
    set: { 'data.currentAppStoreVersions.google_play': '99.0' },
  });

  await world.enterAs('maya');
  await expect(prompt).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Update now' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(prompt).toBeHidden();

  // The reload starts a new run, in which the earlier Escape no longer counts.
  await page.reload();
  await page.getByRole('button', { name: 'Not Now' }).click(); // the second run asks about notifications too
  await expect(prompt).toBeVisible();
});
