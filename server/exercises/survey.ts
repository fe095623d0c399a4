import type { BHMultiSelectAnswer, BHPageKey, BHQuestionKey, BHResultKey, BHTipKey } from '../../src/base/enums';

/** By question; several choices are joined by "|". */
export type Answers = Partial<Record<BHQuestionKey, string>>;

export type Question = {
  key: BHQuestionKey;
  /** SCALE: "1" to "5". DATE: "MM/dd/yyyy". TIME: "HH:mm". */
  type: 'SINGLE_SELECT' | 'MULTI_SELECT' | 'FREE_TEXT' | 'SCALE' | 'DATE' | 'TIME';
  options?: readonly string[];
  /** Takes words of the member's own besides the options. */
  isOpen?: boolean;
  isOptional?: boolean;
  /** Summaries hold it: the average of a scale, how often each choice was taken. */
  isSummed?: boolean;
};

export type Page = {
  key?: BHPageKey;
  questions: Question[];
  /** Whether what was answered before leads here; without it every response does. */
  when?: (answers: Answers) => boolean;
};

/** Tips for one answer to a question, or for a choice that was not taken. */
export type TipRule = { question: BHQuestionKey; tips: readonly BHTipKey[] } & (
  | { answer: string; missing?: undefined }
  | { missing: BHMultiSelectAnswer; answer?: undefined }
);

/** What the service knows of one exercise. To add one, describe it and name it in `surveys.ts`. */
export type Survey = {
  pages: Page[];
  /** The questions for the day and the time that are logged; otherwise it is when the response was started. */
  loggedAt?: [date: BHQuestionKey, time: BHQuestionKey];
  /** Members who have completed it, besides those of this community. */
  completedBy: number;
  tips: TipRule[];
  /** Fill up to two tips when too few fit the answers. */
  commonTips: readonly BHTipKey[];
  result?: (answers: Answers) => BHResultKey;
  /** Some logs, which the control call `logs` gives a member in turn; their day is added. */
  samples: Answers[];
};

/** What is wrong with an answer, if anything is. */
export function problemOf({ key, type, options = [], isOpen }: Question, answer: string): string | undefined {
  if (!answer) return;
  const forms = { SCALE: /^[1-5]$/, DATE: /^\d\d\/\d\d\/\d{4}$/, TIME: /^\d\d:\d\d$/ };
  if (type in forms && !forms[type as keyof typeof forms].test(answer)) return `"${answer}" is no ${type} for ${key}.`;
  const choices = type === 'MULTI_SELECT' ? answer.split('|') : type === 'SINGLE_SELECT' ? [answer] : [];
  const unknown = choices.find((choice) => !isOpen && !options.includes(choice));
  if (unknown !== undefined) return `${key} has no choice "${unknown}", only ${options.join(', ')}.`;
}
