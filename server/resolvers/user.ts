import { randomUUID } from 'node:crypto';
import announcements from '../content/announcements.json';
import zipAreas from '../content/zip-areas.json';
import { find, groupsOf, inState, newestFirst, readablePosts, refuse, type Context, type Statuses } from '../community';
import { arrange, page, type PageArgs, type SortArgs } from '../lists';
import { ownId, publicId } from '../members';
import { notices } from '../notify';
import type { Demographic, Member } from '../records';
import { classificationData, classificationOf } from './classification';

const expertGroup = ({ id }: Member, _: unknown, { world }: Context) =>
  [...world.groups.values()].find(({ expertId }) => expertId === id);

const id = (member: Member) => publicId(member.id);

const picture = ({ picture: path }: Member, _: unknown, { origin }: Context) => path && origin + path;

/** Others see only the first letter of a last name, except for experts. */
const lastName = (member: Member, _: unknown, { me }: Context) =>
  member === me || member.is_expert ? member.last_name : member.last_name.slice(0, 1);

/** Only the member may see it. */
const own =
  (field: 'email' | 'zip_code') =>
  (member: Member, _: unknown, { me }: Context) =>
    member === me ? member[field] : null;

const User = {
  id,
  picture,
  last_name: lastName,
  email: own('email'),
  zip_code: own('zip_code'),
  expert_group: expertGroup,
  expert_author_id: (member: Member) => (member.is_expert ? id(member) : null),
  is_profile_visible: () => true,
  is_child_profile_visible: () => true,
  agreed_to_group_terms_at: ({ agreed_to_terms_at }: Member) => agreed_to_terms_at,
  classification_data: classificationData,
  unseen_notifications_count: (member: Member, _: unknown, context: Context) =>
    notices(context, member).filter(({ unseen }) => unseen).length,

  activity(member: Member, { status, ...args }: PageArgs & { status?: Statuses }, { world, me }: Context) {
    const written = [...world.posts.values(), ...world.comments.values()].filter(
      ({ authorId }) => authorId === member.id,
    );
    return page(newestFirst(written.filter(inState(me, status))), args);
  },
  announcements({ dismissedAnnouncements }: Member, _: unknown, { world, origin }: Context) {
    const date = (minutesAgo: number) => new Date(world.start - minutesAgo * 60_000).toISOString();
    const now = new Date().toISOString();
    const shown = announcements.map(
      ({ id, title, body, linkText, linkPath, picture: name, minutesAgo, daysShown }) => ({
        id,
        title,
        body,
        hero_img: name && `${origin}/pictures/${name}_hero.svg`,
        cta_caption: linkText,
        cta_url: origin + linkPath,
        start_at: date(minutesAgo),
        end_at: date(minutesAgo - daysShown * 1440),
        created_at: date(minutesAgo),
        updated_at: date(minutesAgo),
      }),
    );
    return page(newestFirst(shown.filter(({ id, end_at }) => !dismissedAnnouncements.has(id) && end_at > now)), {});
  },
  groups: (member: Member, args: PageArgs, context: Context) => page(groupsOf(context, member), args),
  all_groups_posts(member: Member, args: PageArgs & SortArgs & { status?: Statuses }, context: Context) {
    const ids = new Set(groupsOf(context, member).map(({ id }) => id));
    const posts = readablePosts(context, args.status).filter(({ groupId }) => ids.has(groupId));
    return { ...args, ...page(arrange(context, posts, args), args) };
  },
};

const UserPublicProfile = {
  id,
  picture,
  last_name: lastName,
  email: own('email'),
  expert_group: expertGroup,
  location: ({ city, state }: Member) => city && `${city}, ${state}`,
  roles: ({ is_moderator }: Member) => (is_moderator ? ['MODERATOR'] : []),
};

type UserInput = Partial<Omit<Member, 'demographic'>> & { demographic?: Demographic | null };

function settle(member: Member, zip: string) {
  const [city, state] = (zipAreas as Record<string, string[]>)[zip.trim().slice(0, 3)] ?? [];
  Object.assign(member, { zip_code: zip.trim(), city, state });
}

const Mutation = {
  updateUser(_: unknown, { id: asked, input }: { id: string; input: UserInput }, { me }: Context) {
    if (ownId(asked) !== me.id) refuse('You can only change your own profile.');
    const { demographic, zip_code, notification_preferences, core_action_progress, ...plain } = input;
    for (const [field, value] of Object.entries(plain))
      if (value !== null) Object.assign(me, { [field]: typeof value === 'string' ? value.trim() : value });
    Object.assign(me.notification_preferences, notification_preferences);
    Object.assign(me.core_action_progress, core_action_progress);
    if (demographic) Object.assign(me, { demographic, ...classificationOf(demographic) });
    const details = demographic?.parent_or_caregiver ?? demographic?.educator ?? demographic?.here_for_self;
    const zip = zip_code ?? details?.zip_code;
    if (zip != null) settle(me, zip);
    return me;
  },
  changeEmail(_: unknown, { input }: { input: { email: string } }, { world, me }: Context) {
    const email = input.email.trim().toLowerCase();
    const isTaken = [...world.members.values()].some((member) => member !== me && member.email === email);
    if (isTaken || !/^\S+@\S+$/.test(email)) refuse('Invalid inputs');
    me.email = email;
    return true;
  },
  changePasswordWithPassword(
    _: unknown,
    { input }: { input: { old_password: string; new_password: string } },
    { me }: Context,
  ) {
    if (input.old_password !== me.password || input.new_password.length < 8) return false;
    me.password = input.new_password;
    return true;
  },
  async uploadProfilePicture(_: unknown, { file }: { file: File }, { world, me, origin }: Context) {
    if (!file?.type?.startsWith('image/')) refuse('This file is not a picture.');
    const path = `/uploads/${randomUUID()}`;
    world.uploads.set(path, { type: file.type, data: new Uint8Array(await file.arrayBuffer()) });
    me.picture = path;
    return { success: true, url: origin + path };
  },
  removeProfilePicture(_: unknown, __: unknown, { me }: Context) {
    me.picture = undefined;
    return { success: true };
  },
  requestAccountDeletion: (_: unknown, __: unknown, { me }: Context) => (me.deletionRequested = true),
  addUserDeviceToken(
    _: unknown,
    { input }: { input: { token: string; platform?: string | null } },
    { world, me }: Context,
  ) {
    world.deviceTokens = world.deviceTokens.filter(({ token }) => token !== input.token);
    world.deviceTokens.push({ by: me.id, ...input });
    return true;
  },
  dismissUserAnnouncement: (_: unknown, { id }: { id: string }, { me }: Context) => !!me.dismissedAnnouncements.add(id),
  sendAppFeedback: (_: unknown, { input }: { input: { feedback: string } }, { world, me }: Context) =>
    !!world.feedback.push({ by: me.id, text: input.feedback }),
};

export const user = {
  Query: {
    currentUser: (_: unknown, __: unknown, { me }: Context) => me,
    userPublicProfile: (_: unknown, { id: asked }: { id: string }, { world }: Context) =>
      find(world.members, ownId(asked), 'member'),
  },
  Mutation,
  User,
  UserPublicProfile,
};
