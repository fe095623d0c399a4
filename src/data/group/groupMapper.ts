import type { GroupType } from '@/base/enums';
import { build, cleanArray, optional, required } from '@/base/mapper';
import { inLine } from '@/base/text';
import { settings } from '@/services/settings';
import type { GroupSimplifiedFragment, MinimalGroupFragment } from '../types';

/** A group as lists, cards, search results and an expert's profile show it. */
export type MinimalGroup = {
  color?: string;
  id: string;
  is_user_subscribed: boolean;
  name: string;
  num_members: number;
  tile_img: string;
  thumbnail_img: string;
  expert: boolean;
  description: string;
  short_description?: string;
  expert_display_name?: string;
  expert_subtitle?: string;
  expert_picture?: string;
  groupType: GroupType;
};

/** The group that a post belongs to. */
export type SimplifiedGroup = {
  id: string;
  is_user_subscribed: boolean;
  name: string;
  expert: boolean;
  type: GroupType;
};

type Expert = NonNullable<MinimalGroupFragment['expert']>;
/** Some documents leave out the expert's subtitle. */
type GroupInput = Omit<MinimalGroupFragment, 'expert'> & {
  expert: (Omit<Expert, 'expert_subtitle'> & Partial<Expert>) | null;
};

const DEFAULT_IMAGE = `${settings.assetsRoot}/community/images/Parenting%20Tweens%20and%20Teens/Parenting%20Tweens%20and%20Teens`;

export const cleanMinimalGroupV2 = build('cleanMinimalGroupV2', (group: GroupInput): MinimalGroup => ({
  color: optional(group.color),
  id: required(group.id, 'cleanMinimalGroupV2: no id'),
  is_user_subscribed: required(group.is_user_subscribed, 'cleanMinimalGroupV2: !is_user_subscribed'),
  name: required(inLine(group.name), 'cleanMinimalGroupV2: !name'),
  num_members: group.subscriptions?.total ?? 0,
  tile_img: group.tile_img || `${DEFAULT_IMAGE}_Groupcard.svg`,
  thumbnail_img: group.thumbnail_img || `${DEFAULT_IMAGE}_Thumbnail.svg`,
  expert: group.expert?.is_expert ?? false,
  description: group.description ?? '',
  short_description: optional(group.short_description),
  expert_display_name: optional(group.expert?.expert_display_name),
  expert_subtitle: optional(group.expert?.expert_subtitle),
  expert_picture: optional(group.expert?.picture),
  groupType: required(group.groupType, 'cleanMinimalGroupV2: !groupType'),
}));

export const cleanMinimalGroupsV2 = (groups?: readonly (MinimalGroupFragment | null)[] | null) =>
  cleanArray(cleanMinimalGroupV2, groups);

export const cleanSimplifiedGroupV2 = build(
  'cleanSimplifiedGroupV2',
  (group: GroupSimplifiedFragment): SimplifiedGroup => ({
    id: required(group.id, 'cleanSimplifiedGroup: !id'),
    is_user_subscribed: required(group.is_user_subscribed, 'cleanSimplifiedGroup: !is_user_subscribed'),
    name: required(inLine(group.name), 'cleanSimplifiedGroup: !name'),
    expert: !!group.expert?.id,
    type: group.groupType ?? 'STANDARD',
  }),
);
