import { useCallback } from 'react';
import { readMoment } from '@/base/time';
import { useLazyQueryErrorHandler } from '@/data/query/queryHandlers';
import type { UserRatingQuery } from '@/data/types';
import { USER_RATING } from '@/data/user/userDocuments';

/** The user's earlier ratings; undefined if the server knows no user. */
function cleanRating(user: UserRatingQuery['currentUser'] | undefined) {
  if (!user?.id) return;
  const moments = user.prompted_for_rating_at ?? [];
  return {
    id: user.id,
    canReceiveRatingPrompt: user.can_receive_rating_prompt ?? false,
    hasSubmittedRating: user.has_submitted_rating ?? false,
    promptedForRatingAt: moments.flatMap((moment) => (moment ? readMoment(moment) : [])),
  };
}

/** Loads them without showing errors. Undefined if it fails. */
export function useFetchRating(name: string) {
  const { runQuery } = useLazyQueryErrorHandler(USER_RATING, { name, isQuiet: true });
  return useCallback(async () => cleanRating((await runQuery()).data?.currentUser), [runQuery]);
}
