import { findFocusedRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';
import { isBusy } from '@/platform/overlay';
import { useAppServices } from '@/services/appServices';
import { PROMPT_FOR_RATING_AT } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';
import { useFetchRating } from './rating';

const DAY_MS = 86_400_000;
const DAYS_BETWEEN_PROMPTS = 100;
const MIN_SESSIONS = 3;
/** The member first sees the result of their reaction or comment, before the prompt may cover it. */
export const RESULT_SHOWS_MS = 2500;

/** Days since the latest date; a large number if there is none. */
const daysSince = (dates: Date[]) => (dates.length ? (Date.now() - Math.max(...dates.map(Number))) / DAY_MS : 9999);

/** Returns the function to call after each action that may lead to the prompt. It never throws. */
export function useRatingPrompt() {
  const { asyncStorage } = useAppServices();
  const store = useStore<RootState>();
  const fetchRating = useFetchRating();
  const { navigate, getState } = useMergeNavigation();

  return useMemo(() => {
    const currentRoute = () => findFocusedRoute(getState())?.key;
    const isMomentAt = (place: string | undefined) =>
      currentRoute() === place && !isBusy() && !store.getState().appLifecycle.background;

    /**
     * Stores the date before asking: if storing fails, the prompt would come up again and again. If the moment has
     * passed meanwhile, the old date is restored.
     */
    const ask = async (place: string | undefined, stored: string | null) => {
      if (!isMomentAt(place)) return; // the next action asks again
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
      if (store.getState().appLifecycle.sessions < MIN_SESSIONS && daysSince(asked) < DAYS_BETWEEN_PROMPTS) return;

      const rating = await fetchRating();
      if (!rating?.canReceiveRatingPrompt || rating.hasSubmittedRating) return;
      if (daysSince([...asked, ...rating.promptedForRatingAt]) < DAYS_BETWEEN_PROMPTS) return;
      if (isAsking) return;
      isAsking = true;
      const before = actions;
      setTimeout(() => {
        const end = () => void (isAsking = false);
        if (actions > before) return end(); // amid quick actions it would take the next tap
        ask(place, stored).then(end, end);
      }, RESULT_SHOWS_MS);
    };

    let actions = 0;
    let running: Promise<void> | undefined;
    return () => {
      actions++;
      return (running ??= check()
        .catch(() => {})
        .finally(() => {
          running = undefined;
        }));
    };
  }, [asyncStorage, store, fetchRating, navigate, getState]);
}
