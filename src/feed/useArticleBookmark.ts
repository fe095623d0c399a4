import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { uuid } from '@/base/uuid';
import { useSetMark } from '@/data/change/useSetMark';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { getErrorMessage } from '@/services/graphql/errors';

/** The articles whose change is still on its way: a second tap meanwhile does nothing. */
const pending = new Set<string>();

/** Puts an article among the user's saved ones or takes it off. It shows at once, and goes back when refused. */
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
