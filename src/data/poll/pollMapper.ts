/*
 * Turns the server's poll into the single question that the app shows, or refuses it with a
 * reason. Choices are mapped within their question and questions within the poll; on each level a
 * fault is returned as text, which cleanAll gathers, so one reason can name several faults. Only
 * the outer mapper turns that text into a refusal.
 */
import { isDevReason } from '@/base/devReasons';
import { build, refuse, required } from '@/base/mapper';
import type { ReactionRollup } from '../post/postMapper';
import { cleanRichBodyV2, textOf } from '../post/richBodyMapper';
import type { AssessmentFragment } from '../types';

export type PollChoice = {
  body: string;
  votes: number;
  /** Whether the user voted for it. */
  selected: boolean;
  /** Member ids. */
  recentVoters: string[];
};

type PollQuestion = { prompt: string; choices: PollChoice[] };

export type AssessmentPoll = {
  id: string;
  totalVotes: number;
  reaction_rollup: ReactionRollup;
  question: PollQuestion;
  /**
   * Derived from the choices of the kept question: true as soon as one of them is selected.
   */
  votedByCurrentUser: boolean;
  type: 'poll';
};

/**
 * An entry of the server's lists can itself be null, which the two functions below report with its
 * position.
 */
type QuestionInput = NonNullable<AssessmentFragment['questions']>[number];
type ChoiceInput = NonNullable<NonNullable<QuestionInput>['choices']>[number];

/** The mapped records, or a text about the invalid ones. None may be left out, since votes are sent by position. */
function cleanAll<Input, View extends object>(
  list: readonly Input[],
  clean: (input: Input, index: number) => View | string,
) {
  const cleaned = list.map(clean);
  // A string marks a fault, which is why a view has to be an object. Two faults "a" and "b" give
  // "are invalid (a,b)".
  const faults = cleaned.filter((entry) => typeof entry === 'string');
  return faults.length ? `are invalid (${faults.join()})` : cleaned.filter((entry) => typeof entry !== 'string');
}

function cleanChoice(choice: ChoiceInput, index: number): PollChoice | string {
  if (!choice) return `choice #${index} is null`;
  // The strict mapper is used here, so one invalid part or mention makes the choice invalid. The
  // prompt is read more leniently, by textOf, which takes a null part as empty text.
  const body = cleanRichBodyV2({ rich_body: choice.body });
  if (isDevReason(body)) return `body of choice #${index} is invalid (${body.__dev__reason})`;
  return {
    body: body.richBodyElement.map((part) => part.text).join(''),
    votes: choice.results?.votes ?? 0,
    selected: choice.results?.voted_by_current_user ?? false,
    recentVoters: (choice.results?.recent_voters2 ?? []).flatMap((voter) => voter?.id || []),
  };
}

function cleanQuestion(question: QuestionInput, index: number): PollQuestion | string {
  const wrong = (what: string) => `question #${index} ${what}`;
  if (!question) return wrong('was null');
  if (!question.choices) return wrong('choices are missing');
  if (!question.prompt) return wrong(`prompt is ${question.prompt}`);
  if (!question.prompt.length) return wrong('prompt is empty array');
  const prompt = textOf({ rich_body: question.prompt });
  if (!prompt.trim()) return wrong('prompt content is missing');
  const choices = cleanAll(question.choices, cleanChoice);
  if (typeof choices === 'string') return wrong(`choices ${choices}`);
  // The list is empty only if the server sent no choices, since an invalid choice has already
  // returned above.
  return choices.length ? { prompt, choices } : wrong('has no valid choices');
}

export const cleanAssessmentPollV2 = build(
  'cleanAssessmentV2',
  (poll: AssessmentFragment): AssessmentPoll => {
    const id = required(poll.id, 'missing ID');
    const results = required(poll.results, 'missing results');
    const reaction_rollup = required(poll.reaction_rollup, 'missing reaction_rollup');
    const questions = cleanAll(required(poll.questions, 'missing questions'), cleanQuestion);
    if (typeof questions === 'string') refuse(`questions ${questions}`);
    // The other questions are not kept, yet a fault in one of them has already refused the poll.
    // An empty list ends here.
    const question = questions[0] ?? refuse('no valid questions');
    return {
      id,
      totalVotes: results.total_votes ?? 0,
      reaction_rollup,
      question,
      votedByCurrentUser: question.choices.some((choice) => choice.selected),
      type: 'poll',
    };
  },
  'null assessment poll',
);
