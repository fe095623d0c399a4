import { expect, test } from './world';

test('with stand-in services, the app opens without any server', async ({ page, world }) => {
  await world.control('rules', { status: 503 });
  await page.goto('/?appScenario=mock');
  await expect(page.getByText('Welcome back, Maya')).toBeVisible();
  await page.getByText('Three math problems. Fifty minutes.').click();
  await expect(page.getByText(/He did the first one in ten seconds/).last()).toBeVisible();

  await page.goto('/community-app/bh/CALM_DOWN/home?appScenario=mock');
  await expect(page.getByText('members are logging reactions')).toBeVisible();
  await page.getByRole('link', { name: /S\.H\.I\.F\.T\. method/ }).click();
  await page.getByRole('button', { name: 'Stop and look around' }).click();
  await page.getByRole('button', { name: 'Next step: Hone in on your body' }).click();
  await expect(page.getByRole('heading', { name: 'Hone in on your body' })).toBeVisible();
});
