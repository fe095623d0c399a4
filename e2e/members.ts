import type { Page } from '@playwright/test';

export type Member = 'maya' | 'osei' | 'ruth' | 'anjali';

/**
 * Stores a member's credentials in the browser, as signing in would. `server`: its address, if another origin serves
 * the app.
 */
export async function signInAs(page: Page, member: Member, server = '') {
  await page.goto('/favicon.ico'); // a page of the app's origin that doesn't start the app
  await page.evaluate(
    async ([username, identity]) => {
      const answer = await fetch(`${identity}/oauth/token`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({
          grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
          realm: 'Username-Password-Authentication',
          username,
          password: 'Joriva-2026!',
        }),
      });
      const token = await answer.json();
      const credentials = {
        accessToken: token.access_token,
        idToken: token.id_token,
        refreshToken: token.refresh_token,
        expiresIn: token.expires_in,
        tokenType: token.token_type,
        scope: token.scope,
      };
      localStorage.setItem('secure.auth_credentials_v4', JSON.stringify(credentials));
    },
    [`${member}@example.org`, server],
  );
}
