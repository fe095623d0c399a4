import { getArrayWithNoDevReasons } from '@/base/devReasons';
import { optional } from '@/base/mapper';
import { cleanArticlesV2 } from '../article/articleMapper';
import { cleanMinimalGroupsV2, cleanMinimalGroupV2 } from '../group/groupMapper';
import { cleanSimplifiedPostsV2 } from '../post/postMapper';
import type { SelectedTopicQuery } from '../types';
import { cleanTopicV2 } from './topicMapper';

/** A topic with what its page shows. What is invalid is left out. */
export function cleanTopicGroupV2(data: SelectedTopicQuery | undefined) {
  const topic = data?.topic;
  const recommended = topic?.recommended_groups?.items?.[0]?.group;
  return {
    ...optional(cleanTopicV2(topic)),
    groups: getArrayWithNoDevReasons(cleanMinimalGroupsV2(topic?.groups?.items)),
    recommended_group: {
      ...optional(cleanMinimalGroupV2(recommended)),
      new_posts: getArrayWithNoDevReasons(cleanSimplifiedPostsV2(recommended?.posts?.items)),
    },
    articles: getArrayWithNoDevReasons(cleanArticlesV2(topic?.newAtMirravel?.items)),
  };
}
