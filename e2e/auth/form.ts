import type { Page } from '@playwright/test';

type Role = 'button' | 'link' | 'textbox' | 'tab' | 'radio' | 'checkbox' | 'combobox';

/** The parts of the forms, as people find them. Covered screens stay in the page: these skip them. */
export const formOf = (page: Page) => ({
  button: (name: string) => page.getByRole('button', { name, exact: true }),
  field: (name: string) => page.getByRole('textbox', { name }),
  // A password's field has no role.
  password: (name = 'Password') => page.getByLabel(name, { exact: true }),
  async signOut() {
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Log out' }).click();
  },
});

/** For those who use no mouse: the Tab key leads to a place, the Enter key presses it. */
export function keyboardOf(page: Page) {
  const tabTo = async (name: string, role: Role = 'button') => {
    const target = page.getByRole(role, { name, exact: true });
    await target.waitFor();
    for (let presses = 0; presses < 20; presses++) {
      if (await target.evaluate((element) => element === document.activeElement)) return;
      await page.keyboard.press('Tab');
    }
    throw new Error(`The Tab key does not reach "${name}"`);
  };
  return {
    tabTo,
    async press(name: string, role?: Role) {
      await tabTo(name, role);
      await page.keyboard.press('Enter');
    },
    /** Fills one field after the other; the Enter key leads on, and at the end sends. */
    async type(...texts: string[]) {
      for (const text of texts) {
        await page.keyboard.type(text);
        await page.keyboard.press('Enter');
      }
    },
  };
}
