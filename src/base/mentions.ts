import { isMention, literal, parseTags, type RichBodyTag } from './richText';

/** A text in writing, with the mentions that were put into it in the order in which they stand there. */
export type Written = { text: string; tags: RichBodyTag[] };

type Range = { start: number; end: number };

/** The word being written, if it begins with "@". `name` is there once it can be searched for. */
export function findTyped(text: string, cursor: number) {
  const start = text.slice(0, cursor).search(/\S*$/);
  if (text[start] !== '@' || start === cursor) return undefined;
  const end = cursor + /^\w*/.exec(text.slice(cursor))![0].length;
  const word = text.slice(start, end);
  return { word, start, end, name: /^@(\w+)$/.exec(word)?.[1] };
}

/** Puts a mention in the stead of a part of the text. */
export function putMention({ text, tags }: Written, { start, end }: Range, tag: RichBodyTag): Written {
  const before = parseTags(text.slice(0, start), tags).filter(isMention);
  const others = tags.filter((other) => !before.includes(other));
  return { text: text.slice(0, start) + tag.content + text.slice(end), tags: [...before, tag, ...others] };
}

/** The text without the mention that ends right before the cursor; nothing when none does. */
export function dropMention({ text, tags }: Written, cursor: number): (Written & { cursor: number }) | undefined {
  let end = 0;
  for (const part of parseTags(text, tags)) {
    const start = end;
    end += part.content.length;
    if (end === cursor && isMention(part))
      return { text: text.slice(0, start) + text.slice(end), tags: tags.filter((tag) => tag !== part), cursor: start };
  }
}

/** Finds the contents where they stand as words of their own. */
const highlightableTagPattern = (contents: string[]) =>
  new RegExp(`(?<=^|\\s)(${contents.map(literal).join('|')})(?=$|[\\s,.!?])`);

/** Cuts the text into plain runs and those to highlight. */
export function splitHighlightableTags(text: string, contents: readonly (string | undefined)[]) {
  // The longest first: "Maya R." must not take the place of "Maya R. and friends".
  const sought = contents.filter((content) => !!content).sort((a, b) => b!.length - a!.length) as string[];
  if (!sought.length) return text ? [{ text, isHighlighted: false }] : [];
  return text
    .split(highlightableTagPattern(sought))
    .map((run, index) => ({ text: run, isHighlighted: index % 2 === 1 }))
    .filter((run) => run.text);
}
