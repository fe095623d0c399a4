import { StatsigGates, useGate } from '@/analytics/gates';
import type { ResourceSection } from '@/data/resource/printableMapper';
import type { TableDividerKind } from '@/design/TableDivider';

/** The sections of printables that are switched on for this member, in order. */
export function useShownSections() {
  const isShown = {
    pta: useGate(StatsigGates.ParentTeacherConference),
    'back-to-school': useGate(StatsigGates.BackToSchool),
    'printable-downloads': true,
    'seasonal-resource-3': useGate(StatsigGates.SeasonalResource3),
    'seasonal-resource-4': useGate(StatsigGates.SeasonalResource4),
  };
  return Object.entries(isShown).flatMap(([slug, isOn]) => (isOn ? slug : []));
}

const PEACH = 'colorBackgroundHighPeachTint';
const CREAM = 'colorBackgroundPageCreamLite';
const dividers: TableDividerKind[] = ['wave', 'slope', 'triangle', 'wave2', 'triangle', 'slope'];

/** The colours of the blocks alternate, and each divider joins a block to the one above. */
export const lookAt = (index: number) =>
  ({
    divider: dividers[index % dividers.length]!,
    waveBackgroundColor: index % 2 ? CREAM : PEACH,
    tintColor: index % 2 ? PEACH : CREAM,
  }) as const;

const QUESTION_MARK =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAABgAAAAQAQMAAAA26i3WAAAABlBMVEX///+5R1aifTviAAAAJ0lEQVR42mNgAAEbIK4D4udAfBiImYGYHYj5gFgGiCWgmAGNzcAAAIYAAvmEnBDkAAAAAElFTkSuQmCC';

/** For sections that the server doesn't know or couldn't send. */
export const makePlaceholder = (slug: string): ResourceSection => ({
  slug,
  title: slug,
  description: 'We are working on this section. Please check back soon.',
  image_url: QUESTION_MARK,
});
