import { getArrayWithNoDevReasons, hasDevReason, makeReason, type DevReason } from '@/base/devReasons';
import { build, refuse } from '@/base/mapper';
import type { BehaviorCoachDataQuery, BehaviorCoachTipsQuery } from '../types';
import {
  cleanMinimalResourceLinksV2,
  cleanTipsV2,
  listReasons,
  type ResourceLink,
  type ResourceTip,
} from './resourceMapper';

export type PickerChoice = { label: string; value: string; key: string };
type BehaviorCoachOptions = { ages: PickerChoice[]; behaviors: PickerChoice[] };

type Options = NonNullable<BehaviorCoachDataQuery['behaviorCoachInitData']>;

const toChoices = (options: Options['ages' | 'behaviors']): PickerChoice[] =>
  options?.length
    ? options.flatMap((one) => (one?.text && one.value ? { label: one.text, value: one.value, key: one.value } : []))
    : refuse('no behavior coach data');

export const cleanBehaviorCoachV2 = build(
  'cleanBehaviorCoachV2',
  ({ ages, behaviors }: Options): BehaviorCoachOptions => ({ ages: toChoices(ages), behaviors: toChoices(behaviors) }),
);

type BehaviorCoachAdvice = { tips: ResourceTip[]; links: ResourceLink[]; devReasonLogs: DevReason[] };

const reason = makeReason('cleanBehaviorCoachTipsV2');

export const cleanBehaviorCoachTipsV2 = build(
  'cleanBehaviorCoachTipsV2',
  (answer: NonNullable<BehaviorCoachTipsQuery['behaviorCoachTips']>): BehaviorCoachAdvice => {
    const tips = cleanTipsV2(answer.tips?.items);
    const links = cleanMinimalResourceLinksV2(answer.links?.items);
    return {
      tips: getArrayWithNoDevReasons(tips),
      links: getArrayWithNoDevReasons(links),
      devReasonLogs: [
        ...(hasDevReason(tips) ? [reason(`No valid tips: ${listReasons(tips)}`, answer)] : []),
        ...(hasDevReason(links) ? [reason(`No valid links: ${listReasons(links)}`, answer)] : []),
      ],
    };
  },
);
