import { GroupType } from './enums';

/** For patterns: letters of all languages, digits and "_". Phones know no `\p{L}`. */
export const LETTERS = String.raw`\w\u00C0-\u1FFF\u3040-\uD7FF`;

/**
 * What follows "https://", as a pattern. Punctuation and emoji at its end belong to the sentence, and so does a closing
 * bracket that it hasn't opened.
 */
export const ADDRESS = String.raw`(?:\([^\s()]*\)|\[[^\s[\]]*\]|[^\s)\]"<>—])+(?<=[${LETTERS}/#@$&+=%~|)\]-])`;

type Person = {
  first_name?: string | null;
  last_name?: string | null;
  is_expert?: boolean | null;
  expert_display_name?: string | null;
};

/**
 * Removes characters that change the writing direction, since they would also reverse the text after the name, and the
 * blanks that keyboards leave behind a name.
 */
export const inLine = (name?: string | null) => (name ?? '').replace(/[\u202a-\u202e\u2066-\u2069]/g, '').trim();

/** An expert's own display name, or else "Maya R." */
export function formatName(person?: Person | null): string {
  if (!person) return '';
  const [first_name, last_name] = [inLine(person.first_name), inLine(person.last_name)];
  if (person.is_expert && person.expert_display_name) return inLine(person.expert_display_name);
  const initial = Array.from(last_name)[0] ?? '';
  if (!first_name) return initial;
  return initial ? `${first_name} ${initial}.` : first_name;
}

export const isPrivateGroup = (group?: { groupType?: string | null } | null) =>
  group?.groupType === GroupType.PRIVATE_WITH_CODE;

export function omit<Fields extends object, Name extends keyof Fields>(
  record: Fields | undefined,
  ...names: Name[]
): Omit<Fields, Name> {
  const rest = { ...record } as Fields;
  for (const name of names) delete rest[name];
  return rest;
}

/**
 * Joins the paragraphs of a text that is cut. Otherwise the cut often falls between two of them, where "…" stands alone
 * or follows a full stop.
 */
export const runOn = (text: string) => text.replace(/\s*\n\s*/g, ' ');

const WORD_OR_BLANK = new RegExp(`[${LETTERS}]+(?:['’-][${LETTERS}]+)*|\\s`, 'g');

/** A search without punctuation, except within words such as "self-care" and "don’t". "ADD/ADHD" is two words. */
export const cleanSearch = (search: string) => search.replaceAll('/', ' ').match(WORD_OR_BLANK)?.join('') ?? '';

export const sanitizeString = (text: string) => text.replace(/[^A-Za-z0-9]/gu, ' ').toLowerCase();

export const replacePipeWithUnderscore = (text: string) => text.replaceAll('|', '_');
