import type { BHQuestionKey } from '@/base/enums';

/** What a question is called in the log, its summary, the insights and the reasons for tips. */
type Titles = Record<'log' | 'summary' | 'insights' | 'tip', string>;

/** The log's questions, in their order. The server says which comes next, and its answers. */
export const questions: { [Key in BHQuestionKey]?: Titles } = {
  WHAT_WAS_THE_BEHAVIOR: {
    log: 'What was your child’s challenging behavior?',
    summary: 'Behavior:',
    insights: 'Most common behavioral challenges:',
    tip: 'Because the behavior was:',
  },
  WHERE_WHERE_YOU: {
    log: 'Where was your child when this happened?',
    summary: 'Where:',
    insights: 'Most common locations:',
    tip: 'Because the location was:',
  },
  WHEN_BEHAVIOR: {
    log: 'What time of day did the behavior happen?',
    summary: 'When:',
    insights: 'Most common time of day:',
    tip: 'Because the timing was:',
  },
  WHO_WAS_THERE: {
    log: 'Who else was there?',
    summary: 'Who was around:',
    insights: 'Most common people who were around:',
    tip: 'Because your child was with:',
  },
  WHAT_WAS_HAPPENING: {
    log: 'What else was happening?',
    summary: 'What else:',
    insights: 'Most common details:',
    tip: 'Because a key detail was:',
  },
};

export const questionKeys = Object.keys(questions) as BHQuestionKey[];
