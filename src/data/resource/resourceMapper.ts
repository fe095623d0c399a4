import { build, cleanArray, required } from '@/base/mapper';
import type { MinimalResourceCenterLTDFragment } from '../types';

/** A guide to one learning difference, as the lists of guides show it. */
export type MinimalLTD = { description: string; hero_img: string; id: string; thumbnail_img: string; title: string };

const INVALID = 'No valid description, hero_img, id, thumbnail_img, or title';

const cleanMinimalLTDV2 = build('cleanMinimalLTDsV2', (guide: MinimalResourceCenterLTDFragment): MinimalLTD => ({
  description: required(guide.description, INVALID),
  hero_img: required(guide.hero_img, INVALID),
  id: required(guide.id, INVALID),
  thumbnail_img: required(guide.thumbnail_img, INVALID),
  title: required(guide.title, INVALID),
}));

export const cleanMinimalLTDsV2 = (guides?: readonly (MinimalResourceCenterLTDFragment | null)[] | null) =>
  cleanArray(cleanMinimalLTDV2, guides);
