import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { cleanArticlesV2 } from '@/data/article/articleMapper';
import type { NewAtMirravelQuery } from '@/data/types';
import type { SharedFeedItem } from '@/feed/feedItems';

export const featuredHeader: SharedFeedItem = {
  type: 'simple_header',
  id: 'simple_header_new_at_mirravel',
  title: 'Featured articles',
  paddingBelow: 'sizeSpacer5',
};

export function convertNewAtMirravelToFeed({
  data,
  loading,
}: {
  data?: NewAtMirravelQuery;
  loading: boolean;
}): SharedFeedItem[] {
  if (loading && !data)
    return [
      {
        type: 'loading',
        id: 'new_at_mirravel_loading',
        title: 'Featured articles loading ...',
        paddingBelow: 'sizeSpacer0',
      },
    ];
  const articles = getArrayWithNoDevReasons(cleanArticlesV2(data?.newAtMirravel?.items));
  if (!articles.length)
    return [
      {
        type: 'error',
        id: '',
        title: 'Featured articles (Invalid Data)',
        message: 'No valid data was received for this section',
        paddingBelow: 'sizeSpacer0',
      },
    ];
  return articles.map((article) => ({
    type: 'resource_module',
    id: `new_at_mirravel_${article.id}`,
    article,
    paddingBelow: 'sizeSpacer4',
  }));
}
