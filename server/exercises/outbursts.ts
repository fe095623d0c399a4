/*
 * Describes a log of one outburst in three pages: its intensity, the steps that worked and how the
 * member felt. The steps question is the one that drives the tips. The two ratings are averaged
 * across logs, while the steps are not counted. The first page asks for more than the time, so
 * details keeps it in the summary.
 */
import type { Survey } from './survey';

/**
 * Each step has one rule below under missing, so a new step needs a rule of its own to bring tips.
 */
const STEPS = [
  'PROJECT_CALM',
  'ASK_FOR_SPACE',
  'READY_TO_TALK_CLUES',
  'START_THE_CONVERSATION',
  'ENCOURAGE_WITH_PRAISE',
] as const;
const question = 'MO_WHICH_STEPS_WORKED_WELL';

/**
 * A blank answer to the steps question names no step, so all five rules fit;
 * PROJECT_CALM|ASK_FOR_SPACE leaves three. Intensities of 4, 3 and 2, oldest first, average 3,
 * which is 25% below the first.
 */
export const outbursts: Survey = {
  completedBy: 2310,
  loggedAt: ['MO_DATE_OF_OUTBURST', 'MO_TIME_OF_OUTBURST'],
  pages: [
    {
      key: 'MO_PAGE_1',
      questions: [
        { key: 'MO_DATE_OF_OUTBURST', type: 'DATE' },
        { key: 'MO_TIME_OF_OUTBURST', type: 'TIME', isOptional: true },
        { key: 'MO_INTENSITY_OF_OUTBURST', type: 'SCALE', isSummed: true },
      ],
    },
    { key: 'MO_PAGE_2', questions: [{ key: question, type: 'MULTI_SELECT', options: STEPS, isOptional: true }] },
    {
      key: 'MO_PAGE_3',
      questions: [
        { key: 'MO_HOW_DID_YOU_FEEL', type: 'SCALE', isSummed: true },
        { key: 'MO_YOUR_NOTES', type: 'FREE_TEXT', isOptional: true },
      ],
    },
  ],
  // Suggest the steps that the member did not say worked.
  tips: [
    { question, missing: 'PROJECT_CALM', tips: ['MO_FAKE_IT_TILL_YOU_MAKE_IT', 'MO_CHECK_IN_WITH_SELF'] },
    { question, missing: 'ASK_FOR_SPACE', tips: ['MO_STAY_CLOSE', 'MO_BE_READY_TO_TAG_TEAM'] },
    { question, missing: 'READY_TO_TALK_CLUES', tips: ['MO_AVOID_STAND_OFFS'] },
    {
      question,
      missing: 'START_THE_CONVERSATION',
      tips: ['MO_ASK_OPEN_ENDED_QUESTIONS', 'MO_BE_OKAY_WITH_NOT_KNOWING'],
    },
    { question, missing: 'ENCOURAGE_WITH_PRAISE', tips: ['MO_USE_PRAISE_AS_MAP', 'MO_DO_NOT_JUST_SAY_GREAT'] },
  ],
  commonTips: ['MO_PRACTICE_SELF_CARE', 'NOTICE_WHAT_WORKED'],
  samples: [
    {
      MO_TIME_OF_OUTBURST: '17:05',
      MO_INTENSITY_OF_OUTBURST: '4',
      MO_WHICH_STEPS_WORKED_WELL: 'PROJECT_CALM|ASK_FOR_SPACE',
      MO_HOW_DID_YOU_FEEL: '3',
      MO_YOUR_NOTES:
        'Homework again. Once I sat down on the floor and stopped talking, it took about ten minutes until she came over by herself.',
    },
    {
      MO_TIME_OF_OUTBURST: '08:10',
      MO_INTENSITY_OF_OUTBURST: '3',
      MO_WHICH_STEPS_WORKED_WELL: '',
      MO_HOW_DID_YOU_FEEL: '4',
      MO_YOUR_NOTES: 'Shoes.',
    },
    {
      MO_TIME_OF_OUTBURST: '',
      MO_INTENSITY_OF_OUTBURST: '2',
      MO_WHICH_STEPS_WORKED_WELL: 'ENCOURAGE_WITH_PRAISE|PROJECT_CALM',
      MO_HOW_DID_YOU_FEEL: '2',
      MO_YOUR_NOTES: '',
    },
  ],
};
