import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { uuid } from '@/base/uuid';
import { useSetMark } from '@/data/change/useSetMark';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { getErrorMessage } from '@/services/graphql/errors';

/** Articles whose change is still being sent. Further taps on them do nothing. */
const pending = new Set<string>();

/** Saves or unsaves an article. The change shows at once, and is undone if it fails. */
export function useArticleBookmark() {
  const setMark = useSetMark();
  const { record } = useRecord();
  const { dispatch } = useSpinner();
  const showToast = useToast();

  const bookmarkOrUnbookmarkArticle = useCallback(
    async (articleId: string, action: 'bookmark' | 'unbookmark') => {
      if (pending.has(articleId)) return;
      pending.add(articleId);
      try {
        await setMark('savedArticle', articleId, action === 'bookmark');
      } catch (error) {
        return dispatch({ type: 'error', uuid: uuid(), message: getErrorMessage(error) });
      } finally {
        pending.delete(articleId);
      }
      if (action === 'unbookmark') return showToast('Removed from your list!');
      record({
        event_type: MirravelEvents.Bookmark,
        content_id: articleId,
        unit_name: 'article_card',
        unit_location: 'inline',
      });
      showToast('Saved to your list!');
    },
    [setMark, record, dispatch, showToast],
  );
  return { bookmarkOrUnbookmarkArticle };
}
