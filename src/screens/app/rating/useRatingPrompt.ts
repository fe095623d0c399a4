import { findFocusedRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';
import { isWriting } from '@/platform/writing';
import { useAppServices } from '@/services/appServices';
import { PROMPT_FOR_RATING_AT } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';
import { useFetchRating } from './rating';

const DAY = 86_400_000; // ms
const PAUSE = 100; // days from one prompt to the next
const SETTLED_IN = 3; // sessions
/** How long the member sees the own reaction or answer on the screen before the prompt may cover it. */
export const RESULT_SHOWS_MS = 2500;

/** Since the latest of the dates; without one it counts as long ago. */
const daysSince = (dates: Date[]) => (dates.length ? (Date.now() - Math.max(...dates.map(Number))) / DAY : 9999);

/** Gives what to call after each action worth asking about. It never fails. */
export function useRatingPrompt() {
  const { asyncStorage } = useAppServices();
  const store = useStore<RootState>();
  const fetchRating = useFetchRating('UserRating');
  const { navigate, getState } = useMergeNavigation();

  return useMemo(() => {
    const currentRoute = () => findFocusedRoute(getState())?.key;
    const isMomentAt = (place: string | undefined) =>
      currentRoute() === place && !isWriting() && !store.getState().appLifecycle.background;

    /** Noted first: what the device can't note it would ask again and again. What nobody saw was not asked. */
    const ask = async (place: string | undefined, stored: string | null) => {
      if (!isMomentAt(place)) return; // another action will come
      await asyncStorage.setItem(PROMPT_FOR_RATING_AT, new Date().toISOString());
      if (isMomentAt(place)) return navigate(SharedStackEnum.RatingModal);
      await (stored
        ? asyncStorage.setItem(PROMPT_FOR_RATING_AT, stored)
        : asyncStorage.removeItem(PROMPT_FOR_RATING_AT));
    };

    let isAsking = false;
    const check = async () => {
      const place = currentRoute();
      const stored = await asyncStorage.getItem(PROMPT_FOR_RATING_AT);
      const asked = stored ? [new Date(stored)] : [];
      if (store.getState().appLifecycle.sessions < SETTLED_IN && daysSince(asked) < PAUSE) return;

      const rating = await fetchRating();
      if (!rating?.canReceiveRatingPrompt || rating.hasSubmittedRating) return;
      if (daysSince([...asked, ...rating.promptedForRatingAt]) < PAUSE) return;
      if (isAsking) return;
      isAsking = true;
      setTimeout(() => {
        const end = () => void (isAsking = false);
        ask(place, stored).then(end, end);
      }, RESULT_SHOWS_MS);
    };

    let running: Promise<void> | undefined;
    return () =>
      (running ??= check()
        .catch(() => {})
        .finally(() => {
          running = undefined;
        }));
  }, [asyncStorage, store, fetchRating, navigate, getState]);
}
