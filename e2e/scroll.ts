import type { Page } from '@playwright/test';
import { expect } from './world';

/** Scrolls in steps until the element is visible: lists only render rows near the visible part. */
export async function scrollTo(page: Page, name: string, step = 400) {
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await expect(page.getByText(name, { exact: true })).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await page.waitForTimeout(300); // the bar comes to rest
}
