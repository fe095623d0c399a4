import type { Page } from '@playwright/test';
import { expect } from './world';

/** Scrolls as a thumb does, until it is in sight: what is far away is not drawn. */
export async function scrollTo(page: Page, name: string, step = 400) {
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await expect(page.getByText(name, { exact: true })).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await page.waitForTimeout(300); // the bar comes to rest
}
