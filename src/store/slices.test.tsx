import { renderHook } from '@testing-library/react-native';
import { legacy_createStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { AuthCredentials } from '@/services/types';
import { appLifecycleActions, useLifecycleAction } from './appLifecycle/appLifecycle';
import { authActions, type AuthStatus } from './auth/auth';
import { newOnboardingActions } from './newOnboarding/newOnboarding';
import { rootReducers } from './root';

const makeStore = () => legacy_createStore(rootReducers.mock);

describe('auth status', () => {
  const credentials = { accessToken: 'a' } as AuthCredentials;
  const fresh = { accessToken: 'b' } as AuthCredentials;
  const held: AuthStatus = { type: 'auth_state_has_credentials', credentials, authType: 'email' };
  const signedIn: AuthStatus = { type: 'auth_state_signed_in', credentials, hasInitiatedOnboarding: true };
  const out: AuthStatus = { type: 'auth_state_not_signed_in' };

  test.each([
    [
      'the user of held credentials',
      held,
      authActions.setSignedInUserId('1'),
      { ...signedIn, hasInitiatedOnboarding: false },
    ],
    ['the same user again', signedIn, authActions.setSignedInUserId('1'), signedIn],
    ['a user without credentials', out, authActions.setSignedInUserId('1'), out],
    [
      'a refresh',
      signedIn,
      authActions.credentials({ credentials: fresh, type: 'refreshed' }),
      { ...signedIn, credentials: fresh },
    ],
    ['onboarding, signed out', out, authActions.setHasInitiatedOnboarding(true), out],
    ['reset', signedIn, appLifecycleActions.reset(), out],
    ['logout', signedIn, authActions.logout('user-initiated'), out],
  ])('%s', (_, before, action, after) => {
    const store = makeStore();
    store.dispatch(authActions.setAuth0Url('id.example'));
    store.dispatch(authActions.replaceState(before));
    store.dispatch(action);
    expect(store.getState().auth).toMatchObject({ authUrl: 'id.example', state: after });
  });
});

test("sign-out takes the member's own away and leaves the device's", () => {
  const store = makeStore();
  const before = store.getState().appLifecycle;
  const { dispatch } = store;
  dispatch(appLifecycleActions.batchBookmarkPost({ ids: ['1', '2'], bookmarked: true }));
  dispatch(appLifecycleActions.didFollowOrUnfollowTopic({ topicId: '1', followed: true }));
  dispatch(appLifecycleActions.toggleGroupSubscribed({ id: '1', value: true }));
  dispatch(appLifecycleActions.setSearch('dyslexia'));
  dispatch(appLifecycleActions.setSearchState({ prevSearch: 'dyslexia' }));
  dispatch(appLifecycleActions.loadMore({ kind: 'community_posts', howManyMore: 5 }));
  dispatch(appLifecycleActions.setStatsigInited('user_id_only'));
  dispatch(appLifecycleActions.setSessions(3));
  dispatch(authActions.logout('user-initiated'));
  expect(store.getState().appLifecycle).toEqual({ ...before, sessions: 3 });
});

test('onboarding answers build up under the role last chosen', () => {
  const store = makeStore();
  const merge = (answer: Parameters<typeof newOnboardingActions.merge>[0]) =>
    store.dispatch(newOnboardingActions.merge(answer));
  merge({ type: 'why_joriva_reason', why_joriva_reason: 'STRUGGLING_AND_NEED_HELP_NOW' });
  merge({ type: 'parent_or_caregiver', parent_or_caregiver: { zip_code: '1', childs_grade: 'GRADE_1' } });
  merge({ type: 'parent_or_caregiver', parent_or_caregiver: { zip_code: '2' } });
  merge({ type: 'educator', educator: { zip_code: '3' } });
  merge({ type: 'why_joriva_reason', why_joriva_reason: 'STRUGGLING_AND_NEED_HELP_NOW' });
  expect(store.getState().newOnboarding).toEqual({
    kept: {},
    role: 'EDUCATOR',
    parent_or_caregiver: { zip_code: '2', childs_grade: 'GRADE_1' },
    educator: { zip_code: '3' },
    introductionTopics: [],
    isFinalizedCount: 0,
  });
});

describe('what a member has begun', () => {
  const signIn = authActions.setSignedInUserId;
  const signOut = authActions.logout('user-initiated');
  const expire = authActions.logout('access-token-expired-no-refresh');

  test.each([
    ['outlasts a session that ends by itself, and a sign-in that is given up', [expire, signOut], true],
    ['outlasts another member’s session', [expire, signIn('ruth'), expire], true],
    ['ends when they sign out', [signOut], false],
    ['ends when another member signs out', [expire, signIn('ruth'), signOut], false],
  ])('%s', (_, actions, isKept) => {
    const { dispatch, getState } = makeStore();
    // Stored by an earlier version of the app, without a member.
    dispatch(newOnboardingActions.merge({ type: 'educator', educator: { zip_code: '27605' } }));
    dispatch(signIn('maya'));
    dispatch(appLifecycleActions.keepDraft({ id: 'maya post', draft: { text: 'Half a thought', tags: [] } }));
    for (const action of [...actions, signIn('maya')]) dispatch(action);
    const { appLifecycle, newOnboarding } = getState();
    const found = [appLifecycle.drafts['maya post']?.text, newOnboarding.educator?.zip_code];
    expect(found).toEqual(isKept ? ['Half a thought', '27605'] : [undefined, undefined]);
  });
});

test('a component keeps the action that it first asked for', () => {
  const store = makeStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(useLifecycleAction<'setSearch' | 'setBaseUrl'>, {
    wrapper,
    initialProps: 'setSearch',
  });
  const first = result.current;
  rerender('setBaseUrl');
  expect(result.current).toBe(first);
  result.current('math');
  expect(store.getState().appLifecycle.search).toBe('math');
});
