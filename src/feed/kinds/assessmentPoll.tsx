/*
 * Draws an assessment poll as a card, keyed by the poll's id.
 */
import { PollModule } from '@/cards/poll/PollModule';
import type { AssessmentPoll } from '@/data/poll/pollMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    assessment_poll: { poll: AssessmentPoll };
  }
}

export const assessmentPoll: FeedKind<'assessment_poll'> = {
  key: ({ poll }) => poll.id,
  box: 'card',
  // The poll's fields become props; `cardType` comes last, so it overrides a field of that name.
  draw: ({ poll }) => <PollModule {...poll} cardType="card" />,
};
