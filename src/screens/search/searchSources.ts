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

const MOST = 50;

/** How many matches a tab names. */
export const maxMap = (total: number | null | undefined) => ((total ?? 0) > MOST ? `${MOST}+` : (total ?? 0));

/** What of a search the server gets. */
export const cleanTerm = (search: string) => search.replace(/[^\w\s]/g, '');
