import type { AssessmentPoll } from '@/data/poll/pollMapper';
import { useHeldRecord } from '../item/heldRecord';
import { PollCard, PollCardWhite } from './PollCard';
import { usePollCard } from './PollCardHooks';
import { PollResult, PollResultWhite } from './PollResult';

type Props = AssessmentPoll & {
  /** As in a feed, or as on the poll's own screen. */
  cardType: 'card' | 'screen';
};

/** A poll: its answers until the user has voted, then what all have voted. */
export function PollModule({ cardType, ...given }: Props) {
  const { held: poll = given } = useHeldRecord<AssessmentPoll>(given);
  const { onPress, ...voting } = usePollCard(poll);
  if (cardType !== 'card')
    return poll.votedByCurrentUser ? <PollResultWhite {...poll} /> : <PollCardWhite {...voting} poll={poll} />;
  if (poll.votedByCurrentUser) return <PollResult {...poll} onPress={onPress} />;
  return <PollCard {...voting} poll={poll} onPress={onPress} />;
}
