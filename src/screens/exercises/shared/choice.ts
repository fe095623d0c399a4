/** The answers to a question, in the order in which they were chosen, and the member's own words. */
export type Choice = { chosen: readonly string[]; text: string };

export const NO_CHOICE: Choice = { chosen: [], text: '' };

/** The value for the member's own words. */
export const SOMETHING_ELSE = 'SOMETHING_ELSE';
export const MAX_OWN_WORDS = 100;

/** The choice after a press. `disabledValue`, such as "I’m not sure", excludes all others. */
export function press(choice: Choice, value: string, disabledValue?: string): Choice {
  const { chosen } = choice;
  if (chosen.includes(value)) return { ...choice, chosen: chosen.filter((one) => one !== value) };
  if (disabledValue && chosen.includes(disabledValue)) return choice;
  return value === disabledValue ? { chosen: [value], text: '' } : { ...choice, chosen: [...chosen, value] };
}

export const isAnswered = ({ chosen, text }: Choice) =>
  chosen.includes(SOMETHING_ELSE) ? text.length > 0 && text.length <= MAX_OWN_WORDS : chosen.length > 0;

/** Joined by "|", which is removed from the member's own words. */
export const writeChoice = ({ chosen, text }: Choice) =>
  chosen.map((value) => (value === SOMETHING_ELSE ? text.replaceAll('|', '') : value)).join('|');
