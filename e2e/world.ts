import { expect, test as base } from '@playwright/test';
import { checkAccessibility } from './accessibility';
import { signInAs, type Member } from './members';

const port = process.env.TEST_PORT ?? '4010';

type World = {
  /** Steers this walk's copy of the community; server/README.md lists the calls. */
  control(call: string, body?: unknown): Promise<any>;
  /** Opens the app for a member who signed in earlier. */
  enterAs(member: Member, address?: string): Promise<void>;
};

/**
 * Each walk has a world of its own: the local server keeps one for each host name.
 * A walk fails on an uncaught error and on a request that leaves this machine, and ends with an accessibility check.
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
      await provide({
        async control(call, body) {
          // Chromium resolves names below localhost, Node does not: so the path names the world.
          const answer = await fetch(`http://localhost:${port}/control/${world}/${call}`, {
            method: body === undefined ? 'GET' : 'POST',
            headers: { 'Content-Type': 'application/json' },
            body: JSON.stringify(body),
          });
          expect(answer.ok, `${call}: ${answer.status}`).toBe(true);
          return answer.json();
        },
        async enterAs(member, address = '/') {
          await signInAs(page, member);
          await page.goto(address);
        },
      });
      expect(faults).toEqual([]);
      await checkAccessibility(page);
    },
    { auto: true },
  ],
});

export { expect };
