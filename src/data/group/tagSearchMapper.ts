import { isDevReason } from '@/base/devReasons';
import { build, cleanArray, refuse } from '@/base/mapper';
import { formatName } from '@/base/text';
import type { TagSearchQuery } from '../types';
import { cleanUserV2, type UserProfile } from '../user/userMapper';
import { cleanMinimalGroupV2, type MinimalGroup } from './groupMapper';

/** A member or group that can be mentioned. `subscribed`: the member belongs to the group that the text is for. */
export type TagSuggestion = { subscribed: boolean } & (
  | { type: 'User'; item: UserProfile }
  | { type: 'Group'; item: MinimalGroup }
);

type Found = NonNullable<NonNullable<NonNullable<TagSearchQuery['group']>['tag_search']>[number]>;

const cleanTagSearchV2 = build(
  'cleanTagSearchV2',
  ({ is_subscribed, item }: Found): TagSuggestion => {
    const type = item?.__typename === 'Group' ? 'Group' : 'User';
    const cleaned = item?.__typename === 'Group' ? cleanMinimalGroupV2(item) : cleanUserV2(item);
    if (!cleaned) refuse('invalid: Item');
    if (isDevReason(cleaned)) refuse(`${type}: ${cleaned.__dev__reason}`);
    return { subscribed: !!is_subscribed, type, item: cleaned } as TagSuggestion;
  },
  'no TagSearch',
);

export const nameOfSuggestion = ({ type, item }: TagSuggestion) => (type === 'Group' ? item.name : formatName(item));

/** Leaves out members without a name, who can't be mentioned. */
export const cleanTagSearch = (data: TagSearchQuery | undefined) =>
  cleanArray(cleanTagSearchV2, data?.group?.tag_search).filter((one) => isDevReason(one) || nameOfSuggestion(one));
