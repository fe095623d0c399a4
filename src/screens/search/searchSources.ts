import { cleanMinimalGroupsV2 } from '@/data/group/groupMapper';
import { cleanSimplifiedPostsV2 } from '@/data/post/postMapper';
import { listSource } from '@/data/query/usePagedList';
import { SEARCH_GROUPS_QUERY, SEARCH_POSTS_QUERY, SEARCH_TOPICS_QUERY } from '@/data/search/searchDocuments';
import { cleanTopicsV2 } from '@/data/topic/topicMapper';

export const searchPosts = listSource({
  name: 'SEARCH_POSTS_QUERY',
  document: SEARCH_POSTS_QUERY,
  page: (data) => data.searchPosts,
  map: cleanSimplifiedPostsV2,
});

export const searchGroups = listSource({
  name: 'SEARCH_GROUPS_QUERY',
  document: SEARCH_GROUPS_QUERY,
  page: (data) => data.searchGroups,
  map: cleanMinimalGroupsV2,
});

export const searchTopics = listSource({
  name: 'SEARCH_TOPICS_QUERY',
  document: SEARCH_TOPICS_QUERY,
  page: (data) => data.searchTopics,
  map: cleanTopicsV2,
});

const MAX_TOTAL = 50;

/** The number of results, as the tabs show it. */
export const maxMap = (total: number | null | undefined) => ((total ?? 0) > MAX_TOTAL ? `${MAX_TOTAL}+` : (total ?? 0));
