import { newestFirst, type Context } from '../community';
import { lately } from '../lists';
import type { Group, Member, Post } from '../records';

const AFTER_ALL_DATES = '9999';
type Joined = { id: string; at: string };
type Summary = {
  __typename: 'GroupSubscriberSummary';
  users: Member[];
  is_current_user: boolean;
  others_count: number;
};

/**
 * The asking member gets a row of their own. Three others get two rows: in one, the app would say "and 2 others" of the
 * third.
 */
function summaries(joined: Joined[], { world, me }: Context): Summary[] {
  const summary = (members: Joined[]): Summary => ({
    __typename: 'GroupSubscriberSummary',
    users: members.slice(0, 3).map(({ id }) => world.members.get(id)!),
    is_current_user: members[0]!.id === me.id,
    others_count: members.length,
  });
  const own = joined.filter(({ id }) => id === me.id);
  const others = joined.filter(({ id }) => id !== me.id);
  const rows = others.length > 3 ? [others] : [others.slice(0, 2), others.slice(2)];
  return [own, ...rows].filter((row) => row.length).map(summary);
}

/** Inserts those who joined in the last two weeks between the posts of a page, by date. */
export function withJoins(
  group: Group,
  posts: Post[],
  { items, skip, total }: { items: Post[]; skip: number; total: number },
  context: Context,
) {
  const joined = newestFirst([...group.members].map(([id, at]) => ({ id, at, created_at: at }))).filter(
    ({ at }) => at > lately(2),
  );
  const between = (after: string, before: string) =>
    summaries(
      joined.filter(({ at }) => at >= after && at < before),
      context,
    );
  const ends = skip + items.length >= total;
  return [
    ...items.flatMap((post, place) => [
      ...between(post.created_at, posts[skip + place - 1]?.created_at ?? AFTER_ALL_DATES),
      post,
    ]),
    ...(ends ? between('', items.at(-1)?.created_at ?? AFTER_ALL_DATES) : []),
  ];
}
