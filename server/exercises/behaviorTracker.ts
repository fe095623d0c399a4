/*
 * Describes a log of one behavior: when it happened, what it was, where, who was there and what
 * was going on. None of its six pages has a condition, so the path length is fixed and the date
 * page alone gives a progress of 1/6. The five choice questions are counted across a member's
 * completed logs. The option strings are repeated in the tip rules and samples, so a renamed
 * option has to change in all of these places.
 */
import type { Survey } from './survey';

/**
 * One choice is taken from this list, so problemOf compares the whole answer and refuses two names
 * joined by a bar. FELT_OVERLOADED, HAD_MELTDOWN, ANGRY_OUTBURST and MISPLACED have no tip rule
 * here.
 */
const BEHAVIORS = [
  'DID_NOT_LISTEN',
  'FELT_OVERLOADED',
  'HAD_MELTDOWN',
  'WAS_HARD_ON_SELF',
  'ANGRY_OUTBURST',
  'PUT_THINGS_OFF',
  'TOO_MUCH_ENERGY',
  'MISPLACED',
  'REFUSED_TO_DO',
];
/**
 * Tip rules hold these names as plain strings, so the compiler doesn't catch a name that differs
 * between the list and a rule.
 */
const PLACES = [
  'HOME',
  'SCHOOL',
  'PLAYGROUND',
  'EXTRACURRICULAR',
  'PLAYDATE_PARTY',
  'RESTAURANT',
  'STORE',
  'TRAVELING',
  'NEW_LOCATION',
];
/**
 * Several may be chosen, and each counts by itself: YOU|SIBLING adds one to YOU and one to
 * SIBLING.
 */
const PEOPLE = [
  'YOU',
  'OTHER_CAREGIVER',
  'BABYSITTER',
  'TEACHER',
  'SIBLING',
  'FRIEND',
  'PET',
  'OTHER_PERSON',
  'NO_ONE',
];
/**
 * An answer can meet several tip rules at once, as CROWDS|LOUD_NOISES|TOLD_NO does with three.
 * SOCIAL_SITUATION has none.
 */
const DETAILS = [
  'HOMEWORK',
  'ACADEMICS',
  'SCREEN_TIME',
  'TRANSITIONS',
  'LOUD_NOISES',
  'CROWDS',
  'SOCIAL_SITUATION',
  'BULLYING',
  'TOLD_NO',
];

/**
 * The samples leave out BT_DATE because giveLogs fills in the first loggedAt key. A blank BT_TIME
 * shows as 00:00 in the timestamp, so such a log sorts as the start of its day.
 */
