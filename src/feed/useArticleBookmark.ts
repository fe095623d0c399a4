import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { uuid } from '@/base/uuid';
import { mutate, type MutationById } from '@/cards/content/changeRecord';
import { removeFromList } from '@/cards/content/removeFromList';
import { BOOKMARK_ARTICLE, UNBOOKMARK_ARTICLE } from '@/data/article/articleDocuments';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useToast } from '@/design/ToastProvider';
import { getErrorMessage } from '@/services/graphql/errors';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

type Action = 'bookmark' | 'unbookmark';
const documents: Record<Action, MutationById> = { bookmark: BOOKMARK_ARTICLE, unbookmark: UNBOOKMARK_ARTICLE };

/** The articles whose change is still on its way: a second tap waits for the first one's outcome. */
const pending = new Set<string>();

/** Puts an article among the user's saved ones or takes it off. It shows at once, and goes back when refused. */
export function useArticleBookmark() {
  const client = useApolloClient();
  const { record } = useRecord();
  const { dispatch } = useSpinner();
  const showToast = useToast();
  const didBookmark = useLifecycleAction('didBookmarkOrUnbookmarkArticle');

  const bookmarkOrUnbookmarkArticle = useCallback(
    async (articleId: string, action: Action) => {
      if (pending.has(articleId)) return;
      const bookmarked = action === 'bookmark';
      pending.add(articleId);
      didBookmark({ articleId, bookmarked });
      try {
        await mutate(client, documents[action], { id: articleId });
      } catch (error) {
        didBookmark({ articleId, bookmarked: !bookmarked });
        return dispatch({ type: 'error', uuid: uuid(), message: getErrorMessage(error) });
      } finally {
        pending.delete(articleId);
      }
      if (bookmarked)
        record({
          event_type: MirravelEvents.Bookmark,
          content_id: articleId,
          unit_name: 'article_card',
          unit_location: 'inline',
        });
      else removeFromList(client.cache, 'savedArticles', articleId);
      showToast(bookmarked ? 'Saved to your list!' : 'Removed from your list!');
    },
    [client, record, dispatch, showToast, didBookmark],
  );
  return { bookmarkOrUnbookmarkArticle };
}
