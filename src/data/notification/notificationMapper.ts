import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { build, cleanArray, refuse, required } from '@/base/mapper';
import { readMoment } from '@/base/time';
import type { NotificationFragment } from '../types';

export type NotificationSubject = { id: string; subjectType: 'post' | 'group' | 'comment' };

/** What another member did. */
export type NotificationRecord = {
  id: string;
  /** The member's id. */
  by: string;
  /** How many more members did the same. */
  rollupCount: number;
  subject: NotificationSubject;
  type: 'post' | 'comment' | 'reply';
  created_at: string;
  updated_at: string;
};

type NotificationDivider = { type: 'divider'; title: 'Today' | 'In the past week' | 'Earlier' };
export type NotificationListItem = NotificationRecord | NotificationDivider;

type Raw = readonly (NotificationFragment | null)[] | null;

const subjectTypes = { Post: 'post', Group: 'group', Comment: 'comment' } as const;

function cleanSubject(subject: NotificationFragment['subject']): NotificationSubject | undefined {
  if (!subject || subject.__typename === 'User' || !subject.id) return undefined;
  const subjectType = subjectTypes[subject.__typename];
  return subjectType && { id: subject.id, subjectType };
}

const types: NotificationRecord['type'][] = ['post', 'comment', 'reply'];
const invalid = (field: string) => `Skipping notification with invalid ${field}`;

const cleanNotification = build(
  'cleanNotificationsV2',
  ({ id, by2, rollup, type, subject, ...times }: NotificationFragment): NotificationRecord => ({
    id,
    by: required(by2?.id, 'Skipping notification with no valid user'),
    rollupCount: rollup?.count ?? 0,
    type: types.find((known) => known === type) ?? refuse(invalid('type')),
    created_at: required(times.created_at, invalid('created_at')),
    updated_at: required(times.updated_at, invalid('updated_at')),
    subject: required(cleanSubject(subject), invalid('subject')),
  }),
);

export const cleanNotificationsV2 = (list?: Raw) => getArrayWithNoDevReasons(cleanArray(cleanNotification, list));

/** Midnight so many days ago, in local time. */
const startOfDay = (daysAgo: number) => {
  const day = new Date();
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() - daysAgo);
};

/** The records, newest first as sent, with a heading before each new period. */
export function cleanNotificationAndConvertToFeedV2(list?: Raw): NotificationListItem[] {
  const spans = [
    { title: 'Today', start: startOfDay(0) },
    { title: 'In the past week', start: startOfDay(7) },
    { title: 'Earlier', start: new Date(0) },
  ] as const;
  let last = -1;
  return cleanNotificationsV2(list).flatMap((record) => {
    const time = readMoment(record.updated_at);
    const span = spans.findIndex(({ start }) => time >= start);
    if (span <= last) return [record];
    last = span;
    return [{ type: 'divider', title: spans[span]!.title }, record];
  });
}
