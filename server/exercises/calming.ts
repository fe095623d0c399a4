/*
 * Describes a log of calming down, with a rating from 1 to 5 before and another after. Between
 * them come three open questions that also take the member's own words. Only the two ratings are
 * summed, so the open answers appear in a response but not in its aggregates. The page with date
 * and time is left out of the summary in details, where the first page shown is number 2.
 */
import type { Survey } from './survey';

/**
 * Offered by all three open questions, and each pairing with a question has its own tip rule.
 */
const NOT_DONE = ['CD_NOT_SURE', 'CD_SKIPPED'];
/**
 * Already holds the NOT_DONE choices, whereas the other two lists get them where their questions
 * are defined.
 */
const BODY = ['CD_TENSE', 'CD_HEART_RACING', 'CD_BLOOD_PRESSURE', 'CD_HEAD_STOMACH_HURT', 'CD_BREATHING', ...NOT_DONE];
const THOUGHTS = ['CD_TIRED_OF_THIS', 'CD_TERRIBLE_PARENT', 'CD_CHILD_AWFUL', 'CD_UNFAIR', 'CD_NEVER_BETTER'];
/**
 * Since the question is open, other text passes too, but a bar in it splits it into two choices.
 */
const ACTIVITIES = ['CD_DEEP_BREATHING', 'CD_COUNTING_BACKWARDS', 'CD_ISOMETRIC_EXERCISE', 'CD_MEDITATION'];

/**
 * Three logs made from the samples have end ratings 2, 3 and 3, oldest first: the average is 2.67,
 * which is 33% above the first.
 */
export const calming: Survey = {
  completedBy: 1840,
  loggedAt: ['CD_DATE_OF_REACTION', 'CD_TIME_OF_REACTION'],
  pages: [
    {
      key: 'CD_PAGE_1',
      questions: [
        { key: 'CD_DATE_OF_REACTION', type: 'DATE' },
        { key: 'CD_TIME_OF_REACTION', type: 'TIME', isOptional: true },
      ],
    },
    { key: 'CD_PAGE_2', questions: [{ key: 'CD_INTENSITY_BEFORE_SHIFT', type: 'SCALE', isSummed: true }] },
    {
      key: 'CD_PAGE_3',
      questions: [{ key: 'CD_GOING_ON_IN_BODY', type: 'MULTI_SELECT', options: BODY, isOpen: true }],
    },
    {
      key: 'CD_PAGE_4',
      questions: [
        { key: 'CD_GOING_ON_IN_YOUR_HEAD', type: 'MULTI_SELECT', options: [...THOUGHTS, ...NOT_DONE], isOpen: true },
      ],
    },
    {
      key: 'CD_PAGE_5',
      questions: [
        { key: 'CD_WHAT_CALMING_ACTIVITY', type: 'MULTI_SELECT', options: [...ACTIVITIES, ...NOT_DONE], isOpen: true },
      ],
    },
    { key: 'CD_PAGE_6', questions: [{ key: 'CD_INTENSITY_END_SHIFT', type: 'SCALE', isSummed: true }] },
  ],
  tips: [
    { question: 'CD_GOING_ON_IN_BODY', answer: 'CD_SKIPPED', tips: ['KEEP_CHECKING_IN'] },
    { question: 'CD_GOING_ON_IN_BODY', answer: 'CD_NOT_SURE', tips: ['KNOW_YOUR_RESTING_HEARTRATE'] },
    { question: 'CD_GOING_ON_IN_YOUR_HEAD', answer: 'CD_SKIPPED', tips: ['KEEP_THOUGHT_DIARY'] },
    { question: 'CD_GOING_ON_IN_YOUR_HEAD', answer: 'CD_NOT_SURE', tips: ['DO_NOT_JUDGE_THOUGHTS'] },
    { question: 'CD_WHAT_CALMING_ACTIVITY', answer: 'CD_SKIPPED', tips: ['PRACTICE_DEEP_BREATHING'] },
    { question: 'CD_WHAT_CALMING_ACTIVITY', answer: 'CD_NOT_SURE', tips: ['TRY_OTHER_CALMING_STRATEGIES'] },
  ],
  commonTips: ['BUILD_MUSCLE_MEMORY', 'REPEAT_YOUR_MANTRA', 'NOTICE_WHAT_WORKED'],
  samples: [
    {
      CD_TIME_OF_REACTION: '18:40',
      CD_INTENSITY_BEFORE_SHIFT: '4',
      CD_GOING_ON_IN_BODY: 'CD_TENSE|CD_BREATHING',
      CD_GOING_ON_IN_YOUR_HEAD: 'CD_TIRED_OF_THIS',
      CD_WHAT_CALMING_ACTIVITY: 'CD_DEEP_BREATHING',
      CD_INTENSITY_END_SHIFT: '2',
    },
    {
      CD_TIME_OF_REACTION: '07:15',
      CD_INTENSITY_BEFORE_SHIFT: '5',
      CD_GOING_ON_IN_BODY: 'CD_HEART_RACING',
      CD_GOING_ON_IN_YOUR_HEAD: 'CD_NOT_SURE',
      CD_WHAT_CALMING_ACTIVITY: 'CD_MEDITATION|Ran cold water over my hands',
      CD_INTENSITY_END_SHIFT: '3',
    },
    {
      CD_TIME_OF_REACTION: '',
      CD_INTENSITY_BEFORE_SHIFT: '3',
      CD_GOING_ON_IN_BODY: 'CD_SKIPPED',
      CD_GOING_ON_IN_YOUR_HEAD: 'CD_NEVER_BETTER|CD_UNFAIR',
      CD_WHAT_CALMING_ACTIVITY: 'CD_COUNTING_BACKWARDS',
      CD_INTENSITY_END_SHIFT: '3',
    },
  ],
};
