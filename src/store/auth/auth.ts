import type { PayloadAction } from '@reduxjs/toolkit';
import type { AuthCredentials } from '@/services/types';
import { appLifecycleActions } from '../appLifecycle/appLifecycle';
import { makeSlice, signal } from '../slice';
import type { AuthEvent } from './authEvents';

/** "launched": read from secure storage at the start. */
export type AuthType = 'email' | 'google-oauth2' | 'facebook' | 'apple' | 'launched' | 'refreshed';

export type AuthStatus =
  | { type: 'auth_state_unknown' }
  | { type: 'auth_state_not_signed_in' }
  | { type: 'auth_state_sign_in_failed'; err: unknown }
  | { type: 'auth_state_has_credentials' | 'auth_state_sign_up'; credentials: AuthCredentials; authType: AuthType }
  | { type: 'auth_state_signed_in'; credentials: AuthCredentials; hasInitiatedOnboarding: boolean };

export type LogoutReason =
  | 'user-initiated'
  | 'user-initiated-delete-account'
  | 'gave-up-signing-in'
  | 'access-token-expired-no-refresh'
  | `access-token-expired-refresh-failed-${'failed-to-refresh' | 'insufficient-permissions' | 'invalid-grant' | 'unauthorized'}`;

export type AuthState = {
  state: AuthStatus;
  authUrl: string;
  signedInUserId?: string;
  /** The session ended without the member's doing, which the welcome page then explains. */
  wasForcedOut?: boolean;
};

type Credentials = PayloadAction<{ credentials: AuthCredentials; type: AuthType }>;

const initialState: AuthState = { state: { type: 'auth_state_unknown' }, authUrl: 'unknown' };

const signedOut = ({ authUrl, wasForcedOut }: AuthState): AuthState => ({
  authUrl,
  wasForcedOut,
  state: { type: 'auth_state_not_signed_in' },
});

export const {
  actions: authActions,
  reducer: authReducer,
  useAction: useAuthAction,
} = makeSlice({
  name: '@auth',
  initialState,
  setters: { replaceState: 'state', setAuth0Url: 'authUrl' },
  reducers: {
    credentials(auth, { payload: { credentials, type } }: Credentials) {
      // Or a refresh right after the sign-in would leave the member on the splash screen.
      if (type === 'refreshed' && auth.state.type === 'auth_state_signed_in') auth.state.credentials = credentials;
      else auth.state = { type: 'auth_state_has_credentials', credentials, authType: type };
    },
    signup(auth, { payload: { credentials, type } }: Credentials) {
      auth.state = { type: 'auth_state_sign_up', credentials, authType: type };
    },
    logout: (auth, { payload }: PayloadAction<LogoutReason>) =>
      signedOut({ ...auth, wasForcedOut: payload.startsWith('access-token') }),
    logEvent: signal<AuthEvent[]>(),
    setSignedInUserId(auth, { payload }: PayloadAction<string | undefined>) {
      auth.signedInUserId = payload;
      const { state } = auth;
      if (!payload || (state.type !== 'auth_state_has_credentials' && state.type !== 'auth_state_sign_up')) return;
      const { credentials } = state;
      auth.state = { type: 'auth_state_signed_in', credentials, hasInitiatedOnboarding: false };
    },
    setHasInitiatedOnboarding({ state }, { payload }: PayloadAction<boolean>) {
      if (state.type === 'auth_state_signed_in') state.hasInitiatedOnboarding = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(appLifecycleActions.reset, signedOut),
});
