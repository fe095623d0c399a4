import type { Reducer } from '@reduxjs/toolkit';
import type { Draft } from './appLifecycle/appLifecycle';
import { authActions } from './auth/auth';
import { NO_ANSWERS } from './newOnboarding/newOnboarding';
import type { RootState } from './root';

/** Where the onboarding's answers wait while another member uses the app. */
const placeOf = (member: string) => `${member} onboarding`;

const replace = (state: RootState, drafts: Record<string, Draft>, newOnboarding: RootState['newOnboarding']) => ({
  ...state,
  appLifecycle: { ...state.appLifecycle, drafts },
  newOnboarding,
});

function changeMember(state: RootState, member: string) {
  const { newOnboarding: held, appLifecycle } = state;
  // An earlier version of the app stored answers without their member: they belong to the first one who signs in.
  if (!held.member || held.member === member) return replace(state, appLifecycle.drafts, { ...held, member });
  const { [placeOf(member)]: own, ...others } = appLifecycle.drafts;
  const drafts = { ...others, [placeOf(held.member)]: { text: '', tags: [], answers: held } };
  return replace(state, drafts, { ...NO_ANSWERS, ...own?.answers, member });
}

/**
 * What members have begun waits for them on the device: unsent texts, logs of exercises, the onboarding's answers. Each
 * ends when it is sent or given up, a log also after some hours (`LOG_WAITS_MS`), and all of them when a member signs
 * out. Nothing is lost by a session that ends by itself, by a sign-in that is given up, or by another member's session.
 */
export const withDrafts =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    const next = reducer(state, action);
    if (authActions.setSignedInUserId.match(action) && action.payload) return changeMember(next, action.payload);
    const isSignOut = authActions.logout.match(action) && action.payload.startsWith('user-initiated');
    return isSignOut && state?.auth.signedInUserId ? replace(next, {}, NO_ANSWERS) : next;
  };
