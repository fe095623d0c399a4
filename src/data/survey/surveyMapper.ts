import { BHQuestionKey, BHSurveyKey } from '@/base/enums';
import { isDevReason, makeReason, type DevReason, type Mapped } from '@/base/devReasons';
import { build, cleanArray, refuse, required } from '@/base/mapper';
import type { BHSurveyPageFragment, BHSurveySummaryFragment, SurveyHistoryQuery, SurveyHomeQuery } from '../types';
import { known } from './parts';
import { formatDate, formatDay, formatTime, readTimestamp } from './timestamp';

type NotNull<Value> = Exclude<Value, null | undefined>;
type Present<Part> = { [Field in keyof Part]?: NotNull<Part[Field]> };
type Entry<List> = NotNull<NotNull<List> extends (infer Item)[] ? Item : never>;

const compact = <Item>(list: readonly (Item | null)[] | null | undefined): NotNull<Item>[] =>
  (list ?? []).filter((item): item is NotNull<Item> => item != null);
const withoutNulls = <Part extends object>(part: Part) =>
  Object.fromEntries(Object.entries(part).filter(([, value]) => value != null)) as Present<Part>;

type SummaryEntry = Entry<BHSurveySummaryFragment['question_summary']>;
/** The summary of one response or of all. */
type Summary = Partial<Omit<BHSurveySummaryFragment, 'question_summary'>> & {
  question_summary?: (Partial<SummaryEntry & { percentage_change: number | null }> | null)[] | null;
};

export type TBHSurveyQuestionSummary = {
  bhkey: BHQuestionKey;
  aggregate_type: string;
  /** 0 for questions whose answers are counted. */
  aggregate: number;
  aggregate_list: { value: string; count: number }[];
  /** Only in a summary of all responses. */
  percentage_change?: number;
  /** Only in a summary of one response. A list if several choices are allowed. */
  response?: string | string[];
};

const cleanCount = build('TBHSurveyQuestionSummary', ({ value, count }: { value?: unknown; count?: unknown }) => {
  if (value === undefined) refuse('null aggregate list item missing key value');
  if (value === null) refuse('null aggregate list item value');
  if (typeof value !== 'string') refuse('aggregate list item value is not a string');
  if (typeof (count ?? 0) !== 'number') refuse('aggregate list item count is not a number');
  return { value: value as string, count: (count ?? 0) as number };
});

/** All mapped entries. If any was refused, it refuses the whole with their reasons. */
function allOf<View>(list: (View | DevReason)[], name: string): Exclude<View, DevReason>[] {
  const reasons = list.filter(isDevReason).map((entry) => entry.__dev__reason);
  return reasons.length ? refuse(`${name} (${reasons.join(',')})`) : (list as Exclude<View, DevReason>[]);
}

const cleanBHSurveyQuestionSummaryV2 = build(
  'TBHSurveyQuestionSummary',
  (entry: Entry<Summary['question_summary']>): TBHSurveyQuestionSummary | null => {
    const { key, aggregate_type, aggregate, percentage_change, response } = entry;
    const bhkey = Object.hasOwn(BHQuestionKey, key ?? '') ? key! : refuse('invalid key for survey question summary');
    if (!aggregate_type) return null;
    const counts = Array.isArray(aggregate) ? aggregate.filter((item) => item instanceof Object) : [];
    return {
      bhkey,
      aggregate_type,
      aggregate: typeof aggregate === 'number' ? aggregate : 0,
      aggregate_list: allOf(cleanArray(cleanCount, counts), 'aggregate list data are invalid:'),
      ...(percentage_change !== undefined && { percentage_change: percentage_change ?? 0 }),
      ...(response !== undefined && { response: response ?? undefined }),
    };
  },
  'null data',
);

const cleanQuestion = (question: Entry<BHSurveyPageFragment['questions']>) => {
  const { response, ...others } = withoutNulls(question);
  return { ...others, ...(response && { response: { answer: response.answer ?? undefined } }) };
};
const cleanPage = ({ questions, ...page }: BHSurveyPageFragment) => ({
  ...withoutNulls(page),
  questions: compact(questions).map(cleanQuestion),
});

