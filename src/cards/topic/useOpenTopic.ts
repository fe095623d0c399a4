/*
 * Turns a pill's key into navigation, to the guide's screen if `guideOf` finds a guide in the key
 * and otherwise to the topic's. `useBrowseTopic` builds on `useOpenTopic` and adds an analytics
 * event.
 */
import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { guideOf } from '@/data/topic/topicPills';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';

/** Opens a topic or guide by its pill's key. */
export function useOpenTopic() {
  const { navigate } = useMergeNavigation();
  return useCallback(
    (key: string) => {
      // A key without a guide is passed on unchanged as the topic's id.
      const guide = guideOf(key);
      if (guide) navigate(SharedStackEnum.ResourcesGuideScreen, { id: guide });
      else navigate(SharedStackEnum.TopicScreen, { topicId: key });
    },
    [navigate],
  );
}

/** The same, but records the choice, for screens where members browse. */
export function useBrowseTopic() {
  const open = useOpenTopic();
  const { record } = useRecord();
  return useCallback(
    (key: string) => {
      // Navigation comes first, so it doesn't depend on the recording.
      open(key);
      record({
        event_type: MirravelEvents.TopicClick,
        is_content: false,
        is_external: false,
        button_name: key,
        page_screenname: 'search_results',
      });
    },
    [open, record],
  );
}
