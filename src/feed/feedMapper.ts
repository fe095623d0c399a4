import type { TableDividerKind } from '@/design/TableDivider';
import type { ColorToken } from '@/design/theme';
import type { Band, FeedItemKind, SharedFeedItem } from './feedItems';

/** The items from one source. */
export type FeedSection = readonly (SharedFeedItem | readonly SharedFeedItem[] | null | undefined)[];

const bandColors = { primary: 'colorBackgroundPageCreamLite', alt: 'colorBackgroundHighPeachTint' } as const;
const shapes: TableDividerKind[] = ['wave', 'triangle', 'slope', 'wave2', 'triangle', 'slope'];

const other = (band: Band): Band => (band === 'primary' ? 'alt' : 'primary');
const isInGradient = ({ type }: SharedFeedItem) => type === 'meet_the_community';

/** The divider between the band above and `band`. */
function makeDivider(number: number, band: Band, isAfterGradient: boolean): SharedFeedItem<'border'> {
  const divider = shapes[number % shapes.length]!;
  const above: ColorToken = isAfterGradient ? 'colorStaticPeach' : bandColors[other(band)];
  const below: ColorToken = bandColors[band];
  // "wave2" hangs from the top, so its tint is the colour above.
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

/** Sets the background of a section's items, and the position of those in a gradient. */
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
  /** Sections with an item of these kinds continue the band above, without a divider. */
  undivided?: FeedItemKind[];
  /** Shifts the sequence of bands and dividers by so many sections. */
  offset?: number;
  noDividers?: boolean;
};

/** Joins sections into a feed, each with its own background and a divider before it. */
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

const messageForError = (error: unknown) => (error instanceof Error ? error.message : 'An unknown error');

/** Replaces a section by an error message if its source has failed. */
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
