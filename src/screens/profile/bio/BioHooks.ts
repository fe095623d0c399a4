/*
 * Chooses what a bio card shows from the member's profile and, for their own card, the picture
 * held in the store.
 */
import { formatName } from '@/base/text';
import type { UserProfile } from '@/data/user/userMapper';
import { useASelector } from '@/store/useASelector';

export type BioProps = {
  user?: Partial<UserProfile>;
  /** The signed-in member's own card. */
  isCurrentUser?: boolean;
};

/**
 * Skips empty parts, so no separator is left over: without city and state, the subtitle is just
 * "she/her".
 */
const join = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

export function useBio({ user = {}, isCurrentUser = false }: BioProps) {
  const { is_expert: isExpert = false, is_moderator = false, city, state, pronouns, picture = '' } = user;
  const held = useASelector(({ appLifecycle }) => appLifecycle.image.path);
  // An empty path and 'NONE' both mean that no picture is held, so the profile's own is used.
  const ownPicture = held && held !== 'NONE' ? held : picture;
  return {
    isExpert,
    is_moderator,
    name: formatName(user),
    subtitle: join(' • ', join(', ', city, state), pronouns),
    bio: (isExpert && !isCurrentUser ? user.expert_bio : user.bio) ?? '',
    picture: isCurrentUser ? ownPicture : picture,
  };
}
