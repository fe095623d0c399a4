import type { AuthStatus } from '@/store/auth/auth';
import { screenForAuth } from './useAuthNavigation';

const credentials = { accessToken: '', idToken: '', expiresIn: 0, tokenType: '', scope: '' };
const signedIn = (hasInitiatedOnboarding: boolean) =>
  ({ type: 'auth_state_signed_in', credentials, hasInitiatedOnboarding }) as const;
const user = (is_onboarding_complete: boolean) => ({ is_onboarding_complete });

test.each<[string, AuthStatus, ReturnType<typeof user> | undefined]>([
  ['none', { type: 'auth_state_unknown' }, user(true)],
  ['auth', { type: 'auth_state_not_signed_in' }, user(true)],
  ['none', { type: 'auth_state_sign_in_failed', err: '' }, undefined],
  ['none', { type: 'auth_state_has_credentials', credentials, authType: 'refreshed' }, user(true)],
  ['none', signedIn(false), undefined],
  ['app', signedIn(false), user(true)],
  ['new_onboarding', signedIn(false), user(false)],
  ['new_onboarding', signedIn(true), user(true)],
])('%s: %j, %j', (expected, status, member) => expect(screenForAuth(status, member)).toBe(expected));
