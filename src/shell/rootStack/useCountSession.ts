import { useEffect, useEffectEvent, useRef } from 'react';
import { useUser } from '@/data/user/currentUser';
import { useAppServices } from '@/services/appServices';
import { SESSIONS_KEY, useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';

/** Counts each run of the app once, when a member with finished onboarding is signed in. */
export function useCountSession() {
  const { asyncStorage } = useAppServices();
  const setSessions = useLifecycleAction('setSessions');
  const isSignedIn = useASelector(({ auth }) => auth.state.type === 'auth_state_signed_in');
  const { user } = useUser();
  const isMember = isSignedIn && !!user?.is_onboarding_complete;
  const isCounted = useRef(false);

  const count = useEffectEvent(async () => {
    const sessions = (Number(await asyncStorage.getItem(SESSIONS_KEY)) || 0) + 1;
    await asyncStorage.setItem(SESSIONS_KEY, JSON.stringify(sessions));
    setSessions(sessions);
  });
  useEffect(() => {
    if (!isMember || isCounted.current) return;
    isCounted.current = true;
    count().catch(() => {}); // if a run isn't counted, the prompts only come later
  }, [isMember]);
}
