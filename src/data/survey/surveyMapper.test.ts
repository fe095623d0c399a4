/*
 * Checks how survey, tip and home feed data from the server is cleaned. The cases cover how counts
 * and times are converted, and whether a fault refuses the whole, drops one entry or leaves a dev
 * reason beside the good ones. Partial objects are cast, so a case names just the fields it is
 * about.
 */
import { cleanBHHomeFeedV2, cleanBHTipsV2 } from '../tip/tipMapper';
import { cleanBHSurveyHistoryV2, cleanBHSurveyHomeV2, cleanBHSurveyOverallSummaryV2 } from './surveyMapper';

const survey_key = 'CALM_DOWN';
const entry = { key: 'REVIEW_OF', aggregate_type: 'COUNT' } as const;
/**
 * Builds a home without logs and cleans it. Fields in `more` come last and replace the defaults.
 */
const home = (users_completed_count: number | null, more?: object) =>
  cleanBHSurveyHomeV2({
    users_completed_count,
    overall_summary: { survey_key, number_of_responses: 0 },
    most_recent_response: null,
    ...more,
  } as any);

// The shown number depends on the range: 99 is doubled to 198, 100 and 199 are multiplied by 1.75,
// and 200 stays as it is. It is not rounded, and it falls from 348.25 to 200 at the last step.
test.each([
  [null, 0],
  [99, 198],
  [100, 175],
  [199, 348.25],
  [200, 200],
])('%p members are shown as %p', (count, shown) => expect(home(count)).toMatchObject({ userCompletedCount: shown }));

// The overall summary is necessary, so its faults refuse the home. A missing latest response is
// logged and the home is kept.
test.each<[string, object, object]>([
  ['no overall summary', { overall_summary: null }, { __dev__reason: 'overall summary is missing' }],
  ['an invalid one', { overall_summary: { survey_key: 'X' } }, { __dev__reason: 'overall summary is invalid' }],
  [
    'logs, but no latest one',
    { overall_summary: { survey_key, number_of_responses: 2 } },
    { mostRecentResponse: undefined, devReasonLogs: [{ __dev__reason: 'most recent response is missing' }] },
  ],
])('a survey’s home with %s', (_, more, expected) => expect(home(1, more)).toMatchObject(expected));

// A null count becomes 0 and a null entry is dropped. An empty aggregate type costs one question,
// but an unknown key refuses the whole summary.
test.each<[string, object, object]>([
  [
    'counts',
    { ...entry, aggregate: [{ value: 'CALM_DOWN', count: null }, null] },
    { question_summary: [{ aggregate: 0, aggregate_list: [{ value: 'CALM_DOWN', count: 0 }] }] },
  ],
  ['an entry of no kind', { ...entry, aggregate_type: '' }, { question_summary: [] }],
  [
    'an unknown question',
    { ...entry, key: 'X' },
    { __dev__reason: 'question_summary are invalid (invalid key for survey question summary)' },
  ],
])('a summary with %s', (_, question, expected) => {
  const summary = { survey_key, response_timestamp: '03/05/2024 23:30', question_summary: [question] };
  expect(cleanBHSurveyOverallSummaryV2(summary as any)).toMatchObject(expected);
});

test('a log keeps its day and time as they were sent', () => {
  const response_timestamp = '03/05/2024 23:30';
  // 23:30 is close enough to midnight that a shift between time zones could turn Mar 5 into
  // another day.
  expect(cleanBHSurveyOverallSummaryV2({ survey_key, response_timestamp })).toMatchObject({ date: 'Mar 5' });
  const question = (question_key: string, answer?: string) => ({ question_key, response: answer ? { answer } : null });
  const questions = [
    question('CD_DATE_OF_REACTION', '01/01/2020'),
    question('CD_TIME_OF_REACTION', '23:30'),
    question('MO_TIME_OF_OUTBURST'),
    question('CD_GOING_ON_IN_BODY', 'CD_TENSE|Cold hands'),
  ];
  const items = [{ response_id: 7, response_timestamp, pages: [{ questions }] }] as any;
  // The date of the reaction comes from the log's timestamp, not from the answer 01/01/2020. A
  // question with a null response becomes an empty string, and the template supplies the key that
  // the log lacks.
  expect(cleanBHSurveyHistoryV2({ CD_WHAT_CHANGES_NOTICE: '' }, items)).toEqual([
    {
      id: '7',
      timestamp: '03/05/2024',
      responses: {
        CD_WHAT_CHANGES_NOTICE: '',
        CD_DATE_OF_REACTION: '3/5/2024',
        CD_TIME_OF_REACTION: '11:30pm',
        MO_TIME_OF_OUTBURST: '',
        CD_GOING_ON_IN_BODY: 'CD_TENSE|Cold hands',
      },
    },
  ]);
});

test('a tip or exercise that this version doesn’t know hides no other, and is told of', () => {
  // The first tip has an unknown key. The second is valid, and its null `saved` becomes false.
  const tips = [
    { id: 1, tip_key: 'NEW_TIP', saved: true },
    { id: 2, tip_key: 'LEAVE_EARLY', saved: null },
  ];
  const shown = { id: 2, tip_key: 'LEAVE_EARLY', saved: false };
  expect(cleanBHTipsV2(tips as any)).toEqual([expect.objectContaining({ __dev__reason: 'invalid tip key' }), shown]);
  const modules = [{ module_key: 'NEW' }, { module_key: survey_key, response_timestamp: '03/05/2024 23:30' }];
  const items = [
    { type: 'SAVED_TIPS', items: tips },
    { type: 'WELCOME_BACK', modules: [...modules, { module_key: 'BEHAVIOR_TRACKER' }] },
    { type: 'NEW' },
    { type: 'FEEDBACK', modules },
  ];
  const reason = (text: string) => expect.objectContaining({ __dev__reason: text });
  // Reasons stand in the flat list right after the card they came from. The timestamp is read as
  // UTC. The feedback card drops its modules, so the unknown one there gives no reason.
  expect(cleanBHHomeFeedV2({ items } as any)).toEqual([
    expect.objectContaining({ type: 'SAVED_TIPS', tips: [shown] }),
    reason('invalid tip key'),
    expect.objectContaining({
      modules: [{ moduleKey: survey_key, responseTimestamp: new Date('2024-03-05T23:30Z') }],
    }),
    reason('invalid module key'),
    reason('undefined response timestamp'),
    reason('invalid type'),
    { type: 'FEEDBACK' },
  ]);
});
