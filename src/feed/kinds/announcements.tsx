/*
 * Draws a set of announcements as one item, with the feed's handlers for pressing and closing
 * them.
 */
import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import type { FeedKind } from '../feedKind';
import { AnnouncementModule } from '../modules/AnnouncementModule';

declare module '../feedItems' {
  interface FeedKinds {
    announcements: { announcements: UserAnnouncement[] };
  }
}

export const announcements: FeedKind<'announcements'> = {
  // Ids `a` and `b` give `a-b`, so the key changes when an announcement is added, removed or
  // moved.
  key: ({ announcements }) => announcements.map(({ id }) => id).join('-'),
  box: 'band',
  draw: ({ announcements }, { onPressAnnouncement, onCloseAnnouncement }) => (
    <AnnouncementModule
      announcements={announcements}
      onPressAnnouncement={onPressAnnouncement}
      onCloseAnnouncement={onCloseAnnouncement}
    />
  ),
};