export const behaviorTracker: Survey = {
  completedBy: 1270,
  loggedAt: ['BT_DATE', 'BT_TIME'],
  pages: [
    {
      questions: [
        { key: 'BT_DATE', type: 'DATE' },
        { key: 'BT_TIME', type: 'TIME', isOptional: true },
      ],
    },
    { questions: [{ key: 'WHAT_WAS_THE_BEHAVIOR', type: 'SINGLE_SELECT', options: BEHAVIORS, isSummed: true }] },
    { questions: [{ key: 'WHERE_WHERE_YOU', type: 'SINGLE_SELECT', options: PLACES, isSummed: true }] },
    {
      questions: [
        {
          key: 'WHEN_BEHAVIOR',
          type: 'SINGLE_SELECT',
          options: ['MORNING', 'AFTERNOON', 'EVENING'],
          isSummed: true,
        },
      ],
    },
    { questions: [{ key: 'WHO_WAS_THERE', type: 'MULTI_SELECT', options: PEOPLE, isSummed: true }] },
    { questions: [{ key: 'WHAT_WAS_HAPPENING', type: 'MULTI_SELECT', options: DETAILS, isSummed: true }] },
  ],
  // Tips go by the situation, which says more than the behavior.
  tips: [
    { question: 'WHAT_WAS_HAPPENING', answer: 'HOMEWORK', tips: ['END_HOMEWORK_BATTLES', 'START_WITH_EASY_TASK'] },
    { question: 'WHAT_WAS_HAPPENING', answer: 'SCREEN_TIME', tips: ['HELP_SCREEN_TIME_TRANSISTION'] },
    { question: 'WHAT_WAS_HAPPENING', answer: 'BULLYING', tips: ['IS_TEASING_BULLYING', 'KNOW_THE_FACTS'] },
    { question: 'WHAT_WAS_HAPPENING', answer: 'LOUD_NOISES', tips: ['LEARN_ABOUT_NOISE_SENSITIVITY'] },
    { question: 'WHAT_WAS_HAPPENING', answer: 'TRANSITIONS', tips: ['AVOID_ABRUPT_CHANGES'] },
    { question: 'WHAT_WAS_HAPPENING', answer: 'ACADEMICS', tips: ['TEST_ANXIETY'] },
    { question: 'WHAT_WAS_HAPPENING', answer: 'CROWDS', tips: ['FOCUS_ON_SENSORY'] },
    { question: 'WHAT_WAS_HAPPENING', answer: 'TOLD_NO', tips: ['THINK_ABOUT_WHEN_YOU_SAY_NO'] },
    { question: 'WHO_WAS_THERE', answer: 'SIBLING', tips: ['STAY_OUT_SQUABBLES'] },
    { question: 'WHO_WAS_THERE', answer: 'PET', tips: ['DEVELOP_PET_ROUTINE'] },
    { question: 'WHERE_WHERE_YOU', answer: 'STORE', tips: ['SHOP_WITH_LOW_TRAFFIC'] },
    { question: 'WHERE_WHERE_YOU', answer: 'PLAYGROUND', tips: ['UNDERSTAND_PLAYGROUND_CHALLENGES'] },
    { question: 'WHERE_WHERE_YOU', answer: 'TRAVELING', tips: ['TROUBLESHOOT_TRAVEL'] },
    { question: 'WHERE_WHERE_YOU', answer: 'RESTAURANT', tips: ['RESEARCH_SENSORY_FRIENDLY'] },
    { question: 'WHEN_BEHAVIOR', answer: 'MORNING', tips: ['START_NIGHT_BEFORE'] },
    { question: 'WHEN_BEHAVIOR', answer: 'EVENING', tips: ['HELP_WIND_DOWN'] },
    { question: 'WHAT_WAS_THE_BEHAVIOR', answer: 'DID_NOT_LISTEN', tips: ['GIVE_ONE_STEP_DIRECTIONS'] },
    { question: 'WHAT_WAS_THE_BEHAVIOR', answer: 'REFUSED_TO_DO', tips: ['FIND_ROOT_OF_REFUSAL'] },
    { question: 'WHAT_WAS_THE_BEHAVIOR', answer: 'PUT_THINGS_OFF', tips: ['BREAK_DOWN_BIG_TASKS'] },
    { question: 'WHAT_WAS_THE_BEHAVIOR', answer: 'TOO_MUCH_ENERGY', tips: ['PLAN_MOVEMENT_BREAKS'] },
    { question: 'WHAT_WAS_THE_BEHAVIOR', answer: 'WAS_HARD_ON_SELF', tips: ['GIVE_CHILD_MANTRA'] },
  ],
  commonTips: ['REMEMBER_ITS_A_PUZZLE', 'SHARE_AND_COMPARE'],
  samples: [
    {
      BT_TIME: '16:30',
      WHAT_WAS_THE_BEHAVIOR: 'PUT_THINGS_OFF',
      WHERE_WHERE_YOU: 'HOME',
      WHEN_BEHAVIOR: 'AFTERNOON',
      WHO_WAS_THERE: 'YOU|SIBLING',
      WHAT_WAS_HAPPENING: 'HOMEWORK|SCREEN_TIME',
    },
    {
      BT_TIME: '',
      WHAT_WAS_THE_BEHAVIOR: 'HAD_MELTDOWN',
      WHERE_WHERE_YOU: 'STORE',
      WHEN_BEHAVIOR: 'AFTERNOON',
      WHO_WAS_THERE: 'YOU',
      WHAT_WAS_HAPPENING: 'CROWDS|LOUD_NOISES|TOLD_NO',
    },
    {
      BT_TIME: '07:20',
      WHAT_WAS_THE_BEHAVIOR: 'PUT_THINGS_OFF',
      WHERE_WHERE_YOU: 'HOME',
      WHEN_BEHAVIOR: 'MORNING',
      WHO_WAS_THERE: 'OTHER_CAREGIVER|PET',
      WHAT_WAS_HAPPENING: 'TRANSITIONS',
    },
  ],
};
