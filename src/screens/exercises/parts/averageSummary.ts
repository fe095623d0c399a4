/*
 * Words the change of an average for a summary card. `useBHAverageSummary` reduces the percentage
 * to a trend, which picks both the arrow and one of three sentences for the title. The sentence
 * stays split in three parts so that the caller can style the middle one. `formatAverage` stands
 * apart and formats the average itself.
 */
import type { EIcon } from '@/design/assets';

/**
 * These display texts double as the lookup keys of `sentences`, so a caller should pass a value
 * from here and not a copied string.
 */
export const BHAverageSummaryTitle = {
  OutburstIntensity: 'Outburst intensity',
  OutburstLength: 'Outburst length',
  HowYouFelt: 'How you felt',
  CalmBeforeShift: 'Reaction intensity before using S.H.I.F.T.',
  CalmAfterShift: 'Reaction intensity after using S.H.I.F.T.',
} as const;

/** The middle part is bold. */
type Sentence = [lead: string, middle: string, tail: string];
/**
 * Requires a wording for each trend, so the lookup by trend cannot miss once the title is found.
 */
type Sentences = Record<'up' | 'down' | 'same', Sentence>;

const SINCE = 'since you started using this tool.';

/** "#" is replaced by the change in per cent. */
const upOrDown = (lead: string): Sentences => ({
  up: [lead, 'increased by #%', SINCE],
  down: [lead, 'decreased by #%', SINCE],
  same: [lead, 'stayed about the same', SINCE],
});

/**
 * `OutburstLength` has no entry, so it gets an arrow but an empty `descriptions`.
 */
const sentences: Record<string, Sentences> = {
  [BHAverageSummaryTitle.OutburstIntensity]: upOrDown('The average outburst intensity has'),
  [BHAverageSummaryTitle.HowYouFelt]: upOrDown('Your feelings about how you manage outbursts have'),
  [BHAverageSummaryTitle.CalmBeforeShift]: {
    up: ['Hang in there! Your reactions are', '#% more intense', 'before you try to calm down.'],
    down: ['You’re making progress! Your reactions are', '#% less intense', 'before you try to calm down.'],
    same: ['Your reactions before you try to calm down have', 'stayed about the same', 'since you started tracking.'],
  },
  [BHAverageSummaryTitle.CalmAfterShift]: {
    up: ['Hang in there! Your reactions are', '#% more intense', 'after you try to calm down.'],
    down: ['You’re making progress! You’re', '#% better', 'at calming intense reactions.'],
    same: ["Hang in there! You're", 'holding steady', 'in how you calm intense reactions.'],
  },
};

/**
 * No arrow when nothing changed.
 */
const icons = { up: 'trending_up', down: 'trending_down', same: undefined } satisfies Record<string, EIcon | undefined>;

/** The arrow for a change in per cent, and the sentence in three parts that some titles have. */
export function useBHAverageSummary(percentChange: number, title = ''): { icon?: EIcon; descriptions: string[] } {
  // The sign alone decides: -12.4 gives "down", and exactly 0 gives "same".
  const trend = percentChange > 0 ? 'up' : percentChange < 0 ? 'down' : 'same';
  // The wording carries the direction, so the sign is dropped: -12.4 becomes "12", and the
  // outburst intensity sentence reads "decreased by 12%".
  const change = `${Math.round(Math.abs(percentChange))}`;
  const descriptions = sentences[title]?.[trend].map((part) => part.replace('#', change)) ?? [];
  return { icon: icons[trend], descriptions };
}

/** One decimal, rounded half up. */
export const formatAverage = (value = 0) => (Math.round(value * 10) / 10).toFixed(1);
