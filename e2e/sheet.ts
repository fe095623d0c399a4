import type { Page } from '@playwright/test';
import { expect } from './world';

/** Presses an entry of an option sheet, again if need be: the sheet ignores presses while it slides in. */
export async function choose(page: Page, name: string) {
  const entry = page.getByRole('button', { name, exact: true });
  await entry.waitFor();
  await expect(async () => {
    if (await entry.isVisible()) await entry.click({ timeout: 1000 });
    await expect(entry).toBeHidden({ timeout: 1000 });
  }).toPass();
}
