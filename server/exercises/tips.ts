import { BHTipKey, type BHSurveyKey } from '../../src/base/enums';
import { BadRequest } from '../call';
import type { Context } from '../community';
import { isCompleted, responsesOf, type Response } from './responses';
import type { Answers, Survey, TipRule } from './survey';

const keys = Object.keys(BHTipKey) as BHTipKey[];

type Note = { id: number; note: string };
/** Notes by tip, the latest saved tip last. */
export type SavedTips = Map<number, Note[]>;

export function savedTipsOf({ world, me }: Context): SavedTips {
  if (!world.savedTips.has(me.id)) world.savedTips.set(me.id, new Map());
  return world.savedTips.get(me.id)!;
}

/** A tip's id is its position among the keys, from 1. */
export const shownTip = (context: Context, id: number) => ({
  id,
  tip_key: keys[id - 1]!,
  saved: savedTipsOf(context).has(id),
});

export function readTipId(text: string) {
  const id = Number(text);
  if (!keys[id - 1]) throw new BadRequest(`There is no tip ${text}.`);
  return id;
}

function fits({ question, answer, missing }: TipRule, answers: Answers) {
  const choices = (answers[question] ?? '').split('|');
  return missing ? !choices.includes(missing) : choices.includes(answer!);
}

/** Up to two tips: first those that the answers call for, then common ones. */
export function tipsFor(context: Context, { tips, commonTips }: Survey, { id, answers }: Response) {
  const reasoned = tips
    .filter((rule) => fits(rule, answers))
    .map((rule) => ({
      key: rule.tips[id % rule.tips.length]!, // varies from log to log
      why: [{ question_key: rule.question, response: rule.missing ?? rule.answer }],
    }));
  return [...reasoned, ...commonTips.map((key) => ({ key, why: [] }))]
    .slice(0, 2)
    .map(({ key, why }) => ({ ...shownTip(context, keys.indexOf(key) + 1), why }));
}

const EXERCISES: BHSurveyKey[] = ['MANAGING_OUTBURSTS', 'CALM_DOWN', 'BEHAVIOR_TRACKER', 'DECODING_BEHAVIOR'];

/** When the member last completed each exercise. */
export const exercisesOf = (context: Context) =>
  EXERCISES.map((key) => ({
    key,
    last: responsesOf(context).findLast((response) => response.survey === key && isCompleted(response)),
  }));

/** The next exercise that the member has not tried; if there is none, the next one. */
export function nextExercise(context: Context, survey: BHSurveyKey) {
  const place = EXERCISES.indexOf(survey);
  if (place < 0) return undefined;
  const others = exercisesOf(context);
  const inOrder = [...others.slice(place + 1), ...others.slice(0, place)];
  return (inOrder.find(({ last }) => !last) ?? inOrder[0])?.key;
}
