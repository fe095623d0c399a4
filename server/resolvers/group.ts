/*
 * Answers queries about groups, resolves their fields, and lets the asking member join or leave
 * them. Membership is a map on the group record, from member id to the time of joining: `join` and
 * the unsubscribe mutation change it, while the subscription list and the tag search read it.
 * Lists are filtered and sorted first and go through `page` last, so paging counts in the finished
 * order. `newPostsIn` also serves the home feed, and `join` the end of onboarding.
 */
import { findArticle, type Article } from './article';
import { withJoins } from './joins';
import { topicsByIds } from './topic';
import {
  canRead,
  find,
  groupsOf,
  isIn,
  newestFirst,
  postsIn,
  refuse,
  thread,
  type Context,
  type Statuses,
} from '../community';
import { arrange, lately, page, type PageArgs, type SortArgs } from '../lists';
import type { Group as GroupRecord, Member, Post } from '../records';

/**
 * Fixes the kind when the resolver table is built; the origin comes from the context of each
 * request.
 */
const picture =
  (kind: string) =>
  (group: GroupRecord, _: unknown, { origin }: Context) =>
    `${origin}/pictures/${group.picture}_${kind}.svg`;

/**
 * Keeps the order of `postsIn`; `latestFromYourFeed` takes the first post of the result as the
 * newest.
 */
export const newPostsIn = (group: GroupRecord, context: Context) =>
  postsIn(group, context).filter(({ created_at }) => created_at > lately());

const Group = {
  hero_img: picture('hero'),
  tile_img: picture('tile'),
  thumbnail_img: picture('thumb'),
  expert: ({ expertId }: GroupRecord, _: unknown, { world }: Context) => expertId && world.members.get(expertId),
  is_user_subscribed: (group: GroupRecord, _: unknown, { me }: Context) => isIn(group, me),
  subscriptions(group: GroupRecord, args: PageArgs, { world }: Context) {
    // Subscriptions have no records of their own: these rows are built from the membership map on
    // every call. The id joins group id and member id, so it stays the same between calls, and
    // `created_at` is what `newestFirst` needs.
    const subscriptions = [...group.members].map(([id, at]) => ({
      id: `${group.id}-${id}`,
      subject: group.id,
      user: world.members.get(id),
      notifications: true,
      created_at: at,
      updated_at: at,
    }));
    return page(newestFirst(subscriptions), args);
  },
  topics2: ({ topicIds }: GroupRecord, args: PageArgs, { world }: Context) => page(topicsByIds(world, topicIds), args),
  // `status` is taken out for `postsIn`, so `page` receives the paging arguments alone.
  posts: (group: GroupRecord, { status, ...args }: PageArgs & { status?: Statuses }, context: Context) =>
    page(postsIn(group, context, status), args, 20),
  new_posts: (group: GroupRecord, _: unknown, context: Context) => page(newPostsIn(group, context), {}),
  pinned_items({ pinned }: GroupRecord, _: unknown, { world, me }: Context): (Article | Post | undefined)[] {
    // A pinned post may belong to another group, so the right to read is checked on the post's own
    // group. Ids that match neither a post nor an article end up as undefined and are dropped
    // here.
    const isShown = (item?: Article | Post) =>
      item?.__typename === 'Post' ? item.status === 'VISIBLE' && canRead(world.groups.get(item.groupId)!, me) : !!item;
    return pinned.map((id) => world.posts.get(id) ?? findArticle(id)).filter(isShown);
  },
  activity(group: GroupRecord, args: PageArgs & SortArgs & { status?: Statuses }, context: Context) {
    // The arranged list is kept whole beside the page cut from it, because `withJoins` looks up
    // the post just before the page to date the first gap.
    const posts = arrange(context, postsIn(group, context, args.status), args);
    const found = page(posts, args);
    // Rows about new members are placed by comparing dates of neighbouring posts, which makes no
    // sense in a filtered list or one sorted by engagement.
    const isPlain = !args.filter && !args.filter_q && !args.custom_sort?.startsWith('ENGAGEMENT');
    const items = isPlain && canRead(group, context.me) ? withJoins(group, posts, found, context) : found.items;
    // `items` has to come after `found`, whose own `items` it replaces.
    return { groupId: group.id, ...args, ...found, items };
  },

  /** First those who take part in the conversation, then the group's members, then everybody else and groups. */
  tag_search(
    group: GroupRecord,
    { query, post_id }: { query: string; post_id?: string | null },
    { world, me }: Context,
  ) {
    const start = query.trim().toLowerCase();
    // Without this, a blank query would match every name, since any text starts with the empty
    // one.
    if (!start) return [];
    // Compares the query with the name from each of its words onward: "ann l" finds "Mary Ann
    // Lee", whose tails are "mary ann lee", "ann lee" and "lee", but "nn" does not.
    const starts = (...names: (string | undefined)[]) =>
      names.some((name) =>
        name
          ?.toLowerCase()
          .split(' ')
          .some((_, at, words) => words.slice(at).join(' ').startsWith(start)),
      );
    const post = post_id ? world.posts.get(post_id) : undefined;
    // Without a known post the set is empty, and ranking starts with the group's members.
    const present = new Set(post && [post.authorId, ...thread(world, post.id).map(({ authorId }) => authorId)]);
    const rank = ({ id }: Member) => (present.has(id) ? 0 : group.members.has(id) ? 1 : 2);
    const people = [...world.members.values()]
      .filter((one) => one !== me && starts(`${one.first_name} ${one.last_name}`, one.expert_display_name))
      .sort((a, b) => rank(a) - rank(b));
    const groups = [...world.groups.values()].filter((one) => starts(one.name) && canRead(one, me));
    // People precede groups before the cut to ten, so ten matching people leave no room for a
    // group.
    return [
      ...people.map((item) => ({ is_subscribed: group.members.has(item.id), item })),
      ...groups.map((item) => ({ is_subscribed: isIn(item, me), item })),
    ].slice(0, 10);
  },
};

