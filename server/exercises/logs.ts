/*
 * Adds past logs by running samples through start and answer, so they are checked like a member's
 * own input.
 */
import type { BHSurveyKey } from '../../src/base/enums';
import { BadRequest } from '../call';
import type { Context } from '../community';
import { answer, start } from './responses';
import { dayOf } from './summary';
import { surveyOf } from './surveys';

const DAY_MS = 86_400_000;

/** Gives a member past logs, one a day up to yesterday, from the exercise's samples. */
export function giveLogs(
  context: Pick<Context, 'world' | 'me'>,
  counts: Partial<Record<BHSurveyKey, number>>,
  now = Date.now(),
) {
  for (const [key, count] of Object.entries(counts)) {
    const { samples, loggedAt } = surveyOf(key);
    // Zero or a negative integer passes, and the loop then adds nothing.
    if (!Number.isInteger(count)) throw new BadRequest('Say how many logs: {"CALM_DOWN": 6}');
    // Goes from the oldest day to yesterday, so ids rise with time. A count of 4 with 3 samples
    // uses samples 0, 1, 2 and 0.
    for (let ago = count; ago > 0; ago--) {
      const day = new Date(now - ago * DAY_MS);
      const answers = { ...samples[(count - ago) % samples.length], ...(loggedAt && { [loggedAt[0]]: dayOf(day) }) };
      const response = start(context, key);
      // Replaces the present time set by start, which timestampOf uses when no date is logged.
      response.created_at = day.toISOString();
      answer(
        response,
        Object.entries(answers).map(([question, text]) => ({ key: question, response: text })),
      );
    }
  }
  return counts;
}
