/*
 * Makes sample articles by joining fixed days with the first entries of the server's article list,
 * which supplies slugs and titles.
 */
import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { LinkPreview } from '@/data/post/linkPreviewMapper';
import { site } from '@/services/settings';
import articles from '../../../server/content/articles.json';
import { maker } from './maker';
import { wide } from './pictures';

/** The days on which the sample articles were saved. */
const days = ['09-03', '09-08', '09-14', '09-21', '09-27', '10-04', '10-11', '10-19'];

/**
 * The index decides what varies: index 1 gives an id of 32 twos, the second article of the JSON,
 * no image and no bookmark. The JSON needs at least eight articles, or the destructuring throws.
 */
export const TEST_ARTICLES = days.map((day, index): Omit<SimplifiedArticle, 'type'> => {
  const { id: slug, title } = articles[index]!;
  return {
    id: `${index + 1}`.repeat(32),
    slug,
    title,
    image: [0, 1, 4].includes(index) ? '' : wide,
    url: `${site}/articles/en/${slug}`,
    bookmarkedAt: `2021-${day}T15:04:05.000Z`,
    isBookmarked: [3, 5, 7].includes(index),
  };
});

/**
 * The third sample is the base: it has an image and is not bookmarked.
 */
export const makeArticle = maker<SimplifiedArticle>({ ...TEST_ARTICLES[2]!, type: 'Article' });

export const TEST_LINK_PREVIEW: LinkPreview = {
  title: 'Front Porch | News, Weather, Sports, Mail, and More',
  description: 'The day’s news and weather on one page. Mail, sports, and games are one tap away.',
  image: wide,
  url: 'http://www.example.com/',
};
