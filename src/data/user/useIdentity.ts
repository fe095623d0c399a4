/*
 * Passes the signed-in user's identity on to the store, analytics, messaging and monitoring, and
 * shows a toast when the account is suspended. Effects run in the order they are written, so the
 * user id is stored before the messaging platform is called. Finding out that the user is a tester
 * changes the store, which makes the services be told again.
 */
import { useEffect, useEffectEvent } from 'react';
import { formatName } from '@/base/text';
import { useToast } from '@/design/ToastProvider';
import { getInstallSource } from '@/platform/device';
import { useAppServices } from '@/services/appServices';
import { getIsPackageTester } from '@/services/testers';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import { useAuthAction } from '@/store/auth/auth';
import { logAuthEvent } from '@/store/auth/authEvents';
import { usePersistedAction } from '@/store/persisted/persisted';
import { useASelector } from '@/store/useASelector';
import type { UserProfile } from './userMapper';

const SUSPENDED = 'Your account has been suspended. Please contact us to learn more.';

type Identity = Omit<UserProfile, 'expert_bio'>;

/**
 * Expert wins when a user is both; with no user the result is 'user'.
 */
const typeOf = (user?: Identity) => (user?.is_expert ? 'expert' : user?.is_moderator ? 'moderator' : 'user');

/** Tells the store, the messaging platform and the monitoring service who is signed in. */
export function useIdentity(user: Identity | undefined, error: { message: string } | undefined) {
  const { datadog, iterable } = useAppServices();
  const isTester = useASelector((state) => state.persisted.userIsATester);
  const hasCredentials = useASelector(({ auth }) => 'credentials' in auth.state);
  const signedInUserId = useASelector(({ auth }) => auth.signedInUserId);
  const setUserIsATester = usePersistedAction('setUserIsATester');
  const setSignedInUserId = useAuthAction('setSignedInUserId');
  const setEmail = useAnalyticsAction('setEmail');
  const showToast = useToast();

  const start = useEffectEvent(async () => {
    logAuthEvent('trace', { title: 'useAuthUser' });
    if (!isTester && getIsPackageTester(await getInstallSource())) setUserIsATester(true);
  });
  useEffect(() => void start(), []);

  // First of all, since the messaging platform ignores calls without a user id.
  const userId = user?.id;
  useEffect(() => {
    // Credentials are required so that a user still at hand after sign-out can't put the id back;
    // the comparison avoids needless writes.
    if (userId && hasCredentials && userId !== signedInUserId) setSignedInUserId(userId);
  }, [userId, hasCredentials, signedInUserId, setSignedInUserId]);

  const tell = useEffectEvent(() => {
    const email = user?.email;
    setEmail(email ?? '');
    iterable.updateUser({ email }, true).catch(() => {});
    void datadog.setUser({ id: user?.id, name: formatName(user), email, type: typeOf(user), isTester });
  });
  // Runs on the first drawing too, when the email may still be undefined. A new name alone sends
  // nothing, but the next call reads the latest user.
  useEffect(() => tell(), [user?.email, isTester]);

  const message = error?.message ?? '';
  // `error` is listed beside its message so that a new error with the same text shows the toast
  // again.
  useEffect(() => {
    if (/Insufficient permissions|User is banned/.test(message)) showToast(SUSPENDED);
  }, [message, error, showToast]);
}
