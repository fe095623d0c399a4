import { isDevReason } from '@/base/devReasons';
import { uniqueOnes } from '@/base/uniqueOnes';
import { cleanYourTopicV2, type YourTopicModule } from '@/data/topic/topicMapper';
import type { AdjacentTopicQuery, YourTopicQuery } from '@/data/types';
import type { ExpertActivityItem, SharedFeedItem } from '@/feed/feedItems';

type Result = { data?: YourTopicQuery | AdjacentTopicQuery; loading: boolean };

const MAX_POSTS = 4;
const MAX_ARTICLES = 2;

/** The expert's latest posts. Articles fill the gaps, and are always added for external experts. */
export function findActivity({ expert, expert_posts, expert_articles }: YourTopicModule): ExpertActivityItem[] {
  const posts = uniqueOnes(expert_posts).slice(0, MAX_POSTS);
  const missing = MAX_POSTS - posts.length;
  const numArticles = missing || (expert.is_internal_expert ? 0 : MAX_ARTICLES);
  const articles = uniqueOnes(expert_articles).slice(0, numArticles);
  return [
    ...posts.map((post) => ({ type: 'Post' as const, post })),
    ...articles.map((article) => ({ type: 'article' as const, article })),
  ];
}

/** The items of a suggested topic: its name and articles, an expert and their group. */
export const convertYourTopicToFeed =
  (context: 'your_topic' | 'adjacent_topic') =>
  ({ data, loading }: Result): SharedFeedItem[] => {
    if (loading && !data)
      return [
        { type: 'loading', id: `${context}_loading`, title: 'Your topic loading ...', paddingBelow: 'sizeSpacer4' },
      ];
    const found = cleanYourTopicV2(data);
    if (!found || isDevReason(found)) return [];

    const { topic, expert, articles, referring_topic } = found;
    const activity = findActivity(found);
    const group = expert.is_internal_expert ? undefined : expert.expert_group;
    const items: (SharedFeedItem | false | undefined)[] = [
      {
        type: 'topic_header',
        id: `${context}_topic_header_${topic.id}`,
        topic,
        relatedTopicName: referring_topic.name,
        paddingBelow: 'sizeSpacer0',
      },
      ...articles.map((article) => ({
        type: 'resource_module' as const,
        id: `${context}_resource_module_${topic.id}_${article.id}`,
        topic,
        article,
        paddingBelow: 'sizeSpacer4' as const,
      })),
      activity.length > 0 && {
        type: 'expert',
        id: `${context}_expert_module_${topic.id}_${expert.id}`,
        topic,
        user: expert,
        activity,
        paddingBelow: 'sizeSpacer0',
      },
      group && {
        type: 'expert_group',
        id: `expert_group_${topic.id}_${group.id}`,
        title: `${expert.first_name}’s group`,
        group,
        paddingBelow: 'sizeSpacer6',
      },
    ];
    return items.filter((item) => !!item);
  };
