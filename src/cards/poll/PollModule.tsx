import type { AssessmentPoll } from '@/data/poll/pollMapper';
import { useHeldRecord } from '../item/heldRecord';
import { PollCard, PollCardWhite } from './PollCard';
import { usePollCard } from './PollCardHooks';
import { PollResult, PollResultWhite } from './PollResult';

type Props = AssessmentPoll & {
  /** "card" for feeds, "screen" for the poll's own screen. */
  cardType: 'card' | 'screen';
};

/** Shows the answers to choose from, and after the user's vote the results. */
export function PollModule({ cardType, ...given }: Props) {
  const { held: poll = given } = useHeldRecord<AssessmentPoll>(given);
  const { onPress, ...voting } = usePollCard(poll);
  if (cardType !== 'card')
    return poll.votedByCurrentUser ? <PollResultWhite {...poll} /> : <PollCardWhite {...voting} poll={poll} />;
  if (poll.votedByCurrentUser) return <PollResult {...poll} onPress={onPress} />;
  return <PollCard {...voting} poll={poll} onPress={onPress} />;
}
