import { GraphQLError } from 'graphql';
import type { Comment, Group, Member, Post } from './records';
import type { World } from './world';

/** Who asks, and in which community. */
export type Context = { world: World; me: Member; origin: string };

/** The app signs out on some messages, such as "Unauthorized" or "Insufficient permissions": use none of these. */
export function refuse(message: string): never {
  throw new GraphQLError(message);
}

export function find<T>(records: Map<string, T>, id: string, kind: string): T {
  return records.get(id) ?? refuse(`There is no ${kind} with the id "${id}".`);
}

export const isPrivate = ({ type }: Group) => type.startsWith('PRIVATE');
export const isIn = (group: Group, { id }: Member) => group.members.has(id);
/** Only members read a private group; moderators read everything. */
export const canRead = (group: Group, me: Member) => !isPrivate(group) || isIn(group, me) || me.is_moderator;

export type Statuses = (string | null)[] | null;

/** Tests whether a text has one of the wanted statuses. Only moderators see others than visible texts. */
export function inState({ is_moderator }: Member, asked?: Statuses) {
  const states = is_moderator && asked?.length ? asked : ['VISIBLE'];
  return ({ status }: { status: string }) => status !== 'REMOVED' && states.includes(status);
}

type Dated = { created_at: string };
export const newestFirst = <T extends Dated>(records: Iterable<T>) =>
  [...records].sort((a, b) => (a.created_at < b.created_at ? 1 : -1));

export function readablePosts({ world, me }: Context, statuses?: Statuses) {
  const isShown = inState(me, statuses);
  const open = new Set([...world.groups.values()].filter((group) => canRead(group, me)).map(({ id }) => id));
  return newestFirst([...world.posts.values()].filter((post) => open.has(post.groupId) && isShown(post)));
}

export const postsIn = (group: Group, { world, me }: Context, statuses?: Statuses) =>
  canRead(group, me)
    ? newestFirst([...world.posts.values()].filter(({ groupId }) => groupId === group.id).filter(inState(me, statuses)))
    : [];

/** The visible comments on a record with all replies to them. */
export const thread = (world: World, id: string): Comment[] =>
  (world.replies.get(id) ?? [])
    .filter(({ status }) => status === 'VISIBLE')
    .flatMap((comment) => [comment, ...thread(world, comment.id)]);

/** The post that a comment or a reply belongs to; none below a quick tip or a poll. */
export function postOf(world: World, { parentId }: Comment): Post | undefined {
  const above = world.comments.get(parentId);
  return above ? postOf(world, above) : world.posts.get(parentId);
}

export const groupsOf = ({ world }: Context, member: Member) =>
  [...world.groups.values()]
    .filter((group) => isIn(group, member))
    .sort((a, b) => (a.members.get(member.id)! < b.members.get(member.id)! ? 1 : -1));