/** Groups to join, those on the topics that the member follows first. */
function recommended(context: Context) {
  const { world, me } = context;
  // Counts shared topics; groups with equal counts keep the order of `world.groups`, because the
  // sort is stable.
  const fit = ({ topicIds }: GroupRecord) => topicIds.filter((id) => me.topics.has(id)).length;
  const isNear = ({ location }: GroupRecord) => !location || location.city === me.city;
  return [...world.groups.values()]
    .filter((group) => !isIn(group, me) && isNear(group))
    .sort((a, b) => fit(b) - fit(a));
}

/**
 * The cut comes before the date test, so at most 50 posts per group are looked at and the score
 * cannot exceed 50.
 */
const activity = (group: GroupRecord, context: Context) =>
  postsIn(group, context)
    .slice(0, 50)
    .filter(({ created_at }) => created_at > lately(4)).length;

const LATEST_GROUPS = 3;

const Query = {
  group: (_: unknown, { id }: { id: string }, { world }: Context) => find(world.groups, id, 'group'),
  // With `expert` null or left out, the list is unfiltered; true keeps groups that have an expert,
  // false those without.
  groups: (_: unknown, { expert, ...args }: PageArgs & { expert?: boolean | null }, { world }: Context) =>
    page(
      [...world.groups.values()].filter(({ expertId }) => expert == null || !!expertId === expert),
      args,
    ),
  newGroups: (_: unknown, args: PageArgs, { world }: Context) => page(newestFirst(world.groups.values()), args),
  popularGroups(_: unknown, args: PageArgs, context: Context) {
    // Scores are worked out once per group, so the sort only looks them up instead of going
    // through the posts at every comparison.
    const scores = new Map([...context.world.groups.values()].map((group) => [group, activity(group, context)]));
    return page(
      [...scores.keys()].sort((a, b) => scores.get(b)! - scores.get(a)!),
      args,
    );
  },
  groupsForYou: (_: unknown, args: PageArgs, context: Context) => page(recommended(context), args),
  recommendedGroups: (_: unknown, __: unknown, context: Context) => ({
    items: recommended(context)
      .slice(0, 3)
      .map((group) => ({ group, topic: topicsByIds(context.world, group.topicIds)[0] })),
  }),
  specialGroup: (_: unknown, { type }: { type: string }, { world }: Context) =>
    [...world.groups.values()].find((group) => group.type === type),
  // Lists the three groups with the newest posts and sums up the rest. With 4, 2, 1, 3 and 0 new
  // posts in sorted order, the first three are returned, and `updates` says 1 group and 3 posts,
  // as the group without news is not counted.
  latestFromYourFeed(_: unknown, __: unknown, context: Context) {
    const news = new Map(groupsOf(context, context.me).map((group) => [group, newPostsIn(group, context)]));
    // A group without new posts gets the empty string, which sorts behind any date.
    const latest = (group: GroupRecord) => news.get(group)![0]?.created_at ?? '';
    const groups = [...news.keys()].sort((a, b) => (latest(a) < latest(b) ? 1 : -1));
    const further = groups.slice(LATEST_GROUPS).filter((group) => news.get(group)!.length);
    return {
      groups: groups.slice(0, LATEST_GROUPS),
      updates: {
        num_groups: further.length,
        num_posts: further.reduce((sum, group) => sum + news.get(group)!.length, 0),
      },
    };
  },
};

/**
 * Setting the time again for someone already in the group would replace the date of joining, so
 * `subscribeToGroup` returns before it gets here.
 */
export const join = (group: GroupRecord, { id }: Member) => void group.members.set(id, new Date().toISOString());

const Mutation = {
  subscribeToGroup(_: unknown, { id, code }: { id: string; code?: string | null }, { world, me }: Context) {
    const group = find(world.groups, id, 'group');
    if (isIn(group, me)) return true;
    // The input is trimmed and put in capitals, so " ab12 " fits a stored "AB12"; the stored code
    // itself must be in capitals to match.
    if (group.accessCode && code?.trim().toUpperCase() !== group.accessCode) refuse('Invalid access code');
    if (group.location && group.location.city !== me.city)
      refuse(`This group is for people near ${group.location.city}, ${group.location.state}.`);
    join(group, me);
    return true;
  },
  // Returns what `Map.delete` gives: true if the member was in the group, false if there was
  // nothing to remove.
  unsubscribeFromGroup: (_: unknown, { id }: { id: string }, { world, me }: Context) =>
    find(world.groups, id, 'group').members.delete(me.id),
};

export const group = { Query, Mutation, Group };
