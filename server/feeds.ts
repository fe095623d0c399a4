/*
 * Answers the feed paths by running a fixed GraphQL query for each against the shared schema,
 * within the process. The queries are put together from shared text, parsed once at load and kept
 * by path. For a request, feedAt finds the document, turns the URL's parameters into variables and
 * returns what the query yields under the alias `answer`. Because every query uses that alias, one
 * function can serve all the paths.
 */
import { execute, parse } from 'graphql';
import type { Context } from './community';
import { schema } from './graphql';

/**
 * This spreads the Person fragment, so a query that includes it, directly or through `items`, must
 * also end with `fragments`.
 */
const post = `
  id title body isBookmarked bookmark { created_at } created_at created_by2 { ...Person }
  current_user_reaction { type } cached_counts { comment_count reaction_count }
  featured_url { url title description image }
  group { id name is_user_subscribed expert { id } type }
  has_expert_engagement is_edited reaction_rollup
  rich_body { content tagged_object2 { __typename ... on Group { id name } ... on UserPublicProfile { id first_name last_name } } }
  status topics { id created_at is_user_subscribed name updated_at is_ltd }
  type updated_at experts_commented { ...Person }`;

const items = `
  __typename
  ... on JorivaGuide101 { id title description cta link svgUrl backgroundColor borderColor }
  ... on Prompt { id title body reaction_rollup num_comments tags { id name } current_user_reaction { type } num_reactions }
  ... on Article { id title headerImage { url } slug url bookmark { created_at } }
  ... on Post { ${post} }`;

const fragments = `fragment Person on UserPublicProfile {
  id title first_name last_name is_expert is_moderator expert_display_name picture city state headline }`;

/**
 * `page` declares the variables and `paged` passes them on, so a query needs both.
 */
const page = '$skip: Int, $limit: Int';
const paged = 'skip: $skip, limit: $limit';

/** The query behind each path. As on the real server, only mixed lists have `__typename`. */
const feeds: Record<string, string> = {
  '/top-conversations': `query (${page}) { answer: topConversations(${paged}) {
    items { top_conversation_title id num_comments has_expert_engagement status deleted post { id } } } }`,
  '/feeds/simplified-feed': `query { answer: simplifiedFeed { sections { section items { ${items} } } } } ${fragments}`,
  '/posts/interaction-filter': `query (${page}, $filter: String!) { answer: homeFeedPosts(filter: $filter, ${paged}) {
    skip limit total filter items { __typename ${post} } } } ${fragments}`,
  '/feeds/combined-resources': `query (${page}) { answer: homeFeedResources(${paged}) {
    skip limit section items { ${items} } } } ${fragments}`,
  '/feeds/community-home': `query (${page}, $feed: NewHomeFeedJourneyEnum) {
    answer: homeFeedApi(userId: "", feed: $feed, ${paged}) { meta { feed } items {
      __typename
      ... on JorivaGuide101 { id title description cta link svgUrl backgroundColor borderColor }
      ... on Prompt { id } ... on Post { id } ... on Article { id }
      ... on ExpertPromptQuestion { id expert { id } }
      ... on ExpertPromptCarousel { id expert { id } expert_posts { id } }
      ... on AdviceModule { id title cta svgUrl link }
      ... on TransitionalPeriodQuestionModule { id title subtitle placeholder group { id } }
      ... on TransitionalPeriodCarouselModule { id subtitle newPostCount group { id } posts { id } } } } }`,
};
/**
 * Parsing at load means that a syntax error in a query shows at start-up and not at the first
 * request.
 */
const documents = new Map(Object.entries(feeds).map(([path, text]) => [path, parse(text)]));

export const FEEDS = '/community-api-v2/v1';

export async function feedAt(path: string, query: URLSearchParams, contextValue: Context) {
  // The prefix is cut off by length alone, so callers must pass a path that begins with FEEDS.
  const document = documents.get(path.slice(FEEDS.length));
  if (!document) return { status: 404, body: { message: `There is no feed at ${path}` } };
  // An empty value counts as absent, and digits become a number because an Int variable refuses
  // text: `skip=15&feed=` gives { skip: 15 }. If a name is repeated, its last value stays.
  const variableValues = Object.fromEntries(
    [...query].filter(([, value]) => value).map(([name, value]) => [name, /^\d+$/.test(value) ? Number(value) : value]),
  );
  const { data, errors } = await execute({ schema, document, contextValue, variableValues });
  // One error is enough for status 400, even if part of the data was resolved, and only the first
  // message is passed on.
  return errors ? { status: 400, body: { message: errors[0]!.message } } : { body: data!.answer };
}
