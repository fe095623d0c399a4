import type { NotificationFragment } from '../types';
import { cleanNotificationAndConvertToFeedV2, cleanNotificationsV2 } from './notificationMapper';

const raw: NotificationFragment = {
  id: 'n1',
  created_at: '2024-03-01T10:00:00.000Z',
  updated_at: '2024-03-01T10:00:00.000Z',
  subject_type: 'Post',
  type: 'comment',
  by2: { id: 'maya' },
  rollup: null,
  subject: { __typename: 'Post', id: 'p1' },
};

test('a notification that lacks what its row needs is left out', () =>
  expect(
    cleanNotificationsV2([
      raw,
      null,
      { ...raw, by2: null },
      { ...raw, type: 'Comment' },
      { ...raw, created_at: '' },
      { ...raw, updated_at: null },
      { ...raw, subject: { __typename: 'User' } },
      { ...raw, subject: { __typename: 'Group', id: '' } },
    ]),
  ).toEqual([
    {
      id: 'n1',
      by: 'maya',
      rollupCount: 0,
      type: 'comment',
      created_at: raw.created_at,
      updated_at: raw.updated_at,
      subject: { id: 'p1', subjectType: 'post' },
    },
  ]));

describe('days', () => {
  const now = new Date(2024, 2, 20, 9, 30); // local time
  beforeAll(() => void jest.useFakeTimers({ now }));
  afterAll(() => void jest.useRealTimers());
  const at = (day: number, hour = 9) => new Date(2024, 2, day, hour).toISOString();

  test.each([
    ['none', [], []],
    ['of each kind', [at(20), at(18), at(10)], ['Today', 0, 'In the past week', 1, 'Earlier', 2]],
    ['only from today', [at(20), at(20, 0)], ['Today', 0, 1]],
    ['none from the past week', [at(20), at(1)], ['Today', 0, 'Earlier', 1]],
    ['late yesterday, and as old as a week can be', [at(19, 23), at(13, 0)], ['In the past week', 0, 1]],
    ['one out of order', [at(20), at(1), at(20)], ['Today', 0, 'Earlier', 1, 2]],
    ['only old ones', [at(12, 23), at(1)], ['Earlier', 0, 1]],
  ])('%s', (_, times, expected) => {
    const list = times.map((updated_at, index) => ({ ...raw, id: String(index), updated_at }));
    const items = cleanNotificationAndConvertToFeedV2(list);
    expect(items.map((item) => (item.type === 'divider' ? item.title : Number(item.id)))).toEqual(expected);
  });
});
