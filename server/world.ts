import { makeComments, makeGroups, makePolls, makePosts, makePrompts, makeTopics } from './content';
import type { Rule } from './faults';
import { makeMembers } from './members';
import type { Response } from './exercises/responses';
import type { SavedTips } from './exercises/tips';
import type { Comment, Flag } from './records';

type Request = {
  at: string;
  method: string;
  path: string;
  operation?: string;
  variables?: unknown;
  /** Only for calls to the exercises' service. */
  query?: Record<string, string>;
  body?: unknown;
  member?: string;
  status?: number;
};

function makeWorld() {
  const start = Date.now();
  const ago = (minutes: number) => new Date(start - minutes * 60_000).toISOString();
  const world = {
    start,
    members: makeMembers(ago),
    topics: makeTopics(ago),
    groups: makeGroups(ago),
    posts: makePosts(ago),
    comments: new Map<string, Comment>(),
    /** Comments by the id of what they are on, oldest first. */
    replies: new Map<string, Comment[]>(),
    prompts: makePrompts(),
    polls: makePolls(),
    flags: [] as Flag[],
    feedback: [] as { by: string; text: string }[],
    deviceTokens: [] as { by: string; token: string; platform?: string | null }[],
    /** Exercise responses by member, oldest first. */
    responses: new Map<string, Response[]>(),
    savedTips: new Map<string, SavedTips>(),
    uploads: new Map<string, { type: string; data: Uint8Array }>(),

    gates: {
      simplified_home: true,
      behavioral_health: true,
      feature_link_preview: true,
      bh_ratings: true,
      private_groups: true,
      back_to_school: true,
      parent_teacher_conference: true,
      seasonal_resource_3: true,
      seasonal_resource_4: true,
      seasonal_resource_3_and_4: true,
      forced_update_dialog: false,
      c1_default_engagement: false,
      c1a_most_engaged_last_month: false,
      facebook_email_capture: false,
      turn_off_tool_tips: false,
    } as Record<string, boolean>,
    experiments: {
      pinned_resources: { show_pinned_resources: true },
      polls: { show_polls: true },
      quick_tips: { show_quick_tips: true },
      meet_the_community_update: { use_new_meet_the_community: true },
    } as Record<string, Record<string, unknown>>,

    /** The lifetime of new access tokens. */
    tokenSeconds: 86_400,
    usedRefreshTokens: new Set<string>(),
    codes: new Map<string, { member: string; challenge: string }>(),

    requests: [] as Request[],
    /** What the app sent to analytics, monitoring and messaging, decoded. */
    events: [] as { service: string; data: unknown }[],
    rules: [] as Rule[],
  };
  for (const comment of makeComments(ago).toSorted(byDate)) addComment(world, comment);
  return world;
}
export type World = ReturnType<typeof makeWorld>;

const byDate = (a: { created_at: string }, b: { created_at: string }) => (a.created_at < b.created_at ? -1 : 1);

export function addComment(world: Pick<World, 'comments' | 'replies'>, comment: Comment) {
  world.comments.set(comment.id, comment);
  const { parentId } = comment;
  if (!world.replies.has(parentId)) world.replies.set(parentId, []);
  world.replies.get(parentId)!.push(comment);
}

const worlds = new Map<string, World>();

/** The community of a host name, made on the first request. */
export function worldOf(name: string) {
  const world = worlds.get(name) ?? makeWorld();
  worlds.set(name, world);
  return world;
}

export const resetWorld = (name: string) => void worlds.delete(name);
