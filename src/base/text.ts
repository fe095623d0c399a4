import { GroupType } from './enums';

type Person = {
  first_name?: string | null;
  last_name?: string | null;
  is_expert?: boolean | null;
  expert_display_name?: string | null;
};

/** Removes characters that change the writing direction: they would also reverse the text after the name. */
export const inLine = (name?: string | null) => (name ?? '').replace(/[\u202a-\u202e\u2066-\u2069]/g, '');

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

export const sanitizeString = (text: string) => text.replace(/[^A-Za-z0-9]/gu, ' ').toLowerCase();

export const replacePipeWithUnderscore = (text: string) => text.replaceAll('|', '_');
