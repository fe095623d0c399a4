/*
 * Turns ids into records for people, topics, groups, posts, prompts, articles and assessments.
 * Most builders look the id up with find in the server's JSON content and add the fields that
 * queries ask for, partly with invented counts. People, groups and posts lead back to each other,
 * so those links are functions that run when selected; calling them while a record is built would
 * never end. For unknown ids some builders give null and others make up a record.
 */
import groups from '../../../server/content/groups.json';
import members from '../../../server/content/members.json';
import polls from '../../../server/content/polls.json';
import posts from '../../../server/content/posts.json';
import prompts from '../../../server/content/prompts.json';
import topics from '../../../server/content/topics.json';
import { TEST_ARTICLES } from '../records/articles';
import { loremIpsum } from '../records/lorem';
import { portrait, thumbnail, tile, wide } from '../records/pictures';
import { TEST_POST } from '../records/posts';
import type { MockRecord } from './answerFrom';

/** "Now" in stories. */
export const STORY_TIME = new Date('2022-10-29T08:23:45.123-05:00');
/**
 * Counts back from the fixed story time, so dates don't move with the clock. ago(60) gives
 * 2022-10-29T12:23:45.123Z, and a negative number gives a later time.
 */
export const ago = (minutes: number) => new Date(STORY_TIME.getTime() - minutes * 60_000).toISOString();

type Page = { skip?: number; limit?: number };

/**
 * Takes the list first and the paging later, so the inner function can stand as a field of a
 * record. With 12 items, skip 10 and limit 10 give a count of 2 and a total of 12. A skip past the
 * end gives no items but keeps the total.
 */
export const page =
  (__typename: string, items: MockRecord[]) =>
  ({ skip = 0, limit = 10 }: Page) => {
    const shown = items.slice(skip, skip + limit);
    return { __typename, skip, limit, count: shown.length, total: items.length, items: shown };
  };

/** Finds an entry by id. Stories may also use a position: "mock-post-02" is the second post. */
function find<Entry extends { id: string }>(entries: Entry[], id: string): Entry | undefined {
  // For "mock-post-02" the place is "02", which Number reads as 2, and so entries[1] is taken. A
  // place beyond the list gives undefined, as an unknown id does.
  const place = /^mock-[a-z]+-(\d+)$/.exec(id)?.[1];
  const entry = place ? entries[Number(place) - 1] : entries.find((one) => one.id === id);
  // The copy carries the id that was asked for, so a record found by its position answers under
  // the story's id.
  return entry && { ...entry, id };
}

/**
 * An odd count leaves the extra reaction to LIKE: 7 is split into 4 and 3.
 */
const reactions = (count: number) => ({
  reaction_rollup: { LIKE: Math.ceil(count / 2), LOVE: Math.floor(count / 2) },
  current_user_reaction: null,
});

/** These names occur in the cards' stories. */
const renamed: Record<string, string> = { 'mock-user-02': 'Dorrin the expert', 'mock-user-05': 'Dorrin' };

export function person(id: string): MockRecord | null {
  const entry = find(members, id);
  if (!entry) return null;
  const { role, expert } = entry;
  // A renamed person counts as an expert even if the entry has no expert data.
  const isExpert = !!expert || id in renamed;
  return {
    __typename: 'UserPublicProfile',
    ...entry,
    first_name: entry.firstName,
    last_name: entry.lastName,
    title: expert?.title,
    picture: entry.portrait && portrait,
    headline: role,
    email: `${id}@example.org`,
    roles: [],
    is_moderator: role === 'moderator',
    is_expert: isExpert,
    is_internal_expert: isExpert,
    expert_bio: expert?.bio,
    expert_display_name: renamed[id] ?? expert?.displayName,
    expert_subtitle: expert?.subtitle,
    expert_group: () => group(groups.find((one) => one.expert === entry.id)?.id ?? ''),
  };
}

export function topic(id: string): MockRecord | null {
  const entry = find(topics, id);
  // About 139 days before the story time.
  const dates = { created_at: ago(200_000), updated_at: ago(200_000) };
  return entry ? { __typename: 'Topic', ...entry, ...dates, is_ltd: entry.guide, is_user_subscribed: true } : null;
}

/**
 * Ids without a topic are dropped, so the list holds no null.
 */
const topicsOf = (ids: string[]) => ids.map(topic).filter((one) => one !== null);

/** Stories name groups by the member's relation to them. */
const groupsOfStories: Record<string, string> = {
  private_member: 'g-tucson',
  private_non_member: 'g-kin',
  public_non_member: 'g-teens',
  'young-adult-life': 'g-grownups',
  'expert-group-1': 'g-osei',
};

const postsIn = (groupId: string) => posts.filter((one) => one.group === groupId).map((one) => post(one.id)!);

