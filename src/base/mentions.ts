import { isMention, literal, parseTags, type RichBodyTag } from './richText';
import { LETTERS } from './text';

/** A text being written, with its mentions in the order of the text. */
export type Written = { text: string; tags: RichBodyTag[] };

type Range = { start: number; end: number };

const END_OF_LETTERS = new RegExp(`[^${LETTERS}]|$`);
const TYPED_NAME = new RegExp(`^@([${LETTERS}'’-]+)$`);

/** The word at the cursor, if it begins with "@". `name` is set as soon as it can be searched for. */
export function findTyped(text: string, cursor: number) {
  const start = text.slice(0, cursor).search(/\S*$/);
  if (text[start] !== '@' || start === cursor) return undefined;
  const end = cursor + text.slice(cursor).search(END_OF_LETTERS);
  const word = text.slice(start, end);
  return { word, start, end, name: TYPED_NAME.exec(word)?.[1] };
}

/** Replaces a part of the text by a mention. */
export function putMention({ text, tags }: Written, { start, end }: Range, tag: RichBodyTag): Written {
  const before = parseTags(text.slice(0, start), tags).filter(isMention);
  const others = tags.filter((other) => !before.includes(other));
  return { text: text.slice(0, start) + tag.content + text.slice(end), tags: [...before, tag, ...others] };
}

/** The text without the mention that ends at the cursor; undefined if there is none. */
export function dropMention({ text, tags }: Written, cursor: number): (Written & { cursor: number }) | undefined {
  let end = 0;
  for (const part of parseTags(text, tags)) {
    const start = end;
    end += part.content.length;
    if (end === cursor && isMention(part))
      return { text: text.slice(0, start) + text.slice(end), tags: tags.filter((tag) => tag !== part), cursor: start };
  }
}

/** Matches the contents only as whole words. */
const highlightableTagPattern = (contents: string[]) =>
  new RegExp(`(?<=^|\\s)(${contents.map(literal).join('|')})(?=$|[\\s,.!?])`);

/** Splits the text into plain and highlighted runs. */
export function splitHighlightableTags(text: string, contents: readonly (string | undefined)[]) {
  // Longest first, so that "Maya R." doesn't match within "Maya R. and friends".
  const sought = contents.filter((content) => !!content).sort((a, b) => b!.length - a!.length) as string[];
  if (!sought.length) return text ? [{ text, isHighlighted: false }] : [];
  return text
    .split(highlightableTagPattern(sought))
    .map((run, index) => ({ text: run, isHighlighted: index % 2 === 1 }))
    .filter((run) => run.text);
}
