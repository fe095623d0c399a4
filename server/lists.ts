/*
 * Filters, sorts and pages lists for the resolvers. Posts go through `arrange` before `page`,
 * since cutting first would sort only one page and make the total wrong. None of these functions
 * changes the list it is given.
 */
import { thread, type Context } from './community';
import type { Post } from './records';

export type PageArgs = { skip?: number | null; limit?: number | null };

/**
 * Only a missing limit gives the usual size; 0 gives an empty page, and negative values count as
 * 0. With 10 entries, skip 8 and limit 5 give a count of 2 and a total of 10.
 */
export function page<T>(all: T[], { skip, limit }: PageArgs, usual = 10) {
  const from = Math.max(skip ?? 0, 0);
  const size = Math.max(limit ?? usual, 0);
  const items = all.slice(from, from + size);
  return { skip: from, limit: size, count: items.length, total: all.length, items };
}

export type SortArgs = { custom_sort?: string | null; filter?: string | null; filter_q?: string | null };

const DAY_MS = 86_400_000;
export const lately = (weeks = 1) => new Date(Date.now() - weeks * 7 * DAY_MS).toISOString();

/** The number of comments and reactions in the last so many days, or of all. */
function engagement({ world }: Context, post: Post, days?: number) {
  const since = days ? new Date(Date.now() - days * DAY_MS).toISOString() : '';
  const comments = thread(world, post.id).filter(({ created_at }) => created_at > since);
  // An old post loses its own reactions but still scores by recent comments: two of them with
  // three reactions in all make 5.
  return comments.length + reactionTotal(...(post.created_at > since ? [post] : []), ...comments);
}

export const reactionTotal = (...texts: { counts: Record<string, number> }[]) =>
  texts.flatMap(({ counts }) => Object.values(counts)).reduce((sum, count) => sum + count, 0);

export function mostEngaging(context: Context, posts: Post[], days?: number) {
  // Scores are worked out once per post, not at each comparison. The sort is stable, so ties keep
  // their given order.
  const scores = new Map(posts.map((post) => [post, engagement(context, post, days)]));
  return posts.toSorted((a, b) => scores.get(b)! - scores.get(a)!);
}

/** Filters and sorts posts that are given newest first. `filter_q` names post types and can go with another filter. */
export function arrange(context: Context, posts: Post[], { custom_sort, filter, filter_q }: SortArgs) {
  const { members, groups } = context.world;
  const types = filter_q?.split(',').filter(Boolean) ?? [];
  const kept = posts.filter((post) => {
    const byExpert = members.get(post.authorId)!.is_expert;
    if (filter === 'BY_EXPERT' && !byExpert) return false;
    if (filter === 'NON_EXPERT' && byExpert) return false;
    if (filter === 'PINNED' && !groups.get(post.groupId)!.pinned.includes(post.id)) return false;
    return !types.length || types.includes(post.type);
  });
  // "ENGAGEMENT_30" counts the last 30 days; without a number after the underscore, all time
  // counts.
  const [sort, days] = custom_sort?.split('_') ?? [];
  return sort === 'ENGAGEMENT' ? mostEngaging(context, kept, Number(days) || undefined) : kept;
}