export function group(id: string): MockRecord | null {
  // A story's name leads to the content of a real group, but the record keeps the name as its id:
  // private_member shows g-tucson and still answers as private_member.
  const found = find(groups, groupsOfStories[id] ?? id);
  if (!found) return null;
  const entry = { ...found, id };
  const joined = entry.members.map((member) => ({
    __typename: 'GroupSubscription',
    id: `${id}-${member}`,
    // The type name comes after the person's fields to replace UserPublicProfile, so fragments on
    // User match.
    user: () => ({ ...person(member), __typename: 'User' }),
  }));
  return {
    __typename: 'Group',
    ...entry,
    short_description: entry.shortDescription,
    hero_img: wide,
    tile_img: tile,
    thumbnail_img: thumbnail,
    expert: () => entry.expert && { ...person(entry.expert), __typename: 'User' },
    is_user_subscribed: entry.members.includes('maya'),
    subscriptions: page('GroupSubscriptionPage', joined),
    num_members: joined.length,
    // Posts name their group by its id in the content, so found.id is needed here: for
    // private_member the posts are those of g-tucson.
    posts: (args: Page) => page('PostPage', postsIn(found.id))(args),
    // Takes no arguments, so it gives the first ten at most.
    new_posts: () => page('PostPage', postsIn(found.id))({}),
    activity: (args: Page) => ({ ...args, ...page('GroupActivity', postsIn(found.id))(args), groupId: id }),
    topics2: page('TopicPage', topicsOf(entry.topics)),
  };
}

/** A post by id. For unknown ids the text is generated. */
export function post(id: string): MockRecord | null {
  // Must come before the lookup, whose fallback would make up a post for this id too.
  if (id === TEST_POST.id) return null;
  // An unknown id borrows author, group and the other fields from the third post. Only ids with a
  // digit from 5 to 8 get a title: post-15 has one, post-12 has none.
  const entry = find(posts, id) ?? {
    ...posts[2]!,
    id,
    title: /[5-8]/.test(id) ? loremIpsum(`title ${id}`, 1) : undefined,
    body: loremIpsum(id, 3),
  };
  const replies = firstDigit(id);
  return {
    __typename: 'Post',
    ...entry,
    status: 'VISIBLE',
    rich_body: [text(entry.body)],
    created_at: ago(entry.minutesAgo),
    updated_at: ago(entry.minutesAgo),
    created_by2: () => person(entry.author),
    group: () => group(entry.group),
    topics: topicsOf(entry.topics),
    intro_tags: entry.introTags && { __typename: 'IntroTags', ...entry.introTags },
    isBookmarked: false,
    is_edited: !!entry.edited,
    has_expert_engagement: false,
    experts_commented: [],
    cached_counts: { __typename: 'CachedCounts', comment_count: replies, reaction_count: 7 },
    comments: { __typename: 'CommentPage', total: replies, count: 0, items: [] },
    ...reactions(7),
  };
}

/**
 * Looks at a single digit: post-42 gives 4, and an id without digits gives 0.
 */
const firstDigit = (id: string) => Number(/\d/.exec(id)?.[0] ?? 0);
const text = (content: string) => ({ __typename: 'RichBodyElement', content });

export function prompt(id: string): MockRecord {
  // Never null, unlike post: an unknown id borrows the remaining fields of the first prompt.
  const entry = find(prompts, id) ?? { ...prompts[0]!, id, title: loremIpsum(id, 1), body: loremIpsum(id, 3) };
  // An id such as prompt-3 gets 2 × 3 + 4 = 10 comments. The range is 4 to 22.
  const num_comments = 2 * firstDigit(id) + 4;
  return {
    __typename: 'Prompt',
    ...entry,
    tags: topicsOf(entry.topics),
    num_comments,
    num_reactions: 4,
    ...reactions(4),
  };
}

export function article(id: string): MockRecord {
  // The remainder keeps the digit within the list. If there were three articles, article-4 would
  // take 4 % 3 = 1, the second one.
  const { title, slug, url } = TEST_ARTICLES[firstDigit(id) % TEST_ARTICLES.length]!;
  return { __typename: 'Article', id, title, slug, url, headerImage: { __typename: 'Image', url: wide } };
}

export function assessment(id: string): MockRecord {
  // An unknown id gets the first poll's content under the id that was asked for.
  const { question, choices, totalVotes } = find(polls, id) ?? polls[0]!;
  return {
    __typename: 'Assessment',
    id,
    questions: [
      {
        __typename: 'AssessmentQuestion',
        prompt: [text(question)],
        choices: choices.map(({ text: answer, votes, recentVoters }) => ({
          __typename: 'AssessmentChoice',
          body: [text(answer)],
          results: {
            __typename: 'AssessmentChoiceResults',
            votes,
            voted_by_current_user: false,
            // Voters stay ids until the field is selected. One without a member's entry becomes
            // null in the list.
            recent_voters2: () => recentVoters.map(person),
          },
        })),
      },
    ],
    results: { __typename: 'AssessmentResults', total_votes: totalVotes },
    ...reactions(0),
  };
}
