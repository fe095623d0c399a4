import type { MinimalGroupFragment } from '../types';
import { cleanSimplifiedUserV2, cleanUsersV2, cleanUserV2 } from './userMapper';

const badGroup = { id: '' } as MinimalGroupFragment;

test('only the user’s own record tells the zip code', () =>
  expect(
    ['User', 'UserPublicProfile'].map((__typename) => cleanUserV2({ __typename, id: '1', zip_code: '10001' })),
  ).toMatchObject([{ zip_code: '10001' }, { zip_code: '' }]));

test('members without an id are left out; one with a bad group stands in the list as a reason', () =>
  expect(cleanUsersV2([null, { id: '' }, { id: '1', expert_group: badGroup }, { id: '2' }])).toMatchObject([
    { __dev__reason: 'NO valid expert_group for user', __dev__cleaner: 'cleanUserV2' },
    { id: '2' },
  ]));

test('a member in short has only the fields with a value, and an expert’s only for experts', () => {
  const expert = { id: '1', is_expert: true, expert_bio: 'Teacher', expert_group: badGroup, picture: null };
  const common = { id: '1', first_name: '', last_name: '', title: '', is_moderator: false };
  expect(cleanSimplifiedUserV2(expert)).toStrictEqual({ ...common, is_expert: true, expert_bio: 'Teacher' });
  expect(cleanSimplifiedUserV2({ ...expert, is_expert: false })).toStrictEqual({ ...common, is_expert: false });
});
