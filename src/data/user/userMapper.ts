import type { UserClassification } from '@/base/enums';
import { build, cleanArray, optional, required } from '@/base/mapper';
import { cleanMinimalGroupV2, type MinimalGroup } from '../group/groupMapper';
import type { UserFragment } from '../types';

/** A member as lists, authors and suggestions for mentions show them. */
export type UserProfile = {
  bio: string;
  pronouns: string;
  city: string;
  classifications: UserClassification[];
  email: string;
  expert_bio: string;
  expert_display_name?: string;
  first_name: string;
  id: string;
  is_expert: boolean;
  last_name: string;
  picture?: string;
  state: string;
  title: string;
  zip_code: string;
  is_moderator: boolean;
  expert_group?: MinimalGroup;
  is_internal_expert: boolean;
};

/** A member in short. Only experts have the expert fields. */
export type SimplifiedUser = {
  first_name: string;
  id: string;
  title: string;
  is_expert: boolean;
  last_name: string;
  picture?: string;
  is_moderator: boolean;
  is_internal_expert?: boolean;
  expert_bio?: string;
  expert_display_name?: string;
  expert_group?: MinimalGroup;
  city?: string;
  state?: string;
};

/** The common fields of users and public profiles. Each document asks for some of them. */
export type UserInput = { __typename?: string; id: string } & Partial<Omit<UserFragment, '__typename' | 'id'>>;
type Users = readonly (UserInput | null)[] | null;

export const cleanUserV2 = build('cleanUserV2', (user: UserInput): UserProfile | undefined => {
  const expert_group =
    user.expert_group && required(cleanMinimalGroupV2(user.expert_group), 'NO valid expert_group for user');
  if (!user.id) return undefined;
  return {
    bio: user.bio ?? '',
    pronouns: user.pronouns ?? '',
    city: user.city ?? '',
    classifications: (user.classifications ?? []).filter((classification) => classification !== null),
    email: user.email ?? '',
    expert_bio: user.expert_bio ?? '',
    expert_display_name: optional(user.expert_display_name),
    first_name: user.first_name ?? '',
    id: user.id,
    is_expert: user.is_expert ?? false,
    last_name: user.last_name ?? '',
    picture: optional(user.picture),
    state: user.state ?? '',
    title: user.title ?? '',
    zip_code: (user.__typename === 'User' && user.zip_code) || '',
    is_moderator: user.is_moderator ?? false,
    expert_group: optional(expert_group),
    is_internal_expert: user.is_internal_expert ?? false,
  };
});

/** Skips entries that are null or have no id. */
export const cleanUsersV2 = (users?: Users) =>
  cleanArray(
    cleanUserV2,
    users?.filter((user) => user !== null),
  );

const expertFields = (user: UserInput) => ({
  is_internal_expert: optional(user.is_internal_expert),
  expert_bio: optional(user.expert_bio),
  expert_display_name: optional(user.expert_display_name),
  expert_group: optional(cleanMinimalGroupV2(user.expert_group)),
});

function dropAbsent<Fields extends object>(record: Fields) {
  for (const name in record) if (record[name] === undefined) delete record[name];
  return record;
}

export const cleanSimplifiedUserV2 = build('cleanSimplifiedUserV2', (user: UserInput): SimplifiedUser =>
  dropAbsent({
    first_name: user.first_name ?? '',
    id: required(user.id, 'no id'),
    title: user.title ?? '',
    is_expert: user.is_expert ?? false,
    last_name: user.last_name ?? '',
    picture: optional(user.picture),
    is_moderator: user.is_moderator ?? false,
    ...(user.is_expert && expertFields(user)),
    city: optional(user.city),
    state: optional(user.state),
  }),
);

export const cleanSimplifiedUsersV2 = (users?: Users) => cleanArray(cleanSimplifiedUserV2, users);
