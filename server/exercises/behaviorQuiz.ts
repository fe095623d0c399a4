/*
 * Builds a short quiz from one table that ties each antecedent to its consequence question. The
 * table gives both the options of the antecedent question and the conditional pages, so a new row
 * extends both. The path has two pages until an antecedent is chosen and then three. The two
 * answers together form the result key.
 */
import type { BHQuestionKey, BHResultKey } from '../../src/base/enums';
import type { Page, Survey } from './survey';

const antecedent = 'WHAT_WAS_THE_ANTECEDENT';
/**
 * Serves both as an antecedent, which leads to the emotions question, and as the last option of
 * each consequence question.
 */
const OTHER = 'SOMETHING_ELSE';
const TASK = ['DELAYED', 'FOLLOWED_THROUGH'];
const WISH = ['GOT_WHAT_THEY_WANTED', 'DID_NOT_GET_WHAT_THEY_WANTED'];

/** Which question about the consequence is asked depends on what came before the behavior. */
const consequences: { key: BHQuestionKey; after: string[]; options: string[] }[] = [
  { key: 'CONSEQUENCES_TRANSITIONING', after: ['ASKED_TO_DO', 'TRANSITIONING'], options: TASK },
  { key: 'CONSEQUENCES_TOLD_NO', after: ['TOLD_NO'], options: WISH },
  { key: 'CONSEQUENCES_BIO_NEED', after: ['BIO_NEED'], options: ['GIVEN_A_SNACK', 'REFUSED_SNACK'] },
  {
    key: 'CONSEQUENCES_EMOTIONS',
    after: ['EMOTIONS', OTHER],
    options: [...TASK, ...WISH, 'GOT_ATTENTION', 'DID_NOT_GET_ATTENTION'],
  },
];

const consequencePage = ({ key, after, options }: (typeof consequences)[number]): Page => ({
  questions: [{ key, type: 'SINGLE_SELECT', options: [...options, OTHER] }],
  // Before the antecedent is answered the empty string matches no row, so no consequence page is
  // in the path.
  when: (answers) => after.includes(answers[antecedent] ?? ''),
});

export const behaviorQuiz: Survey = {
  completedBy: 940,
  pages: [
    { questions: [{ key: 'THINK_ABOUT_A_BEHAVIOR_TEXT', type: 'FREE_TEXT', isOptional: true }] },
    {
      questions: [{ key: antecedent, type: 'SINGLE_SELECT', options: consequences.flatMap(({ after }) => after) }],
    },
    ...consequences.map(consequencePage),
  ],
  tips: [
    { question: antecedent, answer: 'ASKED_TO_DO', tips: ['START_WITH_SMALL_REQUESTS', 'GIVE_ONE_STEP_DIRECTIONS'] },
    { question: antecedent, answer: 'TOLD_NO', tips: ['STICK_TO_YOUR_DECISION', 'TRY_NOT_TO_GIVE_IN'] },
    { question: antecedent, answer: 'BIO_NEED', tips: ['THINK_AHEAD_OF_HUNGER'] },
    { question: antecedent, answer: 'EMOTIONS', tips: ['PUT_FEELINGS_INTO_WORDS', 'BIG_FEELINGS_HAPPEN'] },
    { question: antecedent, answer: 'TRANSITIONING', tips: ['AVOID_ABRUPT_CHANGES', 'USE_A_PICTURE_SCHEDULE'] },
    { question: antecedent, answer: OTHER, tips: ['LOOK_FOR_PATTERNS_WITH_PEOPLE'] },
  ],
  commonTips: ['STAY_THE_COURSE', 'TAKE_TIME_TO_OBSERVE_AND_PROCESS'],
  result(answers) {
    // Takes the first consequence with an answer that isn't blank. Sending the antecedent again by
    // itself makes answer drop the old consequence. TOLD_NO with GOT_WHAT_THEY_WANTED gives
    // ANT_TOLD_NO_AND_CON_GOT_WHAT_THEY_WANTED.
    const page = consequences.find(({ key }) => answers[key]);
    return `ANT_${answers[antecedent]}_AND_CON_${page && answers[page.key]}` as BHResultKey;
  },
  samples: [
    {
      THINK_ABOUT_A_BEHAVIOR_TEXT: '',
      WHAT_WAS_THE_ANTECEDENT: 'TOLD_NO',
      CONSEQUENCES_TOLD_NO: 'GOT_WHAT_THEY_WANTED',
    },
    { THINK_ABOUT_A_BEHAVIOR_TEXT: '', WHAT_WAS_THE_ANTECEDENT: 'EMOTIONS', CONSEQUENCES_EMOTIONS: 'GOT_ATTENTION' },
  ],
};
