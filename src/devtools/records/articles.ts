import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { LinkPreview } from '@/data/post/linkPreviewMapper';
import { settings } from '@/services/settings';
import { maker } from './maker';
import { wide } from './pictures';

const site = settings.stacks.prod.siteRoot;

/** Titles, each with the day when it was saved; the fourth, sixth and eighth are still saved. */
const titles: [title: string, day: string][] = [
  ['What ADHD can look like at home', '2021-09-03'],
  ['Reading aloud, and why it still counts', '2021-09-08'],
  ['Calmer school mornings', '2021-09-14'],
  ['Five questions for your next school meeting', '2021-09-21'],
  ['When homework ends in tears', '2021-09-27'],
  ['How to talk to your child about dyslexia', '2021-10-04'],
  ['Finding a fidget that helps', '2021-10-11'],
  ['What an evaluation tells you', '2021-10-19'],
];

export const TEST_ARTICLES = titles.map(([title, day], index): Omit<SimplifiedArticle, 'type'> => {
  const slug = title.toLowerCase().replace(/[^a-z]+/g, '-');
  return {
    id: `${index + 1}`.repeat(32),
    slug,
    title,
    image: [0, 1, 4].includes(index) ? '' : wide,
    url: `${site}/articles/en/${slug}`,
    bookmarkedAt: `${day}T15:04:05.000Z`,
    isBookmarked: [3, 5, 7].includes(index),
  };
});

export const makeArticle = maker<SimplifiedArticle>({ ...TEST_ARTICLES[2]!, type: 'Article' });

export const TEST_LINK_PREVIEW: LinkPreview = {
  title: 'Front Porch | News, Weather, Sports, Mail, and More',
  description: 'The day’s news and weather on one page. Mail, sports, and games are one tap away.',
  image: wide,
  url: 'http://www.example.com/',
};
