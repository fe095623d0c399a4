/*
 * Draws an article teaser from either a loaded article or just its id, with the same press and
 * bookmark handlers in both cases.
 */
import { CardArticleTeaser, CardArticleTeaserById } from '@/cards/article/CardArticleTeaser';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    article: { articleId?: string; article?: SimplifiedArticle };
  }
}

export const article: FeedKind<'article'> = {
  // `||` rather than `??`, so that an empty `articleId` also falls back to the article's own id.
  key: ({ articleId, article }) => articleId || article?.id,
  map: ({ maybeId: articleId }) => (articleId ? { articleId } : undefined),
  box: 'card',
  draw({ article, articleId = '' }, { onPressArticle, bookmarkOrUnbookmarkArticle }) {
    const actions = { onPress: onPressArticle, onPressBookmark: bookmarkOrUnbookmarkArticle };
    // A loaded article wins over `articleId` when the item has both.
    return article ? (
      <CardArticleTeaser {...actions} article={article} />
    ) : (
      <CardArticleTeaserById {...actions} articleId={articleId} />
    );
  },
};
