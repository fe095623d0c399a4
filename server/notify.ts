import { randomUUID } from 'node:crypto';
import { isIn, postOf, type Context } from './community';
import type { Comment, Group, Member, Post, Preferences } from './records';

type News = { type: string; subject_type: string; subjectId: string };

/** Adds an entry to a member's notifications, or joins it to an unseen one of the same kind. */
function tell(member: Member, news: News, by: Member) {
  const now = new Date().toISOString();
  const known = member.notifications.find(
    (notice) =>
      notice.unseen &&
      notice.type === news.type &&
      notice.subject_type === news.subject_type &&
      notice.subjectId === news.subjectId,
  );
  const notice = known ?? {
    __typename: 'Notification' as const,
    id: randomUUID(),
    ...news,
    by: by.id,
    actors: new Set<string>(),
    others: 0,
    unseen: true,
    created_at: now,
    updated_at: now,
  };
  notice.by = by.id;
  notice.actors.add(by.id);
  notice.updated_at = now;
  member.notifications = [notice, ...member.notifications.filter((other) => other !== notice)];
}

/** Notifies the members who want it, except the author and those in `told`. */
function tellAll(
  { world, me }: Context,
  ids: Iterable<string>,
  wish: keyof Preferences,
  news: News,
  told = new Set<string>(),
) {
  for (const id of ids) {
    const member = world.members.get(id);
    if (!member || id === me.id || told.has(id)) continue;
    told.add(id);
    const wants = member.notification_preferences;
    if (wants[wish] || (me.is_expert && wants.show_expert_activity)) tell(member, news, me);
  }
  return told;
}

const aboutGroup = (type: string, { id }: Group) => ({ type, subject_type: 'Group', subjectId: id });

export function tellOfPost(context: Context, post: Post) {
  const group = context.world.groups.get(post.groupId)!;
  tellAll(context, group.members.keys(), 'show_group_activity', aboutGroup('post', group));
}

/** Tells each member once: first those who are in the conversation or mentioned, then the rest of the group. */
export function tellOfComment(context: Context, comment: Comment) {
  const { world } = context;
  const { parentId, parent_type } = comment;
  const parent = world.posts.get(parentId) ?? world.comments.get(parentId);
  if (!parent) return;
  const news = { type: 'comment', subject_type: parent_type, subjectId: parentId };
  const takePart = [parent.authorId, ...world.replies.get(parentId)!.map(({ authorId }) => authorId)];
  const mentioned = comment.richText.flatMap(({ mention }) => (mention?.type === 'USER' ? mention.id : []));
  const told = tellAll(context, [...takePart, ...mentioned], 'show_comments_and_replies', news);
  const post = postOf(world, comment);
  const group = post && world.groups.get(post.groupId);
  if (group && parent_type === 'Post')
    tellAll(context, group.members.keys(), 'show_group_activity', aboutGroup('comment', group), told);
}

/** The notifications whose subject the member may still open: not those of a private group they have left. */
export function notices({ world }: Context, member: Member) {
  return member.notifications.filter(({ subject_type, subjectId }) => {
    if (subject_type === 'Group') return world.groups.has(subjectId);
    const comment = world.comments.get(subjectId);
    const post = comment ? postOf(world, comment) : world.posts.get(subjectId);
    if (!post || post.status !== 'VISIBLE' || (comment && comment.status !== 'VISIBLE')) return false;
    const group = world.groups.get(post.groupId)!;
    return !group.type.startsWith('PRIVATE') || isIn(group, member);
  });
}
