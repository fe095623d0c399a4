import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    announcements: { announcements: UserAnnouncement[] };
  }
}

export const announcements: FeedKind<'announcements'> = {
  key: ({ announcements }) => announcements.map(({ id }) => id).join('-'),
};
