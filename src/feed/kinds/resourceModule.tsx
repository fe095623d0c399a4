/*
 * Draws a loaded article as a teaser card with the feed's press and bookmark handlers. The article
 * is required, so unlike the `article` kind there is no branch for a bare id.
 */
import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    resource_module: { article: SimplifiedArticle; topic?: SimplifiedTopic };
  }
}

export const resourceModule: FeedKind<'resource_module'> = {
  box: 'card',
  draw: ({ article }, { onPressArticle, bookmarkOrUnbookmarkArticle }) => (
    <CardArticleTeaser article={article} onPress={onPressArticle} onPressBookmark={bookmarkOrUnbookmarkArticle} />
  ),
};
