import { build, cleanArray, optional, refuse } from '@/base/mapper';
import type { ArticleFragment } from '../types';

export type SimplifiedArticle = {
  id: string;
  isBookmarked: boolean;
  slug: string;
  title: string;
  image: string;
  url: string;
  bookmarkedAt?: string;
  type: 'Article';
};

export const cleanArticleV2 = build(
  'cleanArticleV2',
  ({ id, bookmark, slug, title, headerImage, url }: ArticleFragment): SimplifiedArticle => ({
    id: id ?? '',
    isBookmarked: !!bookmark?.created_at,
    slug: slug ?? '',
    title: title ?? refuse('cleanArticle failed condition (title === undefined || title === null)'),
    image: (headerImage?.url ?? '').replace(/^\/\//, 'https://'),
    url: url ?? '',
    bookmarkedAt: optional(bookmark?.created_at),
    type: 'Article',
  }),
  'cleanArticle failed condition (!a)',
);

export const cleanArticlesV2 = (articles?: readonly (ArticleFragment | null)[] | null) =>
  cleanArray(cleanArticleV2, articles);
