/*
 * Builds an exercise in which three choice questions each lead to a free text page about the
 * option taken, so that the path grows from 5 pages to 8 once all three are answered.
 */
import type { BHQuestionKey } from '../../src/base/enums';
import type { Page, Survey } from './survey';

/** A question about the example, followed by a page for the chosen answer. */
const pagesFor = (part: string, options: string[]): Page[] => {
  const key = `WHAT_${part}` as BHQuestionKey;
  return [
    { questions: [{ key, type: 'SINGLE_SELECT', options }] },
    ...options.map((option): Page => ({
      questions: [{ key: `${part}_PICKED_${option}` as BHQuestionKey, type: 'FREE_TEXT', isOptional: true }],
      // False for all four options until the choice is answered, and then true for one, so
      // RODE_BUS brings in only BEHAVIOR_PICKED_RODE_BUS.
      when: (answers) => answers[key] === option,
    })),
  ];
};

export const behaviorPractice: Survey = {
  completedBy: 0,
  pages: [
    { questions: [{ key: 'ABCS', type: 'FREE_TEXT', isOptional: true }] },
    { questions: [{ key: 'PRACTICE_SCENARIO', type: 'FREE_TEXT', isOptional: true }] },
    ...pagesFor('ANTECEDENT', ['SOOTHING', 'WATCHING_SHOW', 'SLAMMED_DOOR', 'ARGUMENT']),
    ...pagesFor('BEHAVIOR', ['FELT_EMBARRASSED', 'FELT_ANGRY', 'RAN_TO_ROOM', 'RODE_BUS']),
    ...pagesFor('CONSEQUENCE', ['FELT_BAD', 'GOT_HUG', 'DID_NOT_SLEEP_WELL', 'HAD_ARGUMENT']),
  ],
  tips: [],
  commonTips: [],
  samples: [],
};
