import { validateZipCode } from '@/base/validators';
import type { ProfileImage } from '@/store/appLifecycle/appLifecycle';

const OTHER = 'Other';
const NONE = 'Prefer not to say';
export const PRONOUNS = ['She/Her/Hers', 'He/Him/His', 'They/Them/Their', OTHER, NONE];

export const MOST_LETTERS = { bio: 300, pronouns: 40 };

/** The fields as the server stores them. */
export type Texts = Record<'first_name' | 'last_name' | 'zip_code' | 'pronouns' | 'bio', string>;
/**
 * `choice`: the chosen pronouns, or "Other" for the text in `pronouns`. `image`: a new picture, or "NONE" to remove it.
 */
export type Form = Texts & { choice: string; image: ProfileImage };

function whichPronouns(pronouns: string) {
  if (!pronouns.trim()) return NONE;
  return PRONOUNS.includes(pronouns) ? pronouns : OTHER;
}

export const isOther = ({ choice }: Form) => choice === OTHER;

export const makeForm = ({ first_name, last_name, zip_code, pronouns, bio }: Texts): Form => ({
  first_name,
  last_name,
  zip_code,
  pronouns,
  bio,
  choice: whichPronouns(pronouns),
  image: {},
});

/** The value to store. Without a choice it doesn't change. */
function pronounsOf(form: Form, stored: string) {
  if (isOther(form)) return form.pronouns;
  if (!form.choice) return stored;
  return form.choice === NONE ? '' : form.choice;
}

/** What differs from the texts that the form was filled with. Spaces at the ends don't count as changes. */
export function compare(filled: Texts, form: Form) {
  const now: Texts = { ...form, pronouns: pronounsOf(form, filled.pronouns) };
  const names = ['pronouns', 'first_name', 'last_name', 'zip_code', 'bio'] as const;
  const changed = names.filter((name) => now[name].trim() !== filled[name].trim());
  return Object.fromEntries(changed.map((name) => [name, now[name]])) as Partial<Texts>;
}

const blank = (what: string) => `${what} must be at least one letter`;

/** The message below each field, or null. */
export const findErrors = ({ first_name, last_name, zip_code }: Texts) => ({
  first_name: first_name.trim() ? null : blank('First name'),
  last_name: last_name.trim() ? null : blank('Last name'),
  zip_code: validateZipCode(zip_code).message,
});

export const validateState = (form: Form) =>
  Object.values(findErrors(form)).every((error) => !error) &&
  form.bio.trim().length <= MOST_LETTERS.bio &&
  (!isOther(form) || form.pronouns.trim().length <= MOST_LETTERS.pronouns);
