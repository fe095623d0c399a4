import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthUser } from '@/data/user/currentUser';
import { USER_DATA_QUERY } from '@/data/user/userDocuments';
import { showAlert } from '@/platform/alert';
import { useAuthAction } from '@/store/auth/auth';
import { useASelector } from '@/store/useASelector';
import { takeFreshMember } from '../meetMember';

const RETRY_DELAYS_MS = [0, 500, 1000, 1500]; // before each try
const RETRY_FOR_MS = 10_000; // then the user decides whether to try again

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Loads the signed-in user as soon as there are credentials, and again when the device comes online. */
export function useFirstLogin() {
  const { user: known, refetch } = useAuthUser();
  const status = useASelector((state) => state.auth.state.type);
  const online = useASelector((state) => state.appLifecycle.online);
  const hasCredentials = status === 'auth_state_has_credentials' || status === 'auth_state_signed_in';

  // The stored user of the last run is shown at once, and updated here.
  const client = useApolloClient();
  const [isStored, setIsStored] = useState(() => !!client.readQuery({ query: USER_DATA_QUERY }));
  const logout = useAuthAction('logout');
  useEffect(() => {
    if (!hasCredentials || !online || takeFreshMember(client)) return;
    client.query({ query: USER_DATA_QUERY, fetchPolicy: 'network-only' }).then(
      () => setIsStored(false),
      ({ message }: Error) => {
        // Banned: trying again is useless.
        if (message.includes('User is banned')) logout('access-token-expired-refresh-failed-insufficient-permissions');
      },
    );
  }, [client, hasCredentials, online, logout]);

  // Whoever hasn't finished the onboarding as far as this device knows may have done so elsewhere: the server decides.
  const isUnfinished = useASelector(({ newOnboarding }) => !!newOnboarding.isUnfinished);
  const user = isStored && !isUnfinished && !known?.is_onboarding_complete ? undefined : known;

  const isMissing = hasCredentials && !user;
  const [round, setRound] = useState(0);

  const fetchUser = useEffectEvent(() =>
    refetch().then(
      () => setIsStored(false),
      () => {},
    ),
  );
  useEffect(() => {
    if (!isMissing) return;
    let isOver = false;
    const load = async () => {
      const start = Date.now();
      for (const time of RETRY_DELAYS_MS) {
        await pause(time);
        if (isOver) return;
        await fetchUser();
        if (Date.now() - start > RETRY_FOR_MS) break;
      }
      await pause(0); // lets a user who has just arrived render first
      if (isOver || !online) return;
      showAlert('Error', 'Timeout getting user info', [
        { text: 'Try again', onPress: () => setRound(round + 1) },
        { text: 'Log out', onPress: () => logout('gave-up-signing-in') },
      ]);
    };
    void load();
    return () => {
      isOver = true;
    };
  }, [isMissing, online, round, logout]);
  // With answers that the server lacks, the onboarding goes on.
  return { user: user && isUnfinished ? { ...user, is_onboarding_complete: false } : user };
}
