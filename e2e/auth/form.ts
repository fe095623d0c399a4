import type { Page } from '@playwright/test';
import type { Member } from '../members';

type Role = 'article' | 'button' | 'link' | 'textbox' | 'tab' | 'radio' | 'checkbox' | 'combobox';

/** Finds the parts of a form by role, which skips covered screens: these stay in the page. */
export function formOf(page: Page) {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const field = (name: string) => page.getByRole('textbox', { name });
  // Password fields have no role.
  const password = (name = 'Password') => page.getByLabel(name, { exact: true });
  return {
    button,
    field,
    password,
    /** From the welcome page. */
    async signIn(member: Member) {
      await button('Login').click();
      await field('email').fill(`${member}@example.org`);
      await password().fill('Joriva-2026!');
      await button('Sign in').click();
    },
    async signOut() {
      await page.getByRole('tab', { name: 'Profile' }).click();
      await button('Settings').click();
      await button('Log out').dblclick(); // the second press must press nothing on the next page
    },
  };
}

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
