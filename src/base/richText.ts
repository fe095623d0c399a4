import type { RichBodyTaggedObjectInputType } from './enums';
import { LETTERS } from './text';

/** A mention in a text being written. */
export type RichBodyTag = {
  /** The text inserted: the member's display name or the group's name. */
  content: string;
  tagged_object: { id: string; type: RichBodyTaggedObjectInputType };
};

/** One element of the `rich_body` list that posts, comments and replies are sent with. */
export type RichBodyInputPart = { content: string } | RichBodyTag;

export const literal = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');

/** Splits a composed text at its mentions. */
export function parseTags(text: string, tags: readonly RichBodyTag[] = []): RichBodyInputPart[] {
  const names = tags.map((tag) => tag.content).filter(Boolean);
  if (!names.length) return [{ content: text }];

  // A name that stands alone somewhere isn't sought within other words: "Ruth" isn't meant in "truth".
  const seek = (name: string) => {
    const alone = `(?<![${LETTERS}])${literal(name)}(?![${LETTERS}])`;
    return new RegExp(alone, 'i').test(text) ? alone : literal(name);
  };
  // Longest first, so that "Maya R." doesn't match within "Maya R. and friends".
  const longestFirst = names.sort((a, b) => b.length - a.length).map(seek);
  const unused = [...tags];
  return text.split(new RegExp(`(${longestFirst.join('|')})`, 'i')).map((content, index) => {
    if (index % 2 === 0) return { content };
    const own = unused.findIndex((tag) => tag.content.toLowerCase() === content.toLowerCase());
    return own < 0 ? { content } : unused.splice(own, 1)[0]!;
  });
}

export const isMention = (part: RichBodyInputPart): part is RichBodyTag => 'tagged_object' in part;

/** The ids of the members and groups that a text mentions. */
export const idsOfMentions = (parts: readonly RichBodyInputPart[]) =>
  parts.filter(isMention).map((part) => part.tagged_object.id);

export const textOfParts = (parts: readonly RichBodyInputPart[]) => parts.map(({ content }) => content).join('');
