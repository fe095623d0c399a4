/*
 * Assembles the root query's fields from browse, the signed-in user, lookups by id and the home
 * feeds. Lists of post ids are sorted into feeds once, at load, and the feed functions turn ids
 * into records when they are called. The builders of community become fields through byId, which
 * takes the id from the arguments. The member's own lists from mine hang below currentUser.
 */
import announcements from '../../../server/content/announcements.json';
import groups from '../../../server/content/groups.json';
import guides from '../../../server/content/guides.json';
import posts from '../../../server/content/posts.json';
import prompts from '../../../server/content/prompts.json';
import topics from '../../../server/content/topics.json';
import { TEST_ARTICLES } from '../records/articles';
import { loremColorum, loremIpsum } from '../records/lorem';
import { tile, wide } from '../records/pictures';
import type { MockRecord } from './answerFrom';
import { browse, mine } from './browse';
import { ago, article, assessment, group, page, person, post, prompt, topic } from './community';

/** The guides in turn, without an end. */
function guide(place: number): MockRecord {
  // The text repeats after the last guide, but the id goes on counting: with four guides, places 1
  // and 5 would share a title and still have different ids.
  const { title, description } = guides[place % guides.length]!;
  const id = `guide-${place}`;
  return {
    __typename: 'JorivaGuide101',
    id,
    title: `${title} 101`,
    description,
    cta: 'Read the guide',
    link: TEST_ARTICLES[0]!.url,
    svgUrl: tile,
    backgroundColor: loremColorum(id, 0xc0c0c0),
    borderColor: loremColorum(id, 0, 0x7f7f7f),
  };
}

const advice = (id: string): MockRecord => ({
  __typename: 'AdviceModule',
  id,
  title: loremIpsum(`${id} title`, 1),
  cta: loremIpsum(id, 0.2),
  svgUrl: 'advice_module_icon',
  link: TEST_ARTICLES[0]!.url,
});

const idsWhere = (fits: (entry: (typeof posts)[number]) => boolean) => posts.filter(fits).map(({ id }) => id);
/**
 * Introductions have a feed of their own and are left out here, which also keeps them out of
 * COMMUNITY.
 */
const written = idsWhere(({ type }) => type !== 'INTRODUCTION');
/**
 * The keys serve both as section names in simplifiedFeed and as the filter of homeFeedPosts.
 * EXPERT is computed at load, so each post's author must be found by person, or the import fails.
 */
const feeds: Record<string, string[]> = {
  EXPERT: idsWhere(({ author }) => !!person(author)!.is_expert),
  COMMUNITY: written,
  INTRODUCTION: idsWhere(({ type }) => type === 'INTRODUCTION'),
};
/**
 * A guide follows every second article: the order is article, article, guide-1, article, article,
 * guide-3.
 */
const resources = TEST_ARTICLES.flatMap(({ id }, place) => [article(id), ...(place % 2 ? [guide(place)] : [])]);

type Page = { skip?: number; limit?: number };

/** An endless feed: after the last post, posts are generated. */
function homeFeedApi({ feed, skip = 0, limit = 10 }: Page & { feed?: string }) {
  // These depend on skip, so another page brings other extras.
  const others = [prompt(prompts[skip % prompts.length]!.id), guide(skip), advice(`advice-${skip}`)];
  const items = Array.from({ length: limit }, (_, place) => {
    // Places 3, 7 and 11 take the prompt, the guide and the advice: (7 - 3) / 4 = 1 is the guide.
    // At place 15 the index 3 finds nothing, and a post is used instead.
    const other = place % 4 === 3 && others[(place - 3) / 4];
    // Replaced places count too: with skip 0 the prompt stands where written[3] would be. So a
    // page that starts at skip + limit repeats no post of the one before. Past the end of written,
    // an id such as post-40 makes post generate the text.
    return other || post(written[skip + place] ?? `post-${skip + place}`);
  });
  return {
    __typename: 'HomeFeedApiResult',
    meta: { __typename: 'HomeFeedMeta', feed: feed ?? 'DEFAULT' },
    items,
  };
}

