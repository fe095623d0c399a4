import type { GroupActivityQuery } from '../types';
import { cleanGroupActivitiesV2 } from './groupActivityMapper';

type Items = NonNullable<NonNullable<NonNullable<GroupActivityQuery['group']>['activity']>['items']>;

const group = { id: 'g', name: 'Homework', is_user_subscribed: true, groupType: 'STANDARD', expert: null };
const post = (id: string, own = {}) => ({
  __typename: 'Post',
  id,
  type: 'GENERAL',
  status: 'VISIBLE',
  created_at: '2026-01-01',
  updated_at: '2026-01-01',
  reaction_rollup: {},
  created_by2: { id: 'ruth' },
  rich_body: [{ content: 'Hello' }],
  group,
  ...own,
});
const joined = (others_count: number, ...ids: string[]) => ({
  __typename: 'GroupSubscriberSummary',
  users: ids.map((id) => ({ id })),
  others_count,
});

test('each valid item shows once, whatever the others are', () => {
  const items = [
    post('1'),
    null,
    post('2', { status: null }),
    joined(1, 'a'),
    post('1'),
    joined(0),
    joined(3),
    joined(2, 'a'),
  ];
  const cleaned = cleanGroupActivitiesV2(items as unknown as Items);
  expect(cleaned.map((item) => ('id' in item ? item.id : item.__dev__reason))).toEqual([
    '1',
    'no activity',
    'cleanSimplifiedPost got bad data: no status or status === Status.REMOVED',
    'joined a',
    '"1" comes twice as post',
    'no parsedSu in GroupSubscriberSummary: no users and no others_count',
    'joined ',
    '"joined a" comes twice as groupSubscriberSummary',
  ]);
});
