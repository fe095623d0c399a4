/*
 * Turns the JSON under content/ into the records that a world starts with. Ages in minutes become
 * dates through the ago function that the caller passes in, so makers given the same one agree on
 * when the community began. Posts and comments share the fields built by text, and what can be
 * reacted to gets its counts and reactions from reactable. Reaction and voter collections are
 * copied on each call, while lists such as topicIds stay the imported ones, shared between calls.
 */
import comments from './content/comments.json';
import groups from './content/groups.json';
import members from './content/members.json';
import polls from './content/polls.json';
import posts from './content/posts.json';
import prompts from './content/prompts.json';
import reactions from './content/reactions.json';
import topics from './content/topics.json';
import type { Comment, Group, Poll, Post, Prompt, RichText, Topic } from './records';

/**
 * Topics carry no age of their own, so all get this one, nearly 139 days.
 */
const START_MINUTES_AGO = 200_000;
/** Ages in content/ are minutes before the start of the community: this gives the date. */
export type Ago = (minutes: number) => string;
const byId = <T extends { id: string }>(records: T[]) => new Map(records.map((record) => [record.id, record]));

type Reactions = { counts: Record<string, number>; first: { member: string; type: string }[] };
const joinedAgo = new Map(members.map(({ id, minutesAgo }) => [id, minutesAgo]));
const reactionsOf = new Map<string, Reactions>(reactions.map((entry) => [entry.subject, entry]));
/**
 * A subject without an entry gets no counts and an empty map. The counts are taken as given, not
 * worked out from the listed reactions.
 */
const reactable = (id = '') => ({
  counts: { ...reactionsOf.get(id)?.counts },
  reactions: new Map(reactionsOf.get(id)?.first.map(({ member, type }) => [member, type])),
});

/** Splits a text at its mentions, given in the order in which they occur. */
export function cut(body: string, mentions: { text: string; type: string; id: string }[] = []): RichText {
  // For "Hi Ann!" with the mention "Ann", at is 3: "Hi " goes first, then the mention, from
  // becomes 6 and "!" is the rest. Searching from there lets the same name be mentioned twice. A
  // mention has to occur in the body after the one before it.
  const parts: RichText = [];
  let from = 0;
  for (const { text, type, id } of mentions) {
    const at = body.indexOf(text, from);
    if (at > from) parts.push({ content: body.slice(from, at) });
    parts.push({ content: text, mention: { id, type } });
    from = at + text.length;
  }
  if (from < body.length) parts.push({ content: body.slice(from) });
  return parts;
}

const text = (
  entry: { id: string; author: string; body: string; mentions?: Parameters<typeof cut>[1] },
  at: string,
) => ({
  ...reactable(entry.id),
  id: entry.id,
  authorId: entry.author,
  status: 'VISIBLE',
  body: entry.body,
  richText: cut(entry.body, entry.mentions),
  is_edited: false,
  created_at: at,
  updated_at: at,
});

/**
 * The fields of text are spread first, so that is_edited from the entry replaces the false set
 * there.
 */
export const makePosts = (ago: Ago) =>
  byId(
    posts.map((entry): Post => ({
      ...text(entry, ago(entry.minutesAgo)),
      __typename: 'Post',
      type: entry.type,
      title: entry.title ?? '',
      groupId: entry.group,
      topicIds: entry.topics,
      intro_tags: entry.introTags,
      link: entry.link?.path,
      is_edited: !!entry.edited,
    })),
  );

export const makeComments = (ago: Ago) =>
  comments.map((entry): Comment => ({
    ...text(entry, ago(entry.minutesAgo)),
    __typename: 'Comment',
    parent_type: entry.parentType,
    parentId: entry.parent,
  }));

export const makeTopics = (ago: Ago) =>
  byId(
    topics.map(({ id, name, guide }): Topic => ({
      __typename: 'Topic',
      id,
      name,
      is_ltd: guide,
      created_at: ago(START_MINUTES_AGO),
    })),
  );

export const makePrompts = () =>
  byId(
    prompts.map(({ id, title, body, topics: topicIds }): Prompt => ({
      __typename: 'Prompt',
      id,
      title,
      body,
      topicIds,
      ...reactable(id),
    })),
  );

export const makePolls = () =>
  byId(
    polls.map(({ id, question, choices }): Poll => ({
      ...reactable(id),
      __typename: 'Assessment',
      id,
      question,
      choices: choices.map(({ text: answer, votes, recentVoters }) => ({
        text: answer,
        votes,
        voters: [...recentVoters],
      })),
    })),
  );

/**
 * In a group 1000 minutes old with four members, they join 1000, 750, 500 and 250 minutes ago; if
 * the first one's account is just 600 minutes old, that one joins 600 minutes ago. Member ids must
 * be listed in members.json, or there is no age to compare.
 */
export const makeGroups = (ago: Ago) =>
  byId(
    groups.map((entry): Group => ({
      __typename: 'Group',
      id: entry.id,
      name: entry.name,
      type: entry.type,
      description: entry.description,
      short_description: entry.shortDescription,
      color: entry.color,
      picture: entry.picture,
      expertId: entry.expert,
      topicIds: entry.topics,
      pinned: entry.pinnedPosts,
      accessCode: entry.accessCode,
      location: entry.location,
      created_at: ago(entry.minutesAgo),
      // Spread the joining over the group's life, but not before the member's own account.
      members: new Map(
        entry.members.map((id, place) => [
          id,
          ago(Math.min(joinedAgo.get(id)!, entry.minutesAgo * (1 - place / entry.members.length))),
        ]),
      ),
    })),
  );
