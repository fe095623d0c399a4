/*
 * Builds the root fields for groups, topics, saved items, guides, printables and terms from the
 * server's JSON content. Most lists are made once, when the module loads, and page turns them into
 * functions that take skip and limit. Fields that depend on other arguments are functions of their
 * own. The member's own lists are kept apart in mine, since they belong below the user and not at
 * the root.
 */
import coach from '../../../server/content/behavior-coach.json';
import groups from '../../../server/content/groups.json';
import guides from '../../../server/content/guides.json';
import pages from '../../../server/content/pages.json';
import posts from '../../../server/content/posts.json';
import printables from '../../../server/content/printables.json';
import prompts from '../../../server/content/prompts.json';
import { TEST_ARTICLES } from '../records/articles';
import { thumbnail, wide } from '../records/pictures';
import type { MockRecord } from './answerFrom';
import { article, group, page, person, post, prompt, topic } from './community';

/**
 * The type name comes first, so a record that brings its own __typename keeps it.
 */
const typed = (__typename: string, records: object[]) => records.map((record) => ({ __typename, ...record }));

/**
 * The builder post gives null for the id of TEST_POST, so the ! holds as long as posts.json
 * doesn't contain that id.
 */
const allPosts = posts.map(({ id }) => post(id)!);
/**
 * The builder article reads the first digit of the id as a place in TEST_ARTICLES: article-2 shows
 * the third one. A tenth place is the last to be distinct by this rule, as article-10 would show
 * the same content as article-1.
 */
const articles = TEST_ARTICLES.map((_, place) => article(`article-${place}`));
const allGroups = groups.map(({ id }) => group(id)!);
/**
 * The flag is set by group for those that list maya among their members.
 */
const myGroups = allGroups.filter((one) => one.is_user_subscribed);
const groupPage = page('GroupPage', allGroups);

/**
 * The topic itself and the one that led to it are given separately, so the same function serves a
 * member's own topic and a neighbouring one.
 */
const topicModule = (id: string, referring: string) => ({
  __typename: 'TopicModule',
  referring_topic: topic(referring),
  topic: topic(id),
  expert: { ...person('osei'), __typename: 'User' },
  articles: articles.slice(0, 2),
  expert_posts: posts.filter(({ author }) => author === 'osei').map((one) => post(one.id)),
  expert_articles: articles.slice(2, 3),
});

const ltds = {
  __typename: 'LTDPage',
  items: guides.map(({ id, title, description }) => ({
    __typename: 'LTD',
    id,
    title,
    description,
    thumbnail_img: thumbnail,
    hero_img: wide,
  })),
};

/**
 * Turns the downloads of one section into an entry per topic, with the downloads as its links. So
 * skip and limit count topics: five downloads on two topics make a total of 2. An unknown section
 * gives an empty page.
 */
function printablesOf({ section: slug, ...args }: { section: string; skip?: number; limit?: number }) {
  const section = printables.sections.find((one) => one.slug === slug);
  const found = printables.downloads.filter((one) => one.section === slug);
  // A Set keeps the order of first occurrence, so topics follow the order of the downloads.
  const topics = [...new Set(found.map((one) => one.topic))].map((name) => ({
    __typename: 'PrintableDownload',
    id: `${slug}-${name}`,
    topic: name,
    section: section && { __typename: 'ResourceSection', ...section, image_url: wide },
    links: {
      __typename: 'ResourceLinkPage',
      items: found
        .filter((one) => one.topic === name)
        .map(({ id, title, path }) => ({ __typename: 'ResourceLink', id, url: path, link_text: title })),
    },
  }));
  return page('PrintableDownloadPage', topics)(args);
}

function termsOfService({ id }: { id: string }) {
  const found = pages.find((one) => one.id === id);
  // An unknown id gives undefined here, which answerFrom turns into null.
  return found && { __typename: 'TermsOfService', ...found, parts: typed('TermsOfServicePart', found.parts) };
}

/** The fields of the root query for lists and resources. */
export const browse: MockRecord = {
  groups: groupPage,
  newGroups: groupPage,
  groupsForYou: groupPage,
  specialGroup: () => group('g-hello'),
  recommendedGroups: {
    __typename: 'GroupRecommendationPage',
    items: allGroups.slice(0, 3).map((one) => ({
      __typename: 'GroupRecommendation',
      topic: topic('adhd'),
      group: one,
    })),
  },
  latestFromYourFeed: {
    __typename: 'LatestFromYourFeed',
    groups: myGroups,
    updates: { __typename: 'LatestFromYourFeedUpdates', num_posts: 12, num_groups: myGroups.length },
  },
  yourTopic: () => topicModule('adhd', 'adhd'),
  // Shows dyslexia as a topic that was reached from adhd.
  adjacentTopic: () => topicModule('dyslexia', 'adhd'),
  savedPosts: page('PostPage', allPosts.slice(0, 5)),
  savedArticles: page('ArticlePage', articles),
  newAtMirravel: page('ArticlePage', articles),
  // Each post is wrapped in a record with an id of its own, and the page is then cut from the
  // wrapped list.
  topConversations: (args: object) => {
    const conversations = allPosts.map((one) => ({
      __typename: 'TopConversations',
      id: `conversation-${one.id as string}`,
      top_conversation_title: one.title,
      num_comments: 3,
      has_expert_engagement: false,
      status: 'VISIBLE',
      deleted: false,
      post: one,
    }));
    return page('TopConversationsList', conversations)(args);
  },
  promptComments: { __typename: 'CommentPage', total: 0, items: [] },
  relatedPrompts: page(
    'PromptPage',
    prompts.map(({ id }) => prompt(id)),
  ),
  ltds,
  // Answers for whatever id is asked. If no topic has that id, the guide's topic is null.
  jorivaGuide: ({ id }: { id: string }) => ({ __typename: 'JorivaGuide', id, topic: topic(id) }),
  rcPrintableDownloads: printablesOf,
  behaviorCoachInitData: {
    __typename: 'BehaviorCoachInitData',
    ages: typed('BehaviorCoachChoice', coach.ages),
    behaviors: typed('BehaviorCoachChoice', coach.behaviors),
  },
  termsOfService,
};

/** The fields of the signed-in member's lists. */
export const mine: MockRecord = {
  groups: page('GroupPage', myGroups),
  // The arguments are given back with the page. The page is spread last, so its defaults of 0 and
  // 10 stand where skip or limit is undefined.
  all_groups_posts: (args: object) => ({ ...args, ...page('SortedPostPage', allPosts)(args) }),
};
