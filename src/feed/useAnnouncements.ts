import { useMemo } from 'react';
import { HOME_ANNOUNCEMENTS } from '@/data/announcement/announcementDocuments';
import { cleanUserAnnouncementsV2 } from '@/data/announcement/announcementMapper';
import { useMappedQueryArrayV2 } from '@/data/query/mappedQuery';
import type { HomeAnnouncementsQuery } from '@/data/types';
import { useASelector } from '@/store/useASelector';
import type { SharedFeedItem } from './feedItems';

const map = ({ data }: { data?: HomeAnnouncementsQuery }) =>
  cleanUserAnnouncementsV2(data?.currentUser?.announcements?.items);

/** The feed item with the announcements that the member hasn't closed; none if there are none. */
export function useAnnouncements() {
  const options = { name: 'HomeAnnouncements' };
  const { mappedData, loading, refetch, error } = useMappedQueryArrayV2(map, HOME_ANNOUNCEMENTS, options);
  const closed = useASelector(({ appLifecycle }) => appLifecycle.closedAnnouncements);
  const announcements = useMemo((): SharedFeedItem<'announcements'>[] => {
    const open = mappedData.filter(({ id }) => !closed[id]);
    // With several cards, their page dots already add some room.
    const paddingBelow = open.length === 1 ? 'sizeSpacer7' : 'sizeSpacer5';
    return open.length ? [{ type: 'announcements', announcements: open, paddingBelow }] : [];
  }, [mappedData, closed]);
  return { announcements, loading, refetch, error };
}
