import texts from './outcomes.json';

const { antecedents, consequences, results, toolTips } = texts;

export { toolTips };

export type TBHOutcomeDetails = (typeof antecedents)['EMOTIONS'] & (typeof consequences)['DELAYED'];

type Result = { antecedent: keyof typeof antecedents; consequence: keyof typeof consequences };

/** The quiz's results by their key. */
export const bhOutcomeTextMap: Partial<Record<string, TBHOutcomeDetails>> = Object.fromEntries(
  Object.entries(results as Record<string, Result>).map(([key, { antecedent, consequence }]) => [
    key,
    { ...antecedents[antecedent], ...consequences[consequence] },
  ]),
);
