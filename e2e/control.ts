import { expect } from '@playwright/test';

/**
 * Controls one community of the local server; server/README.md lists the calls. `world` is its host name. It stands in
 * the path, since Node doesn't resolve names below localhost.
 */
export const controlOf = (port: string, world: string) =>
  async function control(call: string, body?: unknown): Promise<any> {
    const answer = await fetch(`http://localhost:${port}/control/${world}/${call}`, {
      method: body === undefined ? 'GET' : 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    expect(answer.ok, `${call}: ${answer.status}`).toBe(true);
    return answer.json();
  };
