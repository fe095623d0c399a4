import type { Locator, Page } from '@playwright/test';
import { expect } from './world';

/** Scrolls in steps until the element is visible, since lists only render rows near the visible part. */
export async function scrollTo(page: Page, target: string | Locator, step = 400) {
  const element = typeof target === 'string' ? page.getByText(target, { exact: true }) : target;
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await expect(element).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await page.waitForTimeout(300); // until the bar has stopped moving
}
