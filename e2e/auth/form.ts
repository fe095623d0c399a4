import type { Page } from '@playwright/test';

type Role = 'article' | 'button' | 'link' | 'textbox' | 'tab' | 'radio' | 'checkbox' | 'combobox';

/** Finds the parts of a form by role, which skips covered screens: these stay in the page. */
export const formOf = (page: Page) => ({
  button: (name: string) => page.getByRole('button', { name, exact: true }),
  field: (name: string) => page.getByRole('textbox', { name }),
  // Password fields have no role.
  password: (name = 'Password') => page.getByLabel(name, { exact: true }),
  async signOut() {
    await page.getByRole('tab', { name: 'Profile' }).click();
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Log out' }).dblclick(); // the second press must press nothing on the next page
  },
});

/** Uses the page by keyboard alone: the Tab key moves, the Enter key presses. */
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
    /** Fills the fields in order. The Enter key moves to the next one, and submits at the end. */
    async type(...texts: string[]) {
      for (const text of texts) {
        await page.keyboard.type(text);
        await page.keyboard.press('Enter');
      }
    },
  };
}
