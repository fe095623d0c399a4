import { expect, test } from './world';

test('back leads through what was open, by the browser’s button as by the arrow', async ({ page, world }) => {
  await world.control('gates', { behavioral_health: false });
  await world.enterAs('maya');
  const bar = page.getByRole('tablist').last(); // the home screen has tabs of its own above it
  await expect(bar.getByRole('tab')).toHaveText(['Home', 'Community', 'Resources', 'Profile']);

  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Notifications' }).click();
  await page.getByRole('button', { name: 'settings' }).click();
  const title = (name: string) => page.getByRole('heading', { name, exact: true });
  await expect(title('Notifications settings')).toBeVisible();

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
