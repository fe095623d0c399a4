import type { Page } from '@playwright/test';

/** Presses an entry of an option sheet. */
export const choose = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
