import { getArrayWithNoDevReasons, hasDevReason, makeReason, type DevReason } from '@/base/devReasons';
import { build, cleanArray, refuse, required } from '@/base/mapper';
import type { LTDBehaviorFragment, ResourceCenterLTDFragment } from '../types';
import { cleanResourceLinksV2, cleanTipsV2, listReasons, type ResourceLink, type ResourceTip } from './resourceMapper';

export type GuideBehavior = { id: string; title: string; description: string; links: ResourceLink[] };

/** A guide to one learning difference. */
export type ResourceGuide = {
  id: string;
  title: string;
  description: string;
  hero_img: string;
  tips: ResourceTip[];
  behaviors: GuideBehavior[];
  diveDeeperLinks: ResourceLink[];
  devReasonLogs: DevReason[];
};

const INVALID_BEHAVIOR = 'No valid id, title, or description';

const cleanBehaviorV2 = build('cleanBehaviorV2', (behavior: LTDBehaviorFragment): GuideBehavior => {
  const links = cleanResourceLinksV2(behavior.links?.items);
  const cleaned = {
    id: required(behavior.id, INVALID_BEHAVIOR),
    title: required(behavior.title, INVALID_BEHAVIOR),
    description: required(behavior.description, INVALID_BEHAVIOR),
  };
  return hasDevReason(links) ? refuse('No valid links') : { ...cleaned, links: getArrayWithNoDevReasons(links) };
});

const cleanBehaviorsV2 = (behaviors?: readonly (LTDBehaviorFragment | null)[] | null) =>
  cleanArray(cleanBehaviorV2, behaviors);

const INVALID = 'ltd missing id || title || description || !hero_img';
const reason = makeReason('cleanLTDV2');

export const cleanLTDV2 = build('cleanLTDV2', (guide: ResourceCenterLTDFragment): ResourceGuide => {
  const tips = cleanTipsV2(guide.tips?.items);
  const behaviors = cleanBehaviorsV2(guide.behaviors?.items);
  const links = cleanResourceLinksV2(guide.dive_deeper_links?.items);
  const cleaned = {
    id: required(guide.id, INVALID),
    title: required(guide.title, INVALID),
    description: required(guide.description, INVALID),
    hero_img: required(guide.hero_img, INVALID),
  };
  if (hasDevReason(tips)) refuse(`tips has dev reason: ${listReasons(tips)}`);
  if (!tips.length || !behaviors.length || !links.length) refuse('ltd missing tips || behaviors || diveDeeperLinks');
  return {
    ...cleaned,
    tips: getArrayWithNoDevReasons(tips),
    behaviors: getArrayWithNoDevReasons(behaviors),
    diveDeeperLinks: getArrayWithNoDevReasons(links),
    devReasonLogs: [
      ...(hasDevReason(behaviors) ? [reason(`behaviors has dev reason: ${listReasons(behaviors)}`, behaviors)] : []),
      ...(hasDevReason(links) ? [reason('diveDeeperLinks has dev reason', links)] : []),
    ],
  };
});
