import type { FieldPolicy, InMemoryCacheConfig } from '@apollo/client';
import { fieldPoliciesPagination as paged } from './pagination';
import { possibleTypes } from './possibleTypes';

/** Lets a query for one record by its id read the copy that another query has left in the cache. */
const fieldPoliciesCacheReads = (__typename: string, names: string[]): FieldPolicy => ({
  keyArgs: names,
  read: (held, { args, toReference }) =>
    held !== undefined
      ? held
      : toReference({ __typename, ...Object.fromEntries(names.map((name) => [name, args?.[name]])) }),
});

const byId = (__typename: string) => fieldPoliciesCacheReads(__typename, ['id']);
const byFilter = ['custom_sort', 'filter', 'filter_q'];

/** How the cache holds the lists and records of the server's answers. */
export const getInMemoryCacheOptions = (): InMemoryCacheConfig => ({
  possibleTypes,
  typePolicies: {
    Query: {
      fields: {
        article: byId('Article'),
        assessment: byId('Assessment'),
        comment: byId('Comment'),
        group: byId('Group'),
        post: byId('Post'),
        prompt: byId('Prompt'),
        topic: byId('Topic'),
        userPublicProfile: byId('UserPublicProfile'),
        groups: paged(),
        savedArticles: paged(),
        savedPosts: paged(),
        userNotifications: paged(),
        getSavedTips: paged(),
        topConversations: paged(),
        homeFeedResources: paged(),
        promptComments: paged(['id']),
        assessmentComments: paged(['id']),
        searchGroups: paged(['q']),
        searchPosts: paged(['q']),
        searchTopics: paged(['q']),
        homeFeed: paged((args) => args?.input?.journey ?? 'none'),
        homeFeedApi: paged((args) => args?.feed ?? 'none'),
        homeFeedPosts: paged(['filter']),
        surveyHistory: paged(['survey_key'], false, 'response_id'),
      },
    },
    Group: {
      fields: { activity: paged(byFilter), subscriptions: paged(false, true), tag_search: paged(['query', 'post_id']) },
    },
    User: {
      fields: {
        activity: paged(),
        announcements: paged(),
        topics: paged(),
        all_groups_posts: paged(byFilter),
        groups: paged(false, true),
      },
    },
    Post: { fields: { comments: paged() } },
    Comment: { fields: { comments: paged() } },
  },
});