export type TBHSurveyOverallSummary = ReturnType<typeof makeSummary>;

const makeSummary = (summary: Summary) => ({
  number_of_responses: summary.number_of_responses ?? 0,
  question_summary: allOf(
    cleanArray(cleanBHSurveyQuestionSummaryV2, summary.question_summary),
    'question_summary are invalid',
  ),
  survey_key: known(BHSurveyKey, summary.survey_key, 'survey_key'),
  tips: compact(summary.tips).map(({ id, saved, tip_key, why }) => ({
    id,
    saved,
    tip_key,
    why: compact(why).map(({ question_key, response }) => withoutNulls({ question_key, response })),
  })),
  result: summary.result ? { result_key: summary.result.result_key } : undefined,
  resource: summary.resources?.[0]?.resource_key ?? undefined,
  pages: compact(summary.pages).map(cleanPage),
  date: summary.response_timestamp ? formatDay(readTimestamp(summary.response_timestamp)) : undefined,
});

const cleanSummary = build('cleanBHSurveyOverallSummaryV2', makeSummary);

/** The summary of one response, or of all responses of the member. */
export const cleanBHSurveyOverallSummaryV2 = (summary: Summary | null | undefined): Mapped<TBHSurveyOverallSummary> =>
  cleanSummary(summary ?? undefined);

/** Raises small numbers, so that few members still look like a group. */
function shownCount(count: number) {
  if (count < 100) return count * 2;
  return count < 200 ? count * 1.75 : count;
}

const makeHome = (home: NotNull<SurveyHomeQuery['surveyHome']>) => {
  const overallSummary = required(
    cleanBHSurveyOverallSummaryV2(home.overall_summary),
    'overall summary is missing',
    () => 'overall summary is invalid',
  );
  const mostRecentResponse = cleanBHSurveyOverallSummaryV2(home.most_recent_response);
  if (isDevReason(mostRecentResponse)) refuse('most recent response is invalid');
  const isMissing = !mostRecentResponse && overallSummary.number_of_responses > 0;
  return {
    userCompletedCount: shownCount(home.users_completed_count ?? 0),
    overallSummary,
    mostRecentResponse: mostRecentResponse as TBHSurveyOverallSummary | undefined,
    devReasonLogs: isMissing ? [reasonOf('most recent response is missing', home)] : [],
  };
};
const reasonOf = makeReason('cleanBHSurveyHomeV2');
export const cleanBHSurveyHomeV2 = build('cleanBHSurveyHomeV2', makeHome, 'null data');

export type SurveyAnswers = Partial<Record<BHQuestionKey, string>>;
export type TBHSurveyHistoryItem<Template extends SurveyAnswers = SurveyAnswers> = {
  id: string;
  responses: Template & SurveyAnswers;
  /** "MM/dd/yyyy" */
  timestamp?: string;
};

const dates: string[] = [BHQuestionKey.CD_DATE_OF_REACTION, BHQuestionKey.MO_DATE_OF_OUTBURST];
const times: string[] = [BHQuestionKey.CD_TIME_OF_REACTION, BHQuestionKey.MO_TIME_OF_OUTBURST];

/** Past logs. `template` fills in answers that a log lacks. */
export function cleanBHSurveyHistoryV2<Template extends SurveyAnswers>(
  template: Template,
  items: readonly (Entry<NotNull<SurveyHistoryQuery['surveyHistory']>['items']> | null)[] | null | undefined,
): TBHSurveyHistoryItem<Template>[] {
  return (items ?? []).map((item) => {
    const sent = item?.response_timestamp ?? '';
    const moment = readTimestamp(sent);
    const read = (key: BHQuestionKey, answer: string) => {
      if (dates.includes(key)) return formatDate(moment);
      return answer && times.includes(key) ? formatTime(moment) : answer;
    };
    const questions = compact(item?.pages).flatMap((page) => compact(page.questions));
    const answers = questions.flatMap(({ question_key: key, response }) =>
      key ? [[key, read(key, response?.answer ?? '')]] : [],
    );
    return {
      id: String(item?.response_id ?? ''),
      responses: { ...template, ...Object.fromEntries(answers) },
      timestamp: sent.split(' ')[0] || undefined,
    };
  });
}