const section = (name: string, items: (MockRecord | null)[]) => ({
  __typename: 'SimplifiedFeedSection',
  section: name,
  items: items.slice(0, 5),
});

/**
 * Ids are cut to five before post is called, so no records are built that section would drop.
 */
const simplifiedFeed = () => ({
  __typename: 'SimplifiedFeedResult',
  sections: [
    ...Object.entries(feeds).map(([name, ids]) => section(name, ids.slice(0, 5).map(post))),
    section('RESOURCES', resources),
    section(
      'TIPS',
      prompts.map(({ id }) => prompt(id)),
    ),
  ],
});

/**
 * The filter must be a key of feeds, since another value fails at map. It is given back with the
 * page.
 */
const homeFeedPosts = ({ filter, ...args }: Page & { filter: string }) => ({
  ...page(
    'HomeFeedPosts',
    feeds[filter]!.map((id) => post(id)!),
  )(args),
  filter,
});

/**
 * The end lies as far after the story time as the start lies before it. With 60 minutes an
 * announcement runs from an hour before to an hour after, so it is current in stories.
 */
const news = announcements.map(({ id, title, body, linkText, linkPath, picture, minutesAgo }) => ({
  __typename: 'UserAnnouncement',
  id,
  title,
  body,
  hero_img: picture ? wide : '',
  cta_caption: linkText,
  cta_url: linkPath,
  start_at: ago(minutesAgo),
  end_at: ago(-minutesAgo),
  created_at: ago(minutesAgo),
  updated_at: ago(minutesAgo),
}));

const role = (__typename: string, is_selected = false) => ({ __typename, is_selected });

/**
 * The type name must follow the person's fields to replace UserPublicProfile. The same function
 * serves updateUser, which therefore ignores its input and gives the member unchanged.
 */
const currentUser = () => ({
  ...person('maya'),
  __typename: 'User',
  is_onboarding_complete: true,
  is_profile_visible: true,
  is_child_profile_visible: false,
  unseen_notifications_count: 3,
  notification_preferences: {
    __typename: 'UserNotificationPreferences',
    email: true,
    email_frequency: 'WEEKLY',
    push: true,
    show_announcements: true,
    show_comments_and_replies: true,
    show_expert_activity: true,
    show_group_activity: true,
  },
  classification_data: {
    __typename: 'ClassificationData',
    parent: role('UserClassificationData', true),
    educator: role('EducatorUserClassificationData'),
    individual: role('UserClassificationData'),
    other: role('UserClassificationData'),
  },
  announcements: page('UserAnnouncementPage', news),
  ...mine,
});

/**
 * Where the builder gives null for an unknown id, the field is null as well.
 */
const byId =
  (find: (id: string) => MockRecord | null) =>
  ({ id }: { id: string }) =>
    find(id);
const allGroups = page(
  'GroupPage',
  groups.map(({ id }) => group(id)!),
);
const allTopics = page(
  'TopicPage',
  topics.map(({ id }) => topic(id)!),
);

/** The fields of the root query for start, home and posts. */
export const home: MockRecord = {
  ...browse,
  currentUser,
  updateUser: currentUser,
  currentAppStoreVersions: { __typename: 'AppStoreVersions', apple_appstore: '1.7', google_play: '1.8' },
  userPublicProfile: byId(person),
  post: byId(post),
  prompt: byId(prompt),
  article: byId(article),
  assessment: byId(assessment),
  group: byId(group),
  popularGroups: allGroups,
  userTopics: allTopics,
  topics: allTopics,
  homeFeedApi,
  simplifiedFeed,
  homeFeedPosts,
  // Pages through all the resources, while the section of the same name in simplifiedFeed stops at
  // five.
  homeFeedResources: (args: Page) => ({ ...page('SimplifiedFeedSection', resources)(args), section: 'RESOURCES' }),
};
