/*
 * Holds sample groups, a topic and group rules. The records are frozen, so that code using one
 * can't change its fields for the others; the freeze is shallow, though, and arrays inside stay
 * writable. makeGroup gives changed copies of the minimal group, and these are not frozen.
 */
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import { maker } from './maker';
import { portrait, thumbnail, tile, wide } from './pictures';

/**
 * The sample posts use this id too, for their group and for the tag in their text.
 */
export const GROUP_ID = '602cd70f7ab664ef829c811e';

export const TEST_GROUP = Object.freeze({
  id: GROUP_ID,
  name: 'Homework and Study Skills',
  is_user_subscribed: true,
  num_members: 21,
  hero_img: wide,
  thumbnail_img: thumbnail,
  tile_img: tile,
  description: 'This is a group for parents to talk about homework and study skills.',
  topics: [],
  users: [],
  expert: false,
  groupType: 'STANDARD' as const,
});

/**
 * A group that the user has not joined, unlike TEST_GROUP. It goes without short_description and
 * the expert fields, which MinimalGroup leaves optional.
 */
export const TEST_MINIMAL_GROUP: Readonly<MinimalGroup> = Object.freeze({
  color: '#D0ECF0',
  id: '61987d55ecda0d0ede4bf0e8',
  is_user_subscribed: false,
  name: 'A Year of Small Wins',
  num_members: 6,
  tile_img: tile,
  thumbnail_img: thumbnail,
  expert: false,
  description:
    'So much of this year felt like walking uphill in wet socks. And still there were small wins: a finished worksheet, a shared joke, a morning without tears. Tell us about one of yours. What was hard, what did you try, and what changed? Large or small, it counts here. Read what others have written too. Someone’s good Tuesday may be just the thing that helps you get through a hard one.',
  groupType: 'STANDARD',
});

/**
 * With satisfies the record is checked against MinimalGroup but keeps its own narrower type.
 * Optional fields such as short_description are therefore known to be strings here and can be read
 * without a null check.
 */
export const TEST_MINIMAL_EXPERT_GROUP = Object.freeze({
  color: '#E2B577',
  id: '60e539c9872cddefc3d3e460',
  is_user_subscribed: false,
  name: 'Conversations with expert Amara Lindqvist',
  num_members: 161,
  tile_img: tile,
  thumbnail_img: thumbnail,
  hero_img: wide,
  expert: true,
  description:
    'Amara Lindqvist taught for twelve years before she became an education advocate. Ask her about IEPs and 504 plans, about getting support at school, and about homework that takes all evening.',
  short_description: 'Homework, study skills, and tips for getting the most from IEPs and 504 plans.',
  expert_display_name: 'Amara Lindqvist, PHD',
  expert_subtitle: 'Education Advocate',
  expert_picture: portrait,
  groupType: 'STANDARD' as const,
}) satisfies Readonly<MinimalGroup>;

export const TEST_TOPIC: Readonly<SimplifiedTopic & { type: 'Topic' }> = Object.freeze({
  id: 'xBsoziv624jHEGlewBgFK',
  name: 'ADHD',
  is_user_subscribed: true,
  is_ltd: false,
  type: 'Topic',
  created_at: '2021-03-30T13:29:40.060000+00:00',
  updated_at: '2021-04-01T05:49:03.546000+00:00',
});

/**
 * The fields are strings, so the shallow freeze covers the whole rule.
 */
const rule = (id: string, emoji: string, title: string, body: string) => Object.freeze({ id, emoji, title, body });

const TEST_GROUP_RULE_1 = rule(
  '1',
  'red_heart',
  'Be kind and courteous',
  'We’re all tired, and we’re all trying. Speak as you would at a friend’s table. You can disagree and still be kind.',
);
const TEST_GROUP_RULE_2 = rule(
  '2',
  'party_popper',
  'No hate speech or bullying',
  'Everybody must be safe here. Comments that put people down for who they are will be removed.',
);
const TEST_GROUP_RULE_3 = rule(
  '3',
  'party_popper',
  'No promotions or scams',
  'This is no place for self-promotion or spam. Links that help a family are always welcome.',
);
/**
 * The order follows the ids. The last two rules share an emoji, so the emoji can't serve as a key.
 */
export const TEST_GROUP_RULES = [TEST_GROUP_RULE_1, TEST_GROUP_RULE_2, TEST_GROUP_RULE_3];

/**
 * A copy keeps the sample's id unless it is changed, so a list needs one for each: makeGroup({ id:
 * 'a' }), makeGroup({ id: 'b' }).
 */
export const makeGroup = maker(TEST_MINIMAL_GROUP);
