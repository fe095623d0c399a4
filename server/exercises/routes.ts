/*
 * Answers calls below EXERCISES by matching method and path against a table of patterns. The
 * patterns capture the survey or an id, which reach the handler as text. Handlers that change a
 * response find it, change it in place and return its new details, while those that change the
 * member's saved tips return their count. A path that fits no pattern gives 404.
 */
import { BadRequest, jsonOf, type Answer, type Call } from '../call';
import type { Context } from '../community';
import { exercisesFeed } from './home';
import { answer, details, findResponse, isCompleted, pagesOf, start, stepBack } from './responses';
import { completed, overall, summary, timestampOf } from './summary';
import { surveyOf } from './surveys';
import { readTipId, savedTipsOf, shownTip } from './tips';

export const EXERCISES = '/behavioral-health/v1/';

type Route = (context: Context, call: Call, first: string, second: string) => unknown;

/**
 * With 25 items, skip 20 and limit 10 give a count of 5 and a total of 25.
 */
function pageOf<Item>(items: Item[], query: URLSearchParams) {
  const skip = Number(query.get('skip') ?? 0);
  const limit = Number(query.get('limit') ?? 10);
  const shown = items.slice(skip, skip + limit);
  return { items: shown, skip, limit, count: shown.length, total: items.length };
}

/** How many members have completed an exercise. */
function countMembers(context: Context, survey: string) {
  const members = [...context.world.members.values()];
  // Puts each member in the place of me, so completed reads that member's responses. Six completed
  // logs of one member still count once.
  return surveyOf(survey).completedBy + members.filter((me) => completed({ ...context, me }, survey).length).length;
}

const latest = (context: Context, survey: string) => {
  // The list begins with the latest, and is empty when nothing is completed.
  const [response] = completed(context, survey);
  return response ? summary(context, response) : null;
};

/**
 * Copies the entries, newest saved first, but the note lists in them are the stored ones.
 */
const savedTips = (context: Context) => [...savedTipsOf(context)].reverse();
const countTips = (context: Context) => ({ count: savedTipsOf(context).size });

const SURVEY = 'surveys/(\\w+)';
const RESPONSE = `${SURVEY}/response/(\\d+)`;

const routes: Record<string, Route> = {
  'GET home': exercisesFeed,

  [`GET ${SURVEY}/home`]: (context, _, survey) => ({
    users_completed_count: countMembers(context, survey),
    most_recent_response: latest(context, survey),
    overall_summary: overall(context, survey),
  }),
  [`GET ${SURVEY}/summary/overall`]: (context, _, survey) => overall(context, survey),
  [`GET ${SURVEY}/summary/response/most_recent`]: (context, _, survey) => latest(context, survey),
  [`GET ${SURVEY}/summary/response/(\\d+)`]: (context, _, survey, id) =>
    summary(context, findResponse(context, survey, id)),
  [`GET ${SURVEY}/history`]: (context, { query }, survey) =>
    pageOf(
      completed(context, survey).map((response) => ({
        survey_key: survey,
        survey_version: response.version,
        response_id: response.id,
        completed: isCompleted(response),
        response_timestamp: timestampOf(response),
        pages: pagesOf(response),
      })),
      query,
    ),

  [`POST ${SURVEY}/response`]: (context, { query }, survey) =>
    details(start(context, survey, Number(query.get('survey_version') ?? 1))),
  [`PUT ${RESPONSE}`](context, call, survey, id) {
    const response = findResponse(context, survey, id);
    answer(response, jsonOf(call).responses);
    return details(response);
  },
  [`PUT ${RESPONSE}/back`](context, _, survey, id) {
    const response = findResponse(context, survey, id);
    stepBack(response);
    return details(response);
  },

  'GET tips': (context, { query }) =>
    pageOf(
      savedTips(context).map(([id, notes]) => ({ ...shownTip(context, id), notes })),
      query,
    ),
  'POST tips/(\\d+)'(context, _, id) {
    const tips = savedTipsOf(context);
    const tip = readTipId(id);
    // Saving a tip again keeps its notes and its place in the order.
    if (!tips.has(tip)) tips.set(tip, []);
    return countTips(context);
  },
  'DELETE tips/(\\d+)'(context, _, id) {
    savedTipsOf(context).delete(readTipId(id));
    return countTips(context);
  },
  'POST tips/(\\d+)/note'(context, call, id) {
    const notes = savedTipsOf(context).get(readTipId(id));
    if (!notes) throw new BadRequest('Only a saved tip takes notes.');
    // Looks at the notes of all tips, because a note is deleted by its id alone. Ids 1 and 4 lead
    // to 5, and the first note gets 1.
    const ids = savedTips(context).flatMap(([, all]) => all.map((note) => note.id));
    notes.push({ id: Math.max(0, ...ids) + 1, note: String(jsonOf(call).note ?? '') });
    return countTips(context);
  },
  'DELETE tip-note/(\\d+)'(context, _, id) {
    // Setting a key that the map already has keeps its place, so the order of saved tips stays.
    for (const [tip, notes] of savedTips(context))
      savedTipsOf(context).set(
        tip,
        notes.filter((note) => note.id !== Number(id)),
      );
    return countTips(context);
  },
};
/**
 * The anchors keep a response path from also matching its longer form with /back.
 */
const patterns = Object.entries(routes).map(([pattern, route]) => ({ pattern: new RegExp(`^${pattern}$`), route }));

export function exercisesAt(call: Call, context: Context): Answer {
  const asked = `${call.method} ${call.path.slice(EXERCISES.length)}`;
  for (const { pattern, route } of patterns) {
    // PUT surveys/CALM_DOWN/response/3/back gives CALM_DOWN and 3. A pattern without groups leaves
    // both empty, just as no match does, so the test below decides.
    const [, first = '', second = ''] = pattern.exec(asked) ?? [];
    if (pattern.test(asked)) return { body: route(context, call, first, second) };
  }
  return { status: 404, body: { message: `The exercises have nothing at ${asked}` } };
}
