import { leaveFor } from '@/navigation/leaving';
import { choose, renderInApp } from '@test/app';
import { useLog, writeMoment } from './makeLog';

const mockToast = jest.fn();
jest.mock('@/design/ToastProvider', () => ({
  ...jest.requireActual('@/design/ToastProvider'),
  useToast: () => mockToast,
}));
const { setTimeout: later } = globalThis;
beforeEach(() => {
  mockToast.mockClear();
  // Skips the 4 seconds for which the praise stays.
  const quick = ((run: () => void, ms?: number) => later(run, ms === 4000 ? 0 : ms)) as typeof setTimeout;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(quick);
});

type Broken = 'submit' | 'summary' | undefined;
const survey_key = 'CALM_DOWN';
const rest = { response_timestamp: null, question_summary: [], tips: [], resources: [], result: null, pages: [] };
const empty = { words: '' };

function open() {
  const state: { broken: Broken } = { broken: undefined };
  const app = renderInApp(
    () => useLog({ surveyKey: 'CALM_DOWN', empty, write }),
    ({ input, response_id, skip }) => {
      if (state.broken === (input ? 'submit' : 'summary')) throw new TypeError('Network request failed');
      if (!response_id || skip) throw new TypeError('Nothing else is asked for');
      const details = { __typename: 'BHSurveyDetails', survey_key, survey_version: 2, response_id, current_page: null };
      if (input) return { data: { submitSurveyResponse: details } };
      const summary = { __typename: 'BHSurveySummary', survey_key, number_of_responses: response_id, ...rest };
      return { data: { surveyResponseSummary: summary } };
    },
  );
  /** Fills a log and presses "Done" twice. */
  const log = async (id: number, words: string, broken?: Broken) => {
    state.broken = broken;
    await app.settle(() => app.current().setResponseId(id));
    await app.settle(() => app.current().change({ words }));
    await app.settle(() => [1, 2].forEach(() => app.current().onSurveyComplete()));
    return app.current();
  };
  const sent = () =>
    app.requests
      .filter(({ input }) => input)
      .map((request) => [request.response_id, request.input.responses[0].response]);
  return { ...app, log, sent };
}
let moment = new Date(0);
function write({ words }: typeof empty, now: Date) {
  moment = now;
  return { CD_GOING_ON_IN_BODY: words };
}

test('two presses send one log, as of that moment; then its answers are cleared', async () => {
  const { log, sent } = open();
  const start = Date.now();
  const held = await log(7, 'tense');
  expect(sent()).toEqual([[7, 'tense']]);
  expect(moment.getTime()).toBeGreaterThanOrEqual(start);
  expect(held).toMatchObject({ answers: empty, responseId: undefined, isSaved: true, showModal: false });
  expect(held.summaryData).toMatchObject({ number_of_responses: 7 });
});

test('what could not be sent stays, and goes to the same response, also from a log begun anew', async () => {
  const { log, sent } = open();
  const held = await log(7, 'tense', 'submit');
  expect(held).toMatchObject({ answers: { words: 'tense' }, responseId: 7, isSaved: false, showModal: false });
  expect(mockToast.mock.calls).toEqual([['Could not submit response.']]);
  expect(await log(8, 'tense')).toMatchObject({ answers: empty, isSaved: true });
  await log(9, 'calm');
  expect(sent()).toEqual([
    [7, 'tense'],
    [7, 'tense'],
    [9, 'calm'],
  ]);
});

test('whoever discards a log finds it empty when they come back', async () => {
  const { current, settle, store } = open();
  await settle(() => current().change({ words: 'tense' }));
  expect(Object.keys(store.getState().appLifecycle.drafts)).toHaveLength(1);
  choose('Discard changes');
  await settle(() => leaveFor(() => {}));
  expect(current().answers).toEqual(empty);
  expect(store.getState().appLifecycle.drafts).toEqual({});
});

test('an interrupted log waits for some hours; then a new one is begun', async () => {
  const { current, settle } = open();
  await settle(() => current().setResponseId(7));
  await settle(() => current().change({ words: 'tense' }));
  const openIn = (hours: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(new Date().getTime() + hours * 3_600_000);
    return settle(() => current().resume());
  };
  await openIn(1);
  expect(current()).toMatchObject({ answers: { words: 'tense' }, responseId: 7 });
  await openIn(12);
  expect(current()).toMatchObject({ answers: empty, responseId: undefined });
});

test('a log whose summary is missing is saved, and shows no other log’s', async () => {
  const { log } = open();
  await log(7, 'tense');
  const held = await log(8, 'calm', 'summary');
  expect(held).toMatchObject({ isSaved: true, answers: empty, summaryData: undefined });
  expect(mockToast).not.toHaveBeenCalled();
});

test.each([
  [undefined, ['05/06/2031', '']],
  [new Date(2031, 4, 5, 23, 7).getTime(), ['05/05/2031', '23:07']],
])('%p is written as %j', (chosen, expected) =>
  expect(writeMoment(chosen, new Date(2031, 4, 6, 0, 5))).toEqual(expected),
);
