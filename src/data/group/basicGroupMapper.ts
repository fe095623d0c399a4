/*
 * Builds the full record of a group from the answer to the group query. The minimal group is
 * spread first, so the fields after it win where both have the same name.
 */
import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { build, refuse, required } from '@/base/mapper';
import { settings } from '@/services/settings';
import { cleanTopicsV2, type SimplifiedTopic } from '../topic/topicMapper';
import type { GroupBasicQuery, GroupFragment } from '../types';
import { cleanMinimalGroupV2, type MinimalGroup } from './groupMapper';

/** A group with all that its own screens show. */
export type BasicGroup = MinimalGroup & {
  /** The address of an SVG. */
  hero_img: string;
  topics: (SimplifiedTopic & { type: 'Topic' })[];
  /** The ids of the newest members. */
  users: string[];
};

const DEFAULT_HERO = `${settings.assetsRoot}/community/images/Your%20relationships/Your%20relationships_Groupcard.svg`;

/**
 * An empty description is kept and only a missing one refuses the group, while an empty `hero_img`
 * gives way to the default. Refused topics and subscriptions without a user id are left out, so
 * `users` can be shorter than the list it comes from.
 */
const cleanBasicGroupV2 = build(
  'cleanBasicGroupV2',
  (group: GroupFragment): BasicGroup => ({
    ...required(cleanMinimalGroupV2(group), 'cleanBasicGroupV2: no minimal group'),
    description: group.description ?? refuse('cleanBasicGroupV2: no description'),
    hero_img: group.hero_img || DEFAULT_HERO,
    topics: getArrayWithNoDevReasons(cleanTopicsV2(group.topics2?.items)).map((topic) => ({ ...topic, type: 'Topic' })),
    users: (group.subscriptions?.items ?? []).flatMap((item) => item?.user?.id ?? []),
  }),
  'cleanBasicGroupV2: no group',
);

/**
 * Without data the result is undefined, not a refusal; a null group inside the data is refused.
 */
export const cleanGroupBasicQueryV2 = ({ data }: { data?: GroupBasicQuery }) => data && cleanBasicGroupV2(data.group);
