/*
 * Builds sample profiles for a plain member, two experts and a tagged search result by laying a
 * few fields over one blank profile. The internal expert also carries a group of her own, which
 * bears the same display name. makeUser gives changed copies of the plain member.
 */
import type { MinimalGroup } from '@/data/group/groupMapper';
import type { UserProfile } from '@/data/user/userMapper';
import { maker } from './maker';
import { portrait, thumbnail, tile } from './pictures';

/**
 * Spread first in each profile, so that the fields after it win. The spread is shallow: profiles
 * that don't set classifications share this one array, and a push to it would show in each of
 * them.
 */
const nobody = {
  is_expert: false,
  is_internal_expert: false,
  is_moderator: false,
  classifications: [],
  bio: '',
  expert_bio: '',
  pronouns: '',
  email: '',
  city: '',
  state: '',
  title: '',
  zip_code: '',
};

/**
 * An expert, but not an internal one. The sample posts name this user as their author, and the
 * sample poll as a voter.
 */
export const TEST_SIMPLIFIED_USER: UserProfile = {
  ...nobody,
  id: 'mock-user-05',
  first_name: 'Dorrin',
  last_name: 'Vale',
  expert_display_name: 'Dorrin Vale, PhD',
  is_expert: true,
  bio: 'Hello world this is my bio',
  expert_bio: 'This is the expert bio',
  pronouns: 'She / Her / Hers',
  picture: portrait,
};

export const TEST_USER: UserProfile = {
  ...nobody,
  id: 'auth0|61d2f0a94c3be70068b1f2aa',
  first_name: 'Testy',
  last_name: 'McTester',
  email: 'testy@example.org',
  bio: 'Some sort of bio with words and more words',
  pronouns: 'He/Him/His',
  picture: portrait,
};

/**
 * Used by both the expert and her group, so that the two stay the same.
 */
const expert_display_name = 'Dr. Ines Okafor, PHD';

const expert_group: MinimalGroup = {
  color: '#FEC3B4',
  id: '60e539c9872cddefc3d3e45e',
  is_user_subscribed: true,
  name: 'Conversations with expert Ines Okafor',
  num_members: 49,
  tile_img: tile,
  thumbnail_img: thumbnail,
  expert: true,
  description:
    'Dr. Ines Okafor is a neuropsychologist. Join her here to talk about ADHD, dyslexia, executive function, and what a long report really says about your child.',
  short_description: 'ADHD, dyslexia, and other challenges.',
  expert_display_name,
  expert_picture: portrait,
  groupType: 'STANDARD',
};

/**
 * The freeze is shallow: expert_group and classifications stay writable.
 */
export const TEST_INTERNAL_EXPERT_USER: Readonly<UserProfile> = Object.freeze({
  ...nobody,
  id: 'auth0|5f7c1e0b9d2a4a006e3c88d1',
  first_name: 'Ines',
  last_name: 'Okafor',
  email: 'ines@example.org',
  classifications: ['EXPERT' as const],
  is_expert: true,
  is_internal_expert: true,
  expert_bio: 'Worked as a classroom teacher and as an early intervention specialist for 10 years.',
  expert_display_name,
  picture: portrait,
  expert_group,
});

/**
 * The profile is wrapped with a type and a subscribed flag. Here satisfies checks the inner
 * record, as the outer one has no declared type.
 */
export const TEST_TAG_SEARCH_USER = {
  type: 'User' as const,
  subscribed: true,
  item: {
    ...nobody,
    id: 'auth0|603ea27c51b0f3006a94d7c2',
    first_name: 'Marisol',
    last_name: 'Brandt',
    email: 'marisol@example.org',
    picture: portrait,
  } satisfies UserProfile,
};

/**
 * makeUser() is no expert; makeUser({ is_expert: true }) sets that flag alone and leaves
 * expert_bio blank.
 */
export const makeUser = maker(TEST_USER);
