/*
 * Goes through the exercises' surveys over HTTP, from starting and answering a response to its
 * summaries, history and tips. Responses are either answered page by page or sent in one piece by
 * log, which other tests use to build up past entries. The reset before each test makes response
 * ids start at 1 and keeps the expected counts exact.
 */
import { control, userOf } from './testing';

beforeEach(() => control('reset'));

/**
 * Turns a record into the list of key and response pairs that the calls take. Responses are texts
 * throughout, numbers included, and several choices are joined with "|".
 */
const list = (answers: Record<string, string>) => ({
  responses: Object.entries(answers).map(([key, response]) => ({ key, response })),
});
/**
 * A full set of answers, which the tests spread and change in one field. The empty notes don't
 * keep the log from being completed.
 */
const outburst = {
  MO_DATE_OF_OUTBURST: '12/20/2026',
  MO_TIME_OF_OUTBURST: '23:30',
  MO_INTENSITY_OF_OUTBURST: '4',
  MO_WHICH_STEPS_WORKED_WELL: 'ASK_FOR_SPACE|ENCOURAGE_WITH_PRAISE|READY_TO_TALK_CLUES|START_THE_CONVERSATION',
  MO_HOW_DID_YOU_FEEL: '3',
  MO_YOUR_NOTES: '',
};

/** Sends a whole log at once. */
async function log(member: string, survey: string, answers: Record<string, string>) {
  // The id comes from starting the response and goes into the path of the answers. A refusal is
  // returned as its body rather than thrown, which the last test relies on to read the message.
  const { send } = await userOf(member);
  const { response_id } = await send('POST', `/surveys/${survey}/response?survey_version=3`, {});
  return send('PUT', `/surveys/${survey}/response/${response_id}`, list(answers));
}

test('a response is answered page by page, and stepped back', async () => {
  const { send } = await userOf('maya');
  const path = '/surveys/CALM_DOWN/response';
  const started = await send('POST', `${path}?survey_version=2`, {});
  expect(started).toMatchObject({ response_id: 1, survey_version: 2, completed: false });
  expect(started.current_page).toMatchObject({ page_number: 1, page_key: 'CD_PAGE_1' });

  const first = list({ CD_DATE_OF_REACTION: '12/20/2026', CD_TIME_OF_REACTION: '' });
  const answers = [first, first, list({ CD_INTENSITY_BEFORE_SHIFT: '4' })];
  const pages = [];
  // Sent one after another, since the page in each answer depends on the answers before it.
  for (const answer of answers) pages.push((await send('PUT', `${path}/1`, answer)).current_page.page_number);
  expect(pages).toEqual([2, 2, 3]); // sent again, the same answers change nothing

  expect((await send('PUT', `${path}/1/back`, {})).current_page.page_number).toBe(2);
  expect((await send('PUT', `${path}/1/back`, {})).current_page.page_number).toBe(1);
  // The first kept request with responses must hold the first answers unchanged, and the survey
  // version must be kept in the query.
  expect((await control('requests')).find(({ body }: any) => body?.responses)).toMatchObject({ body: first });
  expect((await control('requests')).find(({ query }: any) => query?.survey_version)).toBeTruthy();
});

test('a log in one piece: its time as logged, its averages, its tips with their reasons, the next exercise', async () => {
  expect(await log('maya', 'MANAGING_OUTBURSTS', { ...outburst, MO_INTENSITY_OF_OUTBURST: '2' })).toMatchObject({
    completed: true,
    current_page: null,
  });
  // With this second log the intensities are 2 and 4, which average 3, and the feelings are 3 and
  // 3, hence a change of 0.
  await log('maya', 'MANAGING_OUTBURSTS', { ...outburst, MO_DATE_OF_OUTBURST: '12/21/2026' });
  const { send } = await userOf('maya');
  const home = await send('GET', '/surveys/MANAGING_OUTBURSTS/home?show_all_options=true');
  expect(home.overall_summary).toMatchObject({
    number_of_responses: 2,
    question_summary: [
      { key: 'MO_INTENSITY_OF_OUTBURST', aggregate: 3, percentage_change: 50 },
      { key: 'MO_HOW_DID_YOU_FEEL', aggregate: 3, percentage_change: 0 },
    ],
  });
  // These are the second log's answers, with the date and time typed in by the member.
  // PROJECT_CALM, the first tip's reason, is not among the four steps that the log says worked. In
  // toMatchObject the length of a list counts, so there must be exactly two tips and one resource.
  expect(home.most_recent_response).toMatchObject({
    response_timestamp: '12/21/2026 23:30',
    question_summary: [{ response: '4' }, { response: '3' }],
    tips: [{ why: [{ question_key: 'MO_WHICH_STEPS_WORKED_WELL', response: 'PROJECT_CALM' }] }, { why: [] }],
    resources: [{ resource_key: 'CALM_DOWN' }],
  });
  // Another member sees none of these logs.
  const theirs = await (await userOf('ruth')).send('GET', '/surveys/MANAGING_OUTBURSTS/home');
  expect(theirs).toMatchObject({ most_recent_response: null, overall_summary: { number_of_responses: 0 } });
});

test('ratings are counted by what they rate, the most frequent first', async () => {
  // CALM_DOWN is sent first but expected second, so the order can't be that of the logs.
  for (const REVIEW_OF of ['CALM_DOWN', 'FEEDBACK', 'FEEDBACK']) await log('maya', 'RATING_AND_REVIEW', { REVIEW_OF });
  const summary = await (await userOf('maya')).send('GET', '/surveys/RATING_AND_REVIEW/summary/overall');
  const aggregate = [
    { value: 'FEEDBACK', count: 2 },
    { value: 'CALM_DOWN', count: 1 },
  ];
  expect(summary.question_summary).toMatchObject([{ key: 'REVIEW_OF', aggregate }]);
});

test('past logs, the latest first, change the exercises’ first screen; so do saved tips', async () => {
  const { send } = await userOf('maya');
  const types = async () => (await send('GET', '/home')).items.map(({ type }: { type: string }) => type);
  expect((await types())[0]).toBe('WELCOME');
  await control('logs/maya', { CALM_DOWN: 6 });
  await send('POST', '/tips/5', {});
  expect((await types()).slice(0, 3)).toEqual(['WELCOME_BACK', 'SAVED_TIPS', 'MORE_THINGS_TO_TRY']);

  // Six logs with the latest first are 6 to 1; skipping four leaves 2 and 1. Here count is the
  // size of this page and total that of the whole history.
  const { items, ...page } = await send('GET', '/surveys/CALM_DOWN/history?skip=4&limit=4');
  expect(page).toEqual({ skip: 4, limit: 4, count: 2, total: 6 });
  expect(items.map(({ response_id }: { response_id: number }) => response_id)).toEqual([2, 1]);
  // There is room for three, but the one saved tip is all that is listed.
  expect((await send('GET', '/tips?skip=0&limit=3')).items).toMatchObject([{ id: 5, saved: true }]);
});

// In turn: a number beyond the scale, a choice that the question doesn't offer, and a question
// from another survey. The last column is a piece of the expected message.
test.each([
  ['CALM_DOWN', { CD_INTENSITY_BEFORE_SHIFT: '6' }, 'SCALE'],
  ['MANAGING_OUTBURSTS', { MO_WHICH_STEPS_WORKED_WELL: 'SHOUT' }, 'SHOUT'],
  ['CALM_DOWN', { MO_YOUR_NOTES: 'Hi' }, 'no question'],
])('a wrong answer to %s is refused: %j', async (survey, answers, words) =>
  expect((await log('maya', survey, answers)).message).toContain(words),
);
