import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useSetMark } from '@/data/change/useSetMark';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { getAnalyticsIds } from '../item/eventIds';
import { useHeldRecord } from '../item/heldRecord';

/** Whether the user has saved the post, and `onSave` to change that. */
export function useOnSave(post: SimplifiedPost) {
  const isBookmarked = useHeldRecord(post).data.isBookmarked ?? post.isBookmarked;
  const setMark = useSetMark();
  const { record } = useRecord();
  const { spinUntilDone } = useSpinner();
  const { run } = useOneAtATime();
  const showToast = useToast();

  const change = async () => {
    await setMark('savedPost', post.id, !isBookmarked);
    if (isBookmarked) return showToast('Removed from your list!');
    record({
      event_type: MirravelEvents.Bookmark,
      ...getAnalyticsIds([post]),
      button_name: 'save_post',
      unit_name: 'post_menu',
      unit_location: 'modal',
    });
    showToast('Saved to your list!');
  };
  return { isBookmarked, onSave: () => void run(() => spinUntilDone(change, false, 'bookmark or unbookmark post')) };
}
