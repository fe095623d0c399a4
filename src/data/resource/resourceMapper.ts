/*
 * Cleans the guides, links and tips that the server sends, so that the rest of the app gets
 * objects with their necessary fields filled. A part that lacks one becomes a dev reason in its
 * list instead of throwing, and callers either filter those out or report them. Tips are built on
 * the minimal link mapper, and full links add an article to its result.
 */
import { getArrayWithNoDevReasons, isDevReason, type DevReason } from '@/base/devReasons';
import { build, cleanArray, optional, required } from '@/base/mapper';
import { cleanArticleV2, type SimplifiedArticle } from '../article/articleMapper';
import type {
  LTDTipMinimalResourceLinkFragment,
  LTDTipResourceLinkFragment,
  LTDTipsFragment,
  MinimalResourceCenterLTDFragment,
} from '../types';

type List<Item> = readonly (Item | null)[] | null;

/** A guide to one learning difference, for lists. */
export type MinimalLTD = { description: string; hero_img: string; id: string; thumbnail_img: string; title: string };

/**
 * One message serves all five fields, so the reason doesn't tell which of them was missing.
 */
const INVALID = 'No valid description, hero_img, id, thumbnail_img, or title';

const cleanMinimalLTDV2 = build('cleanMinimalLTDsV2', (guide: MinimalResourceCenterLTDFragment): MinimalLTD => ({
  description: required(guide.description, INVALID),
  hero_img: required(guide.hero_img, INVALID),
  id: required(guide.id, INVALID),
  thumbnail_img: required(guide.thumbnail_img, INVALID),
  title: required(guide.title, INVALID),
}));

export const cleanMinimalLTDsV2 = (guides?: List<MinimalResourceCenterLTDFragment>) =>
  cleanArray(cleanMinimalLTDV2, guides);

/** A link to a page of the organisation's site. `article` is set if that page is one. */
export type ResourceLink = { id: string; url: string; link_text?: string; article?: SimplifiedArticle };

/**
 * Both kinds of link pass through here, so a change to what makes a link valid also reaches tips
 * and printables.
 */
const cleanMinimalLink = build(
  'cleanResourceLinksV2',
  ({ id, url, link_text }: LTDTipMinimalResourceLinkFragment): ResourceLink => ({
    id: required(id, 'No id or url'),
    url: required(url, 'No id or url'),
    link_text: optional(link_text),
  }),
  'Link is null',
);

/**
 * A bad article never costs the link: `optional` leaves `article` undefined and the url still
 * works.
 */
const cleanLink = (link: LTDTipResourceLinkFragment | null) => {
  const cleaned = cleanMinimalLink(link);
  // A refused link is handed on as it is. Spreading it would add an `article` to a dev reason.
  return !cleaned || isDevReason(cleaned) ? cleaned : { ...cleaned, article: optional(cleanArticleV2(link?.article)) };
};

export const cleanMinimalResourceLinksV2 = (links?: List<LTDTipMinimalResourceLinkFragment>) =>
  cleanArray(cleanMinimalLink, links);
export const cleanResourceLinksV2 = (links?: List<LTDTipResourceLinkFragment>) => cleanArray(cleanLink, links);

/** Advice on a card, with links. */
export type ResourceTip = { id: string; title: string; description: string; links: ResourceLink[] };

const INVALID_TIP = 'no valid id, title or description';

/**
 * A tip needs its three texts but no links: refused links are filtered out without a trace, and
 * the list may be empty.
 */
const cleanTipV2 = build(
  'cleanTipV2',
  ({ id, title, description, links }: LTDTipsFragment): ResourceTip => ({
    id: required(id, INVALID_TIP),
    title: required(title, INVALID_TIP),
    description: required(description, INVALID_TIP),
    links: getArrayWithNoDevReasons(cleanMinimalResourceLinksV2(links?.items)),
  }),
  'no valid',
);

export const cleanTipsV2 = (tips?: List<LTDTipsFragment>) => cleanArray(cleanTipV2, tips);

/** Joins the reasons of refused parts, for the reason of the whole. */
export const listReasons = (list: readonly unknown[]) =>
  `(${list
    .filter((one): one is DevReason => isDevReason(one))
    .map((one) => one.__dev__reason)
    .join(',')})`;
