/*
 * Maps each survey key to its survey, and looks one up for a key that arrives as plain text.
 */
import type { BHSurveyKey } from '../../src/base/enums';
import { BadRequest } from '../call';
import { behaviorPractice } from './behaviorPractice';
import { behaviorQuiz } from './behaviorQuiz';
import { behaviorTracker } from './behaviorTracker';
import { calming } from './calming';
import { outbursts } from './outbursts';
import { rating } from './rating';
import type { Survey } from './survey';

export const surveys: Record<BHSurveyKey, Survey> = {
  MANAGING_OUTBURSTS: outbursts,
  CALM_DOWN: calming,
  BEHAVIOR_TRACKER: behaviorTracker,
  DECODING_BEHAVIOR: behaviorQuiz,
  DECODING_BEHAVIOR_PRACTICE: behaviorPractice,
  RATING_AND_REVIEW: rating,
};

export function surveyOf(key: string): Survey {
  // hasOwn keeps inherited names such as "toString" from passing as surveys; the cast to
  // BHSurveyKey holds only after that check.
  const survey = Object.hasOwn(surveys, key) && surveys[key as BHSurveyKey];
  if (!survey) throw new BadRequest(`There is no survey "${key}", only ${Object.keys(surveys).join(', ')}.`);
  return survey;
}
