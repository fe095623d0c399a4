/*
 * Keeps the state of voting in a poll and gives the cards their handlers. Submitting goes through
 * a one-at-a-time guard; if the mutation throws, the poll is fetched again, and the user sees a
 * message only if the vote isn't found there. Success sets no state here, as the change to the
 * results depends on `votedByCurrentUser` in the poll.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { optional } from '@/base/mapper';
import { useOneAtATime } from '@/base/useOneAtATime';
import { ASSESSMENT, CREATE_ASSESSMENT_RESPONSE } from '@/data/poll/pollDocuments';
import { cleanAssessmentPollV2, type AssessmentPoll } from '@/data/poll/pollMapper';
import { refresh } from '@/data/query/refresh';
import { useToast } from '@/design/ToastProvider';
import { useOnReply } from '../actions/postActions';

/** Choosing an answer and sending it. `selected` is its position, or -1. */
export function usePollCard(poll: AssessmentPoll) {
  const client = useApolloClient();
  const showToast = useToast();
  const { busy: loading, run } = useOneAtATime();
  const [selected, onSelect] = useState(-1);
  const variables = { id: poll.id };

  /** Checks whether the vote has arrived although its answer was lost. */
  const isTaken = async () => {
    // Has to finish before the read below, which looks only in the cache.
    await refresh(client, ASSESSMENT, variables);
    const held = client.readQuery({ query: ASSESSMENT, variables });
    return optional(cleanAssessmentPollV2(held?.assessment))?.votedByCurrentUser;
  };

  const vote = async () => {
    try {
      // Votes are sent as positions in a list: the second answer gives { votes: [1] }.
      const input = { votes: [selected] };
      await client.mutate({ mutation: CREATE_ASSESSMENT_RESPONSE, variables: { ...variables, input } });
    } catch {
      if (!(await isTaken())) showToast('We’re having trouble sending your vote right now. Please try again.');
    }
  };
  return { selected, loading, onSelect, onSubmit: () => void run(vote), onPress: useOnReply(poll).onCardPress };
}

export type Voting = ReturnType<typeof usePollCard>;
