/*
 * Turns one answer of the printables query into a section header and a flat list of rows. The two
 * mappers read the items separately, so a refused section leaves the rows as they are. Links are
 * cleaned by the resource mapper, and those it refuses are dropped here.
 */
import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { build, required } from '@/base/mapper';
import type { PrintableDownloadsQuery } from '../types';
import { cleanResourceLinksV2, type ResourceLink } from './resourceMapper';

type Page = NonNullable<PrintableDownloadsQuery['rcPrintableDownloads']>;

export type ResourceSection = { slug: string; image_url: string; description: string; title: string };

const INVALID = 'no valid slug, image_url, description or title';

/** Each topic repeats the section: take it from the first one. */
export const cleanResourceSectionV2 = build('cleanResourceSectionV2', ({ items }: Page): ResourceSection => {
  const section = required(items?.[0]?.section, 'no valid section');
  return {
    slug: required(section.slug, INVALID),
    image_url: required(section.image_url, INVALID),
    description: required(section.description, INVALID),
    title: required(section.title, INVALID),
  };
});

export type PrintableDownloadRow =
  | { type: 'divider'; id: string; topic: string; index: number }
  | ({ type: 'printable_download' } & ResourceLink);

/** Each topic followed by its downloads. */
export const cleanPrintableDownloadsV2 = (items: Page['items'] | undefined): PrintableDownloadRow[] =>
  (items ?? []).flatMap((item, index): PrintableDownloadRow[] => {
    // A null item gives no row but still uses up its place: in [null, bags, beds] the divider of
    // bags has index 1.
    if (!item) return [];
    const { id, topic, links } = item;
    // Without an id or a topic the downloads are left out, while the divider still stands.
    const downloads = id && topic ? getArrayWithNoDevReasons(cleanResourceLinksV2(links?.items)) : [];
    return [
      { type: 'divider', id, topic: topic ?? '', index },
      ...downloads.map((link) => ({ ...link, type: 'printable_download' as const })),
    ];
  });
