/*
 * Builds the contents of a topic page from one query result, passing its parts to the mappers of
 * their own kinds. Optional chaining lets undefined data flow through to them.
 */
import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { optional } from '@/base/mapper';
import { cleanArticlesV2 } from '../article/articleMapper';
import { cleanMinimalGroupsV2, cleanMinimalGroupV2 } from '../group/groupMapper';
import { cleanSimplifiedPostsV2 } from '../post/postMapper';
import type { GroupSummary } from '../group/groupSummaryMapper';
import type { SelectedTopicQuery } from '../types';
import { cleanTopicV2 } from './topicMapper';

/** A topic with the contents of its page, without invalid ones. */
export function cleanTopicGroupV2(data: SelectedTopicQuery | undefined) {
  const topic = data?.topic;
  // Just the first recommendation counts: with [A, B], B is not tried even if A has no valid post.
  const recommended = topic?.recommended_groups?.items?.[0]?.group;
  const group = optional(cleanMinimalGroupV2(recommended));
  const posts = getArrayWithNoDevReasons(cleanSimplifiedPostsV2(recommended?.posts?.items));
  // num_new_posts counts the posts left after cleaning, so 3 valid ones out of 5 give 3.
  const recommended_group: GroupSummary | undefined =
    group && posts.length ? { ...group, hero_img: '', reason: '', posts, num_new_posts: posts.length } : undefined;
  return {
    ...optional(cleanTopicV2(topic)),
    groups: getArrayWithNoDevReasons(cleanMinimalGroupsV2(topic?.groups?.items)),
    /** The group with the most activity. */
    recommended_group,
    articles: getArrayWithNoDevReasons(cleanArticlesV2(topic?.newAtMirravel?.items)),
  };
}
