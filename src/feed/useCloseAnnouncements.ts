import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { DISMISS_USER_ANNOUNCEMENT } from '@/data/announcement/announcementDocuments';
import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

export function useCloseAnnouncements() {
  const client = useApolloClient();
  const closeAnnouncement = useLifecycleAction('closeAnnouncement');
  const onCloseAnnouncement = useCallback(
    ({ id }: UserAnnouncement) => {
      closeAnnouncement({ announcementId: id });
      const variables = { id, input: { announcement_id: id } };
      // If this fails, the announcement is back at the next start.
      client.mutate({ mutation: DISMISS_USER_ANNOUNCEMENT, variables }).catch(() => {});
    },
    [client, closeAnnouncement],
  );
  return { onCloseAnnouncement };
}
