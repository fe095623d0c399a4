import type { BHMultiSelectAnswer, BHPageKey, BHQuestionKey, BHResultKey, BHTipKey } from '../../src/base/enums';

/** The answer to each question; several choices are joined by "|". */
export type Answers = Partial<Record<BHQuestionKey, string>>;

export type Question = {
  key: BHQuestionKey;
  /** SCALE: "1" to "5". DATE: "MM/dd/yyyy". TIME: "HH:mm". */
  type: 'SINGLE_SELECT' | 'MULTI_SELECT' | 'FREE_TEXT' | 'SCALE' | 'DATE' | 'TIME';
  options?: readonly string[];
  /** Accepts the member's own words besides the options. */
  isOpen?: boolean;
  isOptional?: boolean;
  /** Part of the summaries: the average of a scale, or how often each choice was taken. */
  isSummed?: boolean;
};

export type Page = {
  key?: BHPageKey;
  questions: Question[];
  /** Whether this page follows from the answers so far; without it, it always does. */
  when?: (answers: Answers) => boolean;
};

/** Tips for a given answer, or for a choice that was not taken. */
export type TipRule = { question: BHQuestionKey; tips: readonly BHTipKey[] } & (
  | { answer: string; missing?: undefined }
  | { missing: BHMultiSelectAnswer; answer?: undefined }
);

/** What the service knows of one exercise. To add one, describe it and name it in `surveys.ts`. */
export type Survey = {
  pages: Page[];
  /** The questions that ask for date and time; without them the start of the response counts. */
  loggedAt?: [date: BHQuestionKey, time: BHQuestionKey];
  /** Members of other communities who have completed it. */
  completedBy: number;
  tips: TipRule[];
  /** Used if the answers lead to fewer than two tips. */
  commonTips: readonly BHTipKey[];
  result?: (answers: Answers) => BHResultKey;
  /** Logs for the control call `logs`, which adds the day. */
  samples: Answers[];
};

/** Says what is wrong with an answer, if anything. */
export function problemOf({ key, type, options = [], isOpen }: Question, answer: string): string | undefined {
  if (!answer) return;
  const forms = { SCALE: /^[1-5]$/, DATE: /^\d\d\/\d\d\/\d{4}$/, TIME: /^\d\d:\d\d$/ };
  if (type in forms && !forms[type as keyof typeof forms].test(answer)) return `"${answer}" is no ${type} for ${key}.`;
  const choices = type === 'MULTI_SELECT' ? answer.split('|') : type === 'SINGLE_SELECT' ? [answer] : [];
  const unknown = choices.find((choice) => !isOpen && !options.includes(choice));
  if (unknown !== undefined) return `${key} has no choice "${unknown}", only ${options.join(', ')}.`;
}
