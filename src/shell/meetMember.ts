import type { ApolloClient, NormalizedCacheObject } from '@apollo/client';
import type { Store } from '@reduxjs/toolkit';
import { initedBy, tierOf } from '@/analytics/gates';
import { mapUser } from '@/data/user/currentUserMapper';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { askFirstFeed } from '@/screens/home/firstFeed';
import type { AppServices } from '@/services/appServices';
import { statsig } from '@/services/statsig';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import type { RootState } from '@/store/root';
import { jwtDecode } from './graphql/token';

const MEMBER_TIMEOUT_MS = 1000; // after that the splash screen waits on, and says what for
/** How much longer the first screen waits for what it shows, so that it is drawn only once: all were asked together. */
const HOME_TIMEOUT_MS = 100;
const pause = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms));

/** The clients whose member has been met; "new": the server has just told who they are. */
const met = new WeakMap<ApolloClient, 'new' | 'known'>();

/** Whether the app can open on the member's tabs. */
export const isMemberMet = (client: ApolloClient) => met.has(client);

/** Whether the server has just told who the member is. The answer is taken: only the first to ask can do without it. */
export function takeFreshMember(client: ApolloClient) {
  const isNew = met.get(client) === 'new';
  met.delete(client);
  return isNew;
}

/** Ends when it is known whether there are credentials. */
const readStatus = (store: Store<RootState>) =>
  new Promise<RootState['auth']['state']>((resolve) => {
    const look = () => {
      const { state } = store.getState().auth;
      if (state.type === 'auth_state_unknown') return;
      stop();
      resolve(state);
    };
    const stop = store.subscribe(look);
    look();
  });

/**
 * Finds out who uses the app before anything is drawn, so that a member comes in without the splash screen. What their
 * home needs is asked for at once, and arrives while the app's modules run.
 */
export async function meetMember({ client, cloudConfiguration }: AppServices, store: Store<RootState>) {
  let isLate = false; // the splash screen has taken over
  const meet = async () => {
    const status = await readStatus(store);
    if (!('credentials' in status)) return;
    const isStored = !!(client.extract() as NormalizedCacheObject).ROOT_QUERY?.currentUser; // by the last run
    const answer = client.query({ query: USER_DATA_QUERY });
    const tier = tierOf(cloudConfiguration);
    const { sub, email } = jwtDecode(status.credentials.idToken) ?? {}; // the identity provider's id is the member's
    const feed = sub && askFirstFeed(client, sub, store.getState());
    if (sub) void statsig.ask({ userID: sub, email }, tier);

    const user = mapUser(await answer);
    if (!user?.is_onboarding_complete || store.getState().newOnboarding.isUnfinished) return;
    const home = Promise.all([feed, statsig.ask({ userID: user.id, email: user.email }, tier)]);
    const isHomeReady = !isStored && (await Promise.race([home, pause(HOME_TIMEOUT_MS)]));
    if (isLate || !('credentials' in store.getState().auth.state)) return;
    store.dispatch(authActions.setSignedInUserId(user.id));
    if (isHomeReady) store.dispatch(appLifecycleActions.setStatsigInited(initedBy(user)));
    return isStored ? 'known' : 'new';
  };
  const member = await Promise.race([meet().catch(() => undefined), pause(MEMBER_TIMEOUT_MS)]);
  isLate = true;
  if (member) met.set(client, member);
}
