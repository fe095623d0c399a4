/*
 * Keeps each member's responses and works out from the stored answers how far each has come. No
 * position is stored: pathOf filters the survey's pages by the answers and finds the first
 * unanswered one, and progress, completion and the current page follow from that. A response
 * begins with start, takes input through answer and loses its last page through stepBack, and the
 * last two change it in place.
 */
import type { BHSurveyKey } from '../../src/base/enums';
import { BadRequest } from '../call';
import type { Context } from '../community';
import { problemOf, type Answers, type Page, type Question, type Survey } from './survey';
import { surveyOf } from './surveys';

export type Response = {
  /** Counts from 1 for each member. */
  id: number;
  survey: BHSurveyKey;
  version: number;
  answers: Answers;
  created_at: string;
};

/**
 * Tests for the key and not the text, so a blank answer counts and lets a member pass over an
 * optional question.
 */
const hasAnswer = (answers: Answers) => (question: Question) => Object.hasOwn(answers, question.key);
/**
 * One answered question is enough, so a date without its optional time answers the page.
 */
const isAnswered = (answers: Answers) => (page: Page) => page.questions.some(hasAnswer(answers));

/** The pages for these answers: those answered, and the first one that isn't. */
function pathOf({ pages }: Survey, answers: Answers) {
  const path = pages.filter(({ when }) => when?.(answers) ?? true);
  // Is -1 when no page is left. In the quiz, text and antecedent answered make a path of 3 with 2
  // answered, so progress is 2/3.
  const answered = path.findIndex((page) => !isAnswered(answers)(page));
  const { length } = path;
  return answered < 0
    ? { answered: path, length }
    : { answered: path.slice(0, answered), next: path[answered], length };
}

const shownPage = (answers: Answers) => (page: Page, index: number) => ({
  page_number: index + 1,
  page_key: page.key ?? null,
  questions: page.questions.map((question, place) => ({
    question_number: place + 1,
    question_key: question.key,
    question_type: question.type,
    response: hasAnswer(answers)(question) ? { answer: answers[question.key] } : null,
    optional: !!question.isOptional,
    answer_options: question.options ?? [],
    custom_answer_allowed: !!question.isOpen,
  })),
});

export const pagesOf = ({ survey, answers }: Response) =>
  pathOf(surveyOf(survey), answers).answered.map(shownPage(answers));

export const isCompleted = ({ survey, answers }: Response) => !pathOf(surveyOf(survey), answers).next;

export function details(response: Response) {
  const survey = surveyOf(response.survey);
  const { answered, next, length } = pathOf(survey, response.answers);
  // False for every page of a survey without loggedAt, which keeps them all.
  const isMoment = ({ questions }: Page) => questions.every(({ key }) => survey.loggedAt?.includes(key));
  return {
    survey_key: response.survey,
    survey_version: response.version,
    progress: answered.length / length,
    response_id: response.id,
    completed: !next,
    current_page: next ? shownPage(response.answers)(next, answered.length) : null,
    // Leave out the page that only asks for the time.
    summary: { pages: pagesOf(response).filter((_, index) => !isMoment(answered[index]!)) },
  };
}

export function responsesOf({ world, me }: Pick<Context, 'world' | 'me'>) {
  // Stores the new list, so that what start pushes onto it stays.
  if (!world.responses.has(me.id)) world.responses.set(me.id, []);
  return world.responses.get(me.id)!;
}

export function findResponse(context: Context, survey: string, id: string) {
  // Ids run across all exercises of a member, so the survey has to match as well.
  const response = responsesOf(context).find((one) => one.id === Number(id) && one.survey === survey);
  if (!response) throw new BadRequest(`There is no response ${id} to ${survey}.`);
  return response;
}

export function start(context: Pick<Context, 'world' | 'me'>, survey: string, version = 1): Response {
  surveyOf(survey);
  const responses = responsesOf(context);
  // The id follows from the length, so ids stay unique only while nothing is removed from the
  // list.
  const response: Response = {
    id: responses.length + 1,
    survey: survey as BHSurveyKey,
    version,
    answers: {},
    created_at: new Date().toISOString(),
  };
  responses.push(response);
  return response;
}

/**
 * Takes the answers of one or more pages. They may come again, since the first reply may have been lost or the member
 * may have gone back. Later pages are then asked again.
 */
export function answer(response: Response, given: { key: string; response: string }[] | undefined) {
  const { pages } = surveyOf(response.survey);
  const questions = pages.flatMap((page) => page.questions);
  // Collected apart from the response, so a refused answer leaves the stored ones as they were.
  const answers: Answers = {};
  for (const { key, response: text } of given ?? []) {
    const question = questions.find((one) => one.key === key);
    const problem = question ? problemOf(question, text) : `${response.survey} has no question "${key}".`;
    if (problem) throw new BadRequest(problem);
    answers[question!.key] = text;
  }
  const last = pages.findLastIndex(isAnswered(answers));
  // Keeps stored answers up to the last page sent and drops the rest. If TOLD_NO becomes EMOTIONS
  // in the quiz, the old consequence goes and the emotions question comes next.
  const before = pages.slice(0, last + 1).flatMap((page) => page.questions.filter(hasAnswer(response.answers)));
  const kept = Object.fromEntries(before.map(({ key }) => [key, response.answers[key]]));
  response.answers = { ...kept, ...answers };
}

export function stepBack(response: Response) {
  // Undefined when nothing is answered, and then nothing changes.
  const last = pathOf(surveyOf(response.survey), response.answers).answered.at(-1);
  last?.questions.forEach(({ key }) => delete response.answers[key]);
}
