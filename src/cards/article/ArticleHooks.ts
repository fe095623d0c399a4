import { ARTICLE_QUERY } from '@/data/article/articleDocuments';
import { cleanArticleV2 } from '@/data/article/articleMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { ArticleQuery } from '@/data/types';

const mapArticle = ({ data }: { data?: ArticleQuery }) => data && cleanArticleV2(data.article);

export function useArticle(articleId: string) {
  const options = { name: 'Article', variables: { articleId } };
  const { mappedData, error, loading } = useMappedQueryV2(mapArticle, ARTICLE_QUERY, options);
  return { article: mappedData ?? undefined, error, loading };
}
