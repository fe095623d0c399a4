import { BHComingSoonFeatures, BHHomeFeedType, BHSurveyKey, BHTipKey } from '@/base/enums';
import { getArrayWithNoDevReasons, isDevReason, isWithDevReasonLogs, type DevReason } from '@/base/devReasons';
import { build, cleanArray } from '@/base/mapper';
import { known, present } from '../survey/parts';
import { readTimestamp } from '../survey/timestamp';
import type { BHTipFragment, GetBHHomeFeedQuery } from '../types';

export type TBHTip = { id: number; tip_key: BHTipKey; saved: boolean };

const cleanBHTipV2 = build(
  'cleanBHGetSavedTipsV2',
  (tip: BHTipFragment): TBHTip => ({
    id: present(tip.id, 'tip id'),
    tip_key: known(BHTipKey, tip.tip_key, 'tip key'),
    saved: tip.saved ?? false,
  }),
  'null data',
);

/** The saved tips. For a tip that this version doesn't know, the list holds the reason, to be logged. */
export const cleanBHTipsV2 = (tips: readonly (BHTipFragment | null)[] | null | undefined) =>
  cleanArray(cleanBHTipV2, tips);

type Item = NonNullable<NonNullable<NonNullable<GetBHHomeFeedQuery['getBHHomeFeed']>['items']>[number]>;
type Module = NonNullable<NonNullable<Item['modules']>[number]>;

const CLEANER = 'cleanBHHomeFeedV2';

const makeModule = ({ module_key, response_timestamp }: Module) => ({
  moduleKey: known(BHSurveyKey, module_key, 'module key'),
  responseTimestamp: response_timestamp ? readTimestamp(response_timestamp) : undefined,
});
const cleanModule = build(CLEANER, makeModule, 'null module');
const cleanUsedModule = build(
  CLEANER,
  (module: Module) => {
    const { moduleKey } = makeModule(module);
    return { moduleKey, responseTimestamp: readTimestamp(present(module.response_timestamp, 'response timestamp')) };
  },
  'null module',
);

/** Separates valid parts from the reasons of refused ones. */
const split = <View>(list: (View | DevReason)[]) => ({
  views: getArrayWithNoDevReasons(list),
  devReasonLogs: list.filter(isDevReason),
});

const modulesOf = ({ modules }: Item, clean: typeof cleanModule) => {
  const { views, devReasonLogs } = split(cleanArray(clean, present(modules, 'modules')));
  return { modules: views, devReasonLogs };
};

const makers = {
  COMING_SOON: ({ feature_key }: Item) => ({ featureKey: known(BHComingSoonFeatures, feature_key, 'feature key') }),
  WELCOME: (item: Item) => modulesOf(item, cleanModule),
  WELCOME_BACK: (item: Item) => modulesOf(item, cleanUsedModule),
  MORE_THINGS_TO_TRY: (item: Item) => modulesOf(item, cleanModule),
  SAVED_TIPS({ items }: Item) {
    const { views, devReasonLogs } = split(cleanArray(cleanBHTipV2, items));
    return { tips: views, devReasonLogs };
  },
  COMMUNITY_SUPPORT(item: Item) {
    const groupId = present(item.group_id, 'group_id');
    const group = present(item.group, 'group');
    return {
      groupId,
      group: {
        color: present(group.color, 'group color'),
        numMembers: present(group.num_members, 'group members'),
        name: present(group.name, 'group name'),
        tileImg: present(group.tile_img, 'group image'),
      },
    };
  },
  FEEDBACK: () => ({}),
  MEET_EXPERTS: () => ({}),
} satisfies Record<BHHomeFeedType, (item: Item) => object>;

/** A section of the exercises' first screen. */
export type TBHHomeFeedItem = {
  [Type in BHHomeFeedType]: { type: Type } & ReturnType<(typeof makers)[Type]>;
}[BHHomeFeedType];

const cleanBHHomeFeedItemV2 = build(
  CLEANER,
  (item: Item) => {
    const type = known(BHHomeFeedType, item.type, 'type');
    return { type, ...makers[type](item) } as TBHHomeFeedItem;
  },
  'null item',
);

/** All valid sections, and the reasons for refused sections or parts. */
export const cleanBHHomeFeedV2 = (feed: GetBHHomeFeedQuery['getBHHomeFeed'] | undefined) =>
  cleanArray(cleanBHHomeFeedItemV2, feed?.items).flatMap((item) => [
    item,
    ...(isWithDevReasonLogs(item) ? item.devReasonLogs : []),
  ]);
