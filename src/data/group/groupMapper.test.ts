import type { MinimalGroupFragment } from '../types';
import { cleanMinimalGroupsV2, cleanMinimalGroupV2, cleanSimplifiedGroupV2 } from './groupMapper';

const group: MinimalGroupFragment = {
  id: '3',
  name: 'Homework',
  is_user_subscribed: false,
  groupType: 'EXPERT',
  description: null,
  short_description: null,
  color: null,
  subscriptions: null,
  tile_img: null,
  thumbnail_img: null,
  expert: { id: '7', is_expert: false, expert_display_name: 'Dr. Reyes', expert_subtitle: null, picture: null },
};

test('a group', () =>
  expect(cleanMinimalGroupV2(group)).toEqual({
    id: '3',
    name: 'Homework',
    is_user_subscribed: false,
    groupType: 'EXPERT',
    description: '',
    num_members: 0,
    expert: false,
    expert_display_name: 'Dr. Reyes',
    tile_img: expect.stringMatching(/Parenting%20Tweens%20and%20Teens_Groupcard.svg$/),
    thumbnail_img: expect.stringMatching(/Parenting%20Tweens%20and%20Teens_Thumbnail.svg$/),
  }));

test('one bad group hides no other', () =>
  expect(cleanMinimalGroupsV2([{ ...group, name: '' }, { ...group, is_user_subscribed: null }, group])).toMatchObject([
    { __dev__reason: 'cleanMinimalGroupV2: !name' },
    { __dev__reason: 'cleanMinimalGroupV2: !is_user_subscribed' },
    { id: '3' },
  ]));

test('the group of a post', () =>
  expect(cleanSimplifiedGroupV2({ ...group, name: '\u202eHomework', groupType: null })).toEqual({
    id: '3',
    name: 'Homework',
    is_user_subscribed: false,
    expert: true,
    type: 'STANDARD',
  }));
