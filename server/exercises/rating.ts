/*
 * Describes a one-page review in which only the subject is counted and the ratings are left out of
 * the aggregates.
 */
import type { Survey } from './survey';

/**
 * Without loggedAt the timestamp is the start of the response. An answer to one question completes
 * it, as there is no other page.
 */
export const rating: Survey = {
  completedBy: 0,
  pages: [
    {
      questions: [
        {
          key: 'REVIEW_OF',
          type: 'SINGLE_SELECT',
          options: [
            'MANAGING_OUTBURSTS',
            'CALM_DOWN',
            'BEHAVIOR_TRACKER',
            'DECODING_BEHAVIOR',
            'ALL_EXERCISES',
            'FEEDBACK',
          ],
          isSummed: true,
        },
        { key: 'HOW_USEFUL', type: 'SCALE', isOptional: true },
        { key: 'TELL_US_MORE', type: 'FREE_TEXT', isOptional: true },
        { key: 'HOW_DISAPPOINTED', type: 'SCALE', isOptional: true },
        { key: 'HOW_CONFIDENT', type: 'SCALE', isOptional: true },
      ],
    },
  ],
  tips: [],
  commonTips: [],
  samples: [{ REVIEW_OF: 'CALM_DOWN', HOW_USEFUL: '5', TELL_US_MORE: '', HOW_DISAPPOINTED: '', HOW_CONFIDENT: '' }],
};
