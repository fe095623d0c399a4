/*
 * Runs the survey hooks inside the app against a fake server and checks which requests leave,
 * which toasts appear and what gets counted. The server reads a shared state object on each
 * request, so a test can break a call, send, repair it and send again within one render.
 * `app.settle` wraps each action, and the checks follow once it is awaited.
 */
import { renderInApp } from '@test/app';
import { useBehavioralHealthSurvey } from './useBehavioralHealthSurvey';
import { useStartSurvey } from './useInitializeSurvey';
import { useSurveyPage } from './useSurveyPage';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables whose names
 * begin with `mock`, so the prefix has to stay.
 */
const mockToast = jest.fn();
jest.mock('@/design/ToastProvider', () => ({
  ...jest.requireActual('@/design/ToastProvider'),
  // The arrow delays the reading of `mockToast` until a hook asks for it, when the constant has
  // been set.
  useToast: () => mockToast,
}));
// The mock is shared by all tests, so calls left from one would spoil the next one's check.
beforeEach(() => mockToast.mockClear());

const input = { responses: [{ key: 'CD_INTENSITY_BEFORE_SHIFT' as const, response: '4' }] };
const survey_key = 'CALM_DOWN';
const details = { __typename: 'BHSurveyDetails', survey_key, survey_version: 5, response_id: 12, current_page: null };

const rest = { response_timestamp: null, question_summary: [], tips: [], resources: [], result: null, pages: [] };

/** Answers like the server; `broken` names the call that fails. */
const server = (state: { broken?: 'start' | 'submit' | 'summary'; id?: number | null }) => (sent: any) => {
  // The order matters: a submit carries a response_id as well as its input, so input has to be
  // tested before response_id.
  const kind = sent.survey_version ? 'start' : sent.input ? 'submit' : sent.response_id ? 'summary' : 'other';
  if (kind === state.broken) throw new TypeError('Network request failed');
  // `??` replaces null and undefined but keeps 0, which the test of an answer without an id relies
  // on.
  if (kind === 'start') return { data: { initializeSurvey: { ...details, response_id: state.id ?? 12 } } };
  if (kind === 'submit') return { data: { submitSurveyResponse: { ...details, response_id: sent.response_id } } };
  const summary = { __typename: 'BHSurveySummary', survey_key, number_of_responses: 3, ...rest };
  if (kind === 'summary') return { data: { surveyResponseSummary: summary } };
  throw new TypeError('Nothing else is asked for');
};
/**
 * Lists the response ids of the submits, including those that failed, since a request is recorded
 * before its outcome counts.
 */
const submitted = (requests: Record<string, any>[]) =>
  requests.filter((sent) => sent.input).map((sent) => sent.response_id);

test('a log without a response starts one; after a failure the same answers go to the same response', async () => {
  const state: Parameters<typeof server>[0] = { broken: 'start' };
  const [setIsBusy, onComplete] = [jest.fn(), jest.fn()];
  // The 0 stands for no response yet, and 500 is the minimum wait.
  const app = renderInApp(
    () => useBehavioralHealthSurvey(setIsBusy, survey_key, 0, onComplete, () => input, 500),
    server(state),
  );
  const send = () => app.settle(() => app.current().onSurveyComplete());
  const counter = () => app.store.getState().appLifecycle.moduleCompletedCounter;

  await send();
  // The start failed, so there was no response to send the answers to.
  expect(submitted(app.requests)).toEqual([]);
  state.broken = 'submit';
  await send();
  expect(submitted(app.requests)).toEqual([12]);
  expect(mockToast.mock.calls).toEqual([['Could not submit response.'], ['Could not submit response.']]);
  expect(setIsBusy.mock.calls).toEqual([[true], [false], [true], [false]]); // an error skips the minimum wait
  expect([onComplete.mock.calls.length, counter()]).toEqual([0, 0]);

  state.broken = undefined;
  await send();
  expect(submitted(app.requests)).toEqual([12, 12]);
  // Three sends make two starts: one that failed and one that gave id 12. The third send reuses
  // that id.
  expect(app.requests.filter((sent) => sent.survey_version)).toHaveLength(2);
});

test('a sent log counts once, though its summary fails at first', async () => {
  const state: Parameters<typeof server>[0] = { broken: 'summary' };
  const onComplete = jest.fn();
  const app = renderInApp(
    () =>
      useBehavioralHealthSurvey(
        () => {},
        survey_key,
        9,
        onComplete,
        () => input,
        0,
      ),
    server(state),
  );
  const counter = () => app.store.getState().appLifecycle.moduleCompletedCounter;
  await app.settle(() => app.current().onSurveyComplete());
  // The log is complete once its submit succeeds. The failed summary neither holds back
  // `onComplete` nor the counter.
  expect([onComplete.mock.calls.length, counter()]).toEqual([1, 1]);
  state.broken = undefined;
  await app.settle(() => app.current().onSurveyComplete());
  expect(app.current().summaryData).toMatchObject({ number_of_responses: 3 });
  // The second send submits to response 9 again, yet the counter below stays at 1.
  expect(submitted(app.requests)).toEqual([9, 9]);
  expect(counter()).toBe(1);
  expect(mockToast).not.toHaveBeenCalled();
});

test('a page goes to the response it belongs to, or to a new one', async () => {
  const app = renderInApp(() => useSurveyPage(survey_key), server({}));
  await app.settle(() => app.current().submitSurveyStep(input, 9));
  // Without a response id the hook starts a response first, and the page goes to the new id 12.
  await app.settle(() => app.current().submitSurveyStep(input));
  expect(submitted(app.requests)).toEqual([9, 12]);
  expect(app.current().surveyData?.submitSurveyResponse?.response_id).toBe(12);
});

test.each([
  ['an answer without an id', { id: 0 }],
  ['a failure', { broken: 'start' as const }],
])('%s opens no log, and says so', async (_, state) => {
  const app = renderInApp(() => useStartSurvey(), server(state));
  const open = jest.fn();
  await app.settle(() => app.current().startSurvey(survey_key, open));
  expect(open).not.toHaveBeenCalled();
  expect(mockToast).toHaveBeenCalledWith('Something went wrong. Please try again.');
});

test('two quick presses start one response', async () => {
  const app = renderInApp(() => useStartSurvey(), server({}));
  const open = jest.fn();
  // Both presses happen in the same tick, before the first start can be answered.
  await app.settle(() => [1, 2].map(() => app.current().startSurvey(survey_key, open)));
  expect(open.mock.calls).toEqual([[expect.objectContaining({ response_id: 12 })]]);
});
