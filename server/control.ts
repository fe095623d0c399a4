/*
 * Carries out calls of the form /control/world/action/id. The function control splits the path,
 * handles reset itself and passes other actions to their entry in calls with the world, the parsed
 * body and the id. An entry reads the world or changes it in place, and what it returns becomes
 * the body of the answer. Input that doesn't fit is refused with a BadRequest that names what
 * would have been accepted, where there is a list of it.
 */
import { BadRequest, jsonOf, type Answer, type Call } from './call';
import { giveLogs } from './exercises/logs';
import { FIELDS } from './faults';
import { grow } from './grow';
import type { Member } from './records';
import { resetWorld, worldOf, type World } from './world';

/** Changes a world's state, for tests and for trying things out by hand. README.md lists the calls. */

const squashed = (name: string) => name.toLowerCase().replaceAll('_', '');

/** Sets gates or experiments by the name that the service or the app uses. */
function setAll<T>(known: Record<string, T>, values: Record<string, T>) {
  // SimplifiedHome and simplified_home both squash to simplifiedhome, so either finds the key, and
  // the value is stored under the known spelling. Values are set one by one: those before an
  // unknown name stay set.
  for (const [given, value] of Object.entries(values)) {
    const name = Object.keys(known).find((one) => squashed(one) === squashed(given));
    if (!name) throw new BadRequest(`There is no "${given}", only ${Object.keys(known).join(', ')}.`);
    known[name] = value;
  }
  return known;
}

function checkFields(kind: string, given: object, known: string[]) {
  const unknown = Object.keys(given).find((name) => !known.includes(name));
  if (unknown) throw new BadRequest(`A ${kind} has no "${unknown}", only ${known.join(', ')}.`);
}

/**
 * JSON has no sets or maps, so these come as lists. Groups are no field of a member at all;
 * membership is kept in each group.
 */
type Changes = Partial<Omit<Member, 'topics' | 'savedPosts' | 'savedArticles'>> & {
  groups?: string[];
  topics?: string[];
  savedPosts?: string[];
  savedArticles?: string[];
};

function findMember(world: World, id: string) {
  const member = world.members.get(id) ?? [...world.members.values()].find(({ email }) => email === id);
  if (!member) throw new BadRequest(`There is no member "${id}".`);
  return member;
}

/** Sets fields of a member. Groups, topics and saved items are given as lists of ids. */
function setMember(world: World, id: string, changes: Changes) {
  const member = findMember(world, id);
  // The record of maya serves as the list of known fields, so she must exist in each world, and a
  // field missing from her record is refused for everyone.
  checkFields('member', changes, ['groups', ...Object.keys(world.members.get('maya')!)]);

  const { groups, topics, savedPosts, savedArticles, notification_preferences, core_action_progress, ...plain } =
    changes;
  const now = new Date().toISOString();
  const saved = (ids: string[]) => new Map(ids.map((one) => [one, now]));
  // Plain fields are overwritten, but the two nested records are merged: preferences that aren't
  // sent keep their values, and Object.assign skips a record left out altogether.
  Object.assign(member, plain);
  Object.assign(member.notification_preferences, notification_preferences);
  Object.assign(member.core_action_progress, core_action_progress);
  // A list replaces what was there, and an empty one clears it; a list left out changes nothing.
  if (topics) member.topics = new Set(topics);
  if (savedPosts) member.savedPosts = saved(savedPosts);
  if (savedArticles) member.savedArticles = saved(savedArticles);
  // The list is the full membership: groups not in it are left, and groups already joined keep
  // their joining date.
  if (groups)
    for (const group of world.groups.values())
      if (!groups.includes(group.id)) group.members.delete(member.id);
      else if (!group.members.has(member.id)) group.members.set(member.id, now);
  return shown(world, member);
}

function shown(world: World, { notifications, ...member }: Member) {
  const groups = [...world.groups.values()].filter((group) => group.members.has(member.id));
  // Sets and maps would turn into {} in JSON, hence the lists. A password of undefined is dropped
  // when the answer is written as JSON.
  return {
    ...member,
    password: undefined,
    groups: groups.map(({ id }) => id),
    topics: [...member.topics],
    savedPosts: [...member.savedPosts.keys()],
    savedArticles: [...member.savedArticles.keys()],
    dismissedAnnouncements: [...member.dismissedAnnouncements],
    unseen: notifications.filter(({ unseen }) => unseen).length,
  };
}

const calls: Record<string, (world: World, body: any, id: string) => unknown> = {
  grow(world, { posts }) {
    if (!Number.isInteger(posts)) throw new BadRequest('Say how many posts: {"posts": 1000}');
    return { posts: grow(world, posts) };
  },
  gates: (world, values) => setAll(world.gates, values),
  experiments: (world, values) => setAll(world.experiments, values),
  members: (world, changes, id) => setMember(world, id, changes),
  logs: (world, counts, id) => giveLogs({ world, me: findMember(world, id) }, counts),
  // Without seconds the call just tells the present value.
  tokens(world, { seconds = world.tokenSeconds }) {
    if (!Number.isInteger(seconds)) throw new BadRequest('Say how many seconds: {"seconds": 30}');
    return { seconds: (world.tokenSeconds = seconds) };
  },
  requests: ({ requests }) => requests,
  events: ({ events }) => events,
  flags: ({ flags }) => flags,
  feedback: ({ feedback }) => feedback,
  /** New rules go before the earlier ones; an empty list clears all. */
  rules(world, given) {
    // Takes one rule or a list. An empty record is filtered out, so sending {} shows the rules
    // without changing them.
    const rules = [given].flat().filter((rule) => Object.keys(rule).length);
    // Checked before world.rules is assigned, so a misspelled rule leaves the earlier ones as they
    // were.
    rules.forEach((rule) => checkFields('rule', rule, FIELDS));
    world.rules = Array.isArray(given) && !given.length ? [] : [...rules, ...world.rules];
    return world.rules;
  },
};

export const CONTROL = '/control/';

export function control(call: Omit<Call, 'world'>): Answer {
  // For /control/one.localhost/members/maya this gives one.localhost, members and maya. Splitting
  // comes before decoding, so an encoded slash stays within its part.
  const [name = '', action = '', id = ''] = call.path.slice(CONTROL.length).split('/').map(decodeURIComponent);
  if (action === 'reset') {
    resetWorld(name);
    return { body: { reset: name } };
  }
  // The own-property test keeps inherited names such as toString from passing as calls.
  const run = Object.hasOwn(calls, action) && calls[action];
  if (!run) return { status: 404, body: { message: `The calls are reset, ${Object.keys(calls).join(', ')}.` } };
  return { body: run(worldOf(name), jsonOf(call), id) };
}
