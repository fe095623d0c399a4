/*
 * Provides the bookmark action of the tip cards, along with the mapper that builds them. A press
 * sets the mark first and updates the related data once that has succeeded; a failure ends in a
 * toast. Analytics runs beside this chain and does not wait for it.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { TRY_AGAIN } from '@/base/failures';
import { useSetMark } from '@/data/change/useSetMark';
import { refresh } from '@/data/query/refresh';
import { addToSavedTips } from '@/data/tip/savedTips';
import { BH_HOME_FEED } from '@/data/tip/tipDocuments';
import { useToast } from '@/design/ToastProvider';
import { tipMapper } from './tipCardMapper';

/** `title`: the tip's title, for analytics. */
export type OnPressBookmark = (tipId: number, action: 'bookmark' | 'unbookmark', title: string) => void;

/** Saves tips and turns them into cards. */
export function useBHTips() {
  const client = useApolloClient();
  const setMark = useSetMark();
  const { record } = useRecord();
  const showToast = useToast();

  const onPressBookmark = useCallback<OnPressBookmark>(
    (tip_id, action, title) => {
      const saved = action === 'bookmark';
      // If `setMark` rejects, the two steps after it are skipped, so neither the home feed nor the
      // saved list takes up a refused change.
      const change = async () => {
        await setMark('savedTip', String(tip_id), saved);
        // Not awaited, so the saved list need not wait for the feed.
        void refresh(client, BH_HOME_FEED, {});
        if (saved) addToSavedTips(client, tip_id);
      };
      change().catch(() => showToast(TRY_AGAIN));

      // Recorded at the press, whatever the outcome; removing a bookmark records nothing.
      if (saved)
        record({
          event_type: MirravelEvents.Bookmark,
          event_name: 'engagement',
          category: 'save_tips',
          unit_name: 'tips',
          unit_variation: title,
          prompt_id: tip_id,
          button_name: 'save',
          unit_location: 'inline',
        });
    },
    [client, setMark, record, showToast],
  );
  // A plain function despite its name: it calls no hooks, so it may run in loops and conditions.
  return { onPressBookmark, useTipMapper: tipMapper };
}
