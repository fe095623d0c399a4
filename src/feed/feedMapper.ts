import type { TableDividerKind } from '@/design/TableDivider';
import type { ColorToken } from '@/design/theme';
import type { Band, FeedItemKind, SharedFeedItem } from './feedItems';

/** The part of a feed that one source gives. */
export type FeedSection = readonly (SharedFeedItem | readonly SharedFeedItem[] | null | undefined)[];

const bandColors = { primary: 'colorBackgroundPageCreamLite', alt: 'colorBackgroundHighPeachTint' } as const;
const shapes: TableDividerKind[] = ['wave', 'triangle', 'slope', 'wave2', 'triangle', 'slope'];

const other = (band: Band): Band => (band === 'primary' ? 'alt' : 'primary');
const isInGradient = ({ type }: SharedFeedItem) => type === 'meet_the_community';

/** Leads from the band above into `band`. */
function makeDivider(number: number, band: Band, isAfterGradient: boolean): SharedFeedItem<'border'> {
  const divider = shapes[number % shapes.length]!;
  const above: ColorToken = isAfterGradient ? 'colorStaticPeach' : bandColors[other(band)];
  const below: ColorToken = bandColors[band];
  // That shape hangs from the top: its tint is the colour above.
  const [fromBackgroundColor, toBackgroundColor] = divider === 'wave2' ? [below, above] : [above, below];
  return {
    type: 'border',
    id: `divider-${number}`,
    divider,
    fromBackgroundColor,
    toBackgroundColor,
    paddingBelow: 'sizeSpacer4',
  };
}

/** The section's items on their band; those in a gradient learn their place in it. */
function paint(items: SharedFeedItem[], band: Band): SharedFeedItem[] {
  const gradients = items.filter(isInGradient).length;
  let index = 0;
  return items.map((item) => ({
    ...item,
    backgroundColor: item.backgroundColor ?? band,
    ...(isInGradient(item) && { index: index++, gradients }),
  }));
}

type Options = {
  /** A section with an item of one of these kinds shares the band above it, without a divider. */
  undivided?: FeedItemKind[];
  /** How many sections the bands and dividers count as left out from the start. */
  offset?: number;
  noDividers?: boolean;
};

/** Joins the sections of a feed: each on a band of its own, behind a divider. */
export function feedMapper(
  sections: readonly FeedSection[],
  start: Band,
  { undivided = [], offset = 0, noDividers }: Options = {},
): SharedFeedItem[] {
  let skipped = offset;
  let isAfterGradient = false;
  return sections
    .map((section) => section.filter((entry) => entry !== null))
    .filter((section) => section.length)
    .flatMap((section, position) => {
      const items = section.flatMap((entry) => entry ?? []);
      const isUndivided = items.some(({ type }) => undivided.includes(type));
      const number = position - skipped;
      const band = (isUndivided ? number - 1 : number) % 2 ? other(start) : start;
      const hasGradient = items.some(isInGradient);
      const divider = isUndivided || noDividers ? [] : [makeDivider(number, band, isAfterGradient && !hasGradient)];
      if (isUndivided) skipped += 1;
      isAfterGradient = hasGradient;
      return [...divider, ...paint(items, band)];
    });
}

export const messageForError = (error: unknown) => (error instanceof Error ? error.message : 'An unknown error');

/** A section whose source has failed says so in its own place. */
export const feedOrError = (id: string, section: FeedSection, error: unknown): FeedSection =>
  error
    ? [
        {
          type: 'error',
          id,
          title: `Error with section ${id}`,
          message: messageForError(error),
          paddingBelow: 'sizeSpacer0',
        },
      ]
    : section;
