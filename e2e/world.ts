import { expect, test as base } from '@playwright/test';
import { checkAccessibility } from './accessibility';
import { controlOf } from './control';
import { signInAs, type Member } from './members';

const port = process.env.TEST_PORT ?? '4010';

type World = {
  /** Controls the walk's own community. */
  control: ReturnType<typeof controlOf>;
  /** Opens the app as a member who is already signed in. */
  enterAs(member: Member, address?: string): Promise<void>;
  /** Ends the session without the member's doing. */
  loseSession(): Promise<void>;
};

/**
 * Each walk has its own host name, for which the local server keeps a separate community. A walk fails on uncaught
 * errors and on requests to other machines, and ends with an accessibility check.
 */
export const test = base.extend<{ world: World }>({
  baseURL: ({}, provide, { testId, retry }) => provide(`http://w-${testId}-${retry}.localhost:${port}`),
  world: [
    async ({ page, baseURL }, provide) => {
      const world = new URL(baseURL!).hostname;
      const faults: string[] = [];
      page.on('pageerror', (error) => faults.push(`uncaught: ${error.stack}`));
      page.on('request', (request) => {
        const { protocol, hostname } = new URL(request.url());
        if (protocol.startsWith('http') && hostname !== world) faults.push(`leaves this machine: ${request.url()}`);
      });
      const control = controlOf(port, world);
      await provide({
        control,
        async enterAs(member, address = '/') {
          await signInAs(page, member);
          await page.goto(address);
        },
        async loseSession() {
          await control('rules', { operation: 'CurrentUser', error: 'Unauthorized' });
          await page.context().setOffline(true);
          await page.context().setOffline(false); // the app now asks for the member again
          await expect(page.getByText('You were signed out to keep your account safe.')).toBeVisible();
          await control('rules', []);
        },
      });
      expect(faults).toEqual([]);
      await checkAccessibility(page);
    },
    { auto: true },
  ],
});

export { expect };
