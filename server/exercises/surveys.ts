import type { BHSurveyKey } from '../../src/base/enums';
import { BadRequest } from '../call';
import { calming } from './calming';
import { outbursts } from './outbursts';
import { rating } from './rating';
import type { Survey } from './survey';

/** The exercises that can be answered; the others are still to come. */
export const surveys: Partial<Record<BHSurveyKey, Survey>> = {
  MANAGING_OUTBURSTS: outbursts,
  CALM_DOWN: calming,
  RATING_AND_REVIEW: rating,
};

export function surveyOf(key: string): Survey {
  const survey = Object.hasOwn(surveys, key) && surveys[key as BHSurveyKey];
  if (!survey) throw new BadRequest(`There is no survey "${key}", only ${Object.keys(surveys).join(', ')}.`);
  return survey;
}
