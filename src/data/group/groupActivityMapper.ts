import { getArrayWithNoDevReasons, isDevReason, makeReason, type Mapped } from '@/base/devReasons';
import { build, cleanArray, refuse, required } from '@/base/mapper';
import { cleanSimplifiedPostV2, type SimplifiedPost } from '../post/postMapper';
import type { GroupActivityQuery, GroupSubscriberSummaryFragment } from '../types';
import { cleanSimplifiedUsersV2, type SimplifiedUser } from '../user/userMapper';

/** Members who joined recently. */
export type SubscriberSummary = {
  users: SimplifiedUser[];
  /** The summary is about the signed-in user. */
  is_current_user: boolean;
  others_count: number;
};

export type GroupActivityItem = SimplifiedPost | (SubscriberSummary & { id: string; type: 'groupSubscriberSummary' });

type Item = NonNullable<NonNullable<NonNullable<GroupActivityQuery['group']>['activity']>['items']>[number];

const cleanGroupSubscriberSummaryV2 = build(
  'cleanGroupSubscriberSummaryV2',
  (summary: GroupSubscriberSummaryFragment): SubscriberSummary => {
    const users = getArrayWithNoDevReasons(cleanSimplifiedUsersV2(summary.users));
    const others_count = summary.others_count ?? 0;
    if (!others_count && !users.length) refuse('no users and no others_count');
    return { users, others_count, is_current_user: summary.is_current_user ?? false };
  },
);

const cleanItem = build(
  'cleanGroupActivityV2',
  (item: NonNullable<Item>): GroupActivityItem | undefined => {
    if (item.__typename === 'Post')
      return required(
        cleanSimplifiedPostV2(item),
        'no parsed in Post',
        (reason) => `cleanSimplifiedPost got bad data: ${reason}`,
      );
    if (item.__typename !== 'GroupSubscriberSummary') return undefined;
    const missing = 'no parsedSu in GroupSubscriberSummary';
    const summary = required(cleanGroupSubscriberSummaryV2(item), missing, (reason) => `${missing}: ${reason}`);
    return { ...summary, id: `joined ${summary.users.map(({ id }) => id).join()}`, type: 'groupSubscriberSummary' };
  },
  'no activity',
);

/** Maps the items of a list, and refuses a second item of the same id. */
function cleanGroupActivityV2(usedIds: Set<string>) {
  const reason = makeReason('cleanGroupActivityV2');
  return (item: Item): Mapped<GroupActivityItem> => {
    const cleaned = cleanItem(item);
    if (!cleaned || isDevReason(cleaned)) return cleaned;
    if (usedIds.has(cleaned.id)) return reason(`"${cleaned.id}" comes twice as ${cleaned.type}`, item);
    usedIds.add(cleaned.id);
    return cleaned;
  };
}

export const cleanGroupActivitiesV2 = (items: readonly Item[]) => cleanArray(cleanGroupActivityV2(new Set()), items);
