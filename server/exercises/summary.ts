/*
 * Turns stored responses into timestamps, ordered lists and aggregates. The finished responses of
 * an exercise come from completed with the latest first, and average relies on that order. The
 * aggregates alone come from overall, while summary sets one response's answers beside the
 * aggregates of all completed ones and adds tips, a next exercise and a result.
 */
import type { BHSurveyKey } from '../../src/base/enums';
import type { Context } from '../community';
import { isCompleted, pagesOf, responsesOf, type Response } from './responses';
import type { Answers, Question, Survey } from './survey';
import { surveyOf } from './surveys';
import { nextExercise, tipsFor } from './tips';

const pad = (value: number) => String(value).padStart(2, '0');
/**
 * Uses UTC to agree with the time that timestampOf cuts from the ISO text. Months count from 0,
 * hence the added 1.
 */
export const dayOf = (date: Date) =>
  `${pad(date.getUTCMonth() + 1)}/${pad(date.getUTCDate())}/${date.getUTCFullYear()}`;

/** "MM/dd/yyyy HH:mm": the logged date and time, or else when the response was started. */
export function timestampOf({ survey, answers, created_at }: Response) {
  const [date, time] = surveyOf(survey).loggedAt ?? [];
  const started = new Date(created_at);
  // A blank text falls back like a missing one, so a log without a time counts from 00:00.
  return date && time
    ? `${answers[date] || dayOf(started)} ${answers[time] || '00:00'}`
    : `${dayOf(started)} ${created_at.slice(11, 16)}`;
}

/** Puts the year first, so that the text sorts by time. */
const order = (response: Response) => timestampOf(response).replace(/(\d+)\/(\d+)\/(\d+)/, '$3/$1/$2');

/** Completed responses, the latest logged first. */
export const completed = (context: Context, survey: string) =>
  responsesOf(context)
    .filter((response) => response.survey === survey && isCompleted(response))
    .sort((a, b) => order(b).localeCompare(order(a)) || b.id - a.id);

/**
 * Divides by 1 for an empty list, which gives 0 and not NaN.
 */
const mean = (numbers: number[]) => numbers.reduce((sum, one) => sum + one, 0) / (numbers.length || 1);

/** The average of a scale, with its change in per cent since the first log. */
function average(values: string[]) {
  // Blanks are removed first, since Number would turn them into 0 and lower the average.
  const numbers = values.filter(Boolean).map(Number);
  // The last number is the earliest log. With 2, 3 and 4 the mean is 3 and the change from 4 is
  // -25%.
  const first = numbers.at(-1);
  const aggregate = mean(numbers);
  return { aggregate_type: 'AVERAGE', aggregate, percentage_change: first ? ((aggregate - first) / first) * 100 : 0 };
}

/** How often each choice was taken, the most frequent first. */
function count(values: string[]) {
  const counts = new Map<string, number>();
  for (const value of values.flatMap((text) => text.split('|')).filter(Boolean))
    counts.set(value, (counts.get(value) ?? 0) + 1);
  // The sort is stable, so equal counts stay in the order first met, starting from the latest
  // response. The answers YOU and YOU|SIBLING give YOU 2 and SIBLING 1.
  const aggregate = [...counts].map(([value, times]) => ({ value, count: times })).sort((a, b) => b.count - a.count);
  return { aggregate_type: 'COUNT', aggregate, percentage_change: 0 };
}

const summed = ({ pages }: Survey) => pages.flatMap((page) => page.questions).filter((question) => question.isSummed);

const sumUp = ({ key, type }: Question, responses: Response[]) => {
  // A missing answer becomes blank, which average and count both leave out.
  const values = responses.map(({ answers }) => answers[key] ?? '');
  return { key, ...(type === 'SCALE' ? average(values) : count(values)) };
};

export function overall(context: Context, survey_key: string) {
  const responses = completed(context, survey_key);
  const questions = summed(surveyOf(survey_key));
  return {
    survey_key,
    number_of_responses: responses.length,
    question_summary: responses.length ? questions.map((question) => sumUp(question, responses)) : [],
  };
}

/** A list for questions that take several choices. */
const given = ({ key, type }: Question, answers: Answers) =>
  type === 'MULTI_SELECT' ? (answers[key] ?? '').split('|').filter(Boolean) : (answers[key] ?? null);

export function summary(context: Context, response: Response) {
  const survey = surveyOf(response.survey);
  // The response itself may be unfinished, and then it isn't part of these.
  const responses = completed(context, response.survey);
  const next = nextExercise(context, response.survey as BHSurveyKey);
  return {
    survey_key: response.survey,
    number_of_responses: responses.length,
    response_timestamp: timestampOf(response),
    question_summary: summed(survey).map((question) => {
      const { key, aggregate, aggregate_type } = sumUp(question, responses);
      return { key, response: given(question, response.answers), aggregate, aggregate_type };
    }),
    tips: tipsFor(context, survey, response),
    resources: next ? [{ resource_key: next }] : [],
    result: survey.result ? { result_key: survey.result(response.answers) } : null,
    pages: pagesOf(response),
  };
}
