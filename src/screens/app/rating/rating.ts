import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { readMoment } from '@/base/time';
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

/** Loads the user's earlier ratings; undefined if that fails. */
export function useFetchRating() {
  const client = useApolloClient();
  return useCallback(async () => {
    const answer = await client.query({ query: USER_RATING }).catch(() => undefined);
    return cleanRating(answer?.data?.currentUser);
  }, [client]);
}
