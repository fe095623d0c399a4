/*
 * Turns the server's record of the signed-in user into the shape the app uses, and remembers the
 * result. `mapUser` has a query's record cleaned and returns the same object as before when the
 * content is unchanged. A record that is null or refused yields undefined and leaves the last
 * loaded user in place. That memory lives at module level and is not emptied at sign-out, so
 * whoever reads it must compare the id first.
 */
import { isDevReason } from '@/base/devReasons';
import { build, optional, refuse, required } from '@/base/mapper';
import { logAuthEvent } from '@/store/auth/authEvents';
import type { AllUserResultFragment, CurrentUserQuery } from '../types';
import { cleanUserV2, type UserProfile } from './userMapper';
import {
  cleanClassificationData,
  cleanCoreActionProgress,
  cleanDemographic,
  cleanNotificationPreferences,
  type ClassificationData,
  type CoreActionProgress,
  type Demographic,
  type NotificationPreferences,
} from './userPartsMapper';

/** The signed-in user. */
export type CurrentUser = Omit<UserProfile, 'expert_bio'> & {
  agreed_to_group_terms_at: string;
  agreed_to_terms_at: string;
  classification_data: ClassificationData;
  core_action_progress: CoreActionProgress;
  dismissed_location_group_recommendation_modal: boolean;
  expert_author_id: string;
  /**
   * An intersection can only narrow a field, so this one is omitted from the profile first and
   * then declared anew.
   */
  expert_bio?: string;
  introduction: string;
  is_child_profile_visible: boolean;
  is_onboarding_complete: boolean;
  is_profile_visible: boolean;
  notification_preferences: NotificationPreferences;
  /** How many notifications the user has not seen. */
  unread: number;
  demographic?: Demographic;
};

const IS_NULL = 'Current User is null';
const IS_INCOMPLETE = 'Current User is missing some essential fields';
const IS_UNCLASSIFIED = 'NO classification data for user';

const clean = build(
  'cleanCurrentUserV2',
  (user: AllUserResultFragment): CurrentUser => {
    // Without a usable profile, as with an empty id, the reason given is the one for the current
    // user.
    const profile = optional(cleanUserV2(user));
    if (!profile) {
      logAuthEvent('warn', { title: IS_INCOMPLETE });
      refuse(IS_INCOMPLETE);
    }
    // The profile is spread first so that the fields below win where names meet, as with
    // `zip_code`.
    return {
      ...profile,
      agreed_to_group_terms_at: user.agreed_to_group_terms_at ?? '',
      agreed_to_terms_at: user.agreed_to_terms_at ?? '',
      classification_data: required(cleanClassificationData(user.classification_data), IS_UNCLASSIFIED),
      core_action_progress: cleanCoreActionProgress(user.core_action_progress),
      dismissed_location_group_recommendation_modal: user.dismissed_location_group_recommendation_modal ?? false,
      expert_author_id: user.expert_author_id ?? '',
      expert_bio: optional(user.expert_bio),
      introduction: user.introduction ?? '',
      is_child_profile_visible: user.is_child_profile_visible ?? false,
      is_onboarding_complete: user.is_onboarding_complete ?? false,
      is_profile_visible: user.is_profile_visible ?? false,
      notification_preferences: cleanNotificationPreferences(user.notification_preferences),
      unread: user.unseen_notifications_count ?? 0,
      zip_code: user.zip_code ?? '',
      demographic: cleanDemographic(user.demographic),
    };
  },
  IS_NULL,
);

export function cleanCurrentUserV2(user?: AllUserResultFragment | null) {
  if (user === null) logAuthEvent('trace', { title: IS_NULL });
  return clean(user);
}

// Keeps one object for the same content, so that refetches don't redraw the screens.
const held = new Map<string, CurrentUser>();
const mapped = new WeakMap<object, CurrentUser>(); // each drawing of the provider maps the same record
let lastLoaded: CurrentUser | undefined;
export const lastLoadedUser = () => lastLoaded;

export function mapUser({ data }: { data?: CurrentUserQuery }) {
  const record = data?.currentUser;
  const known = record && mapped.get(record);
  // A known record skips the cleaning but still has to become the last loaded user, since another
  // one may have been mapped in between.
  if (known) return (lastLoaded = known);
  // Comes before the check for a record so that a null user is still logged.
  const user = cleanCurrentUserV2(record);
  if (!record || !user || isDevReason(user)) return undefined;
  // Serves as the key: a refetch that brings equal fields in a new record gives the same text, and
  // so the older object.
  const content = JSON.stringify(user);
  lastLoaded = held.get(content) ?? user;
  held.set(content, lastLoaded);
  mapped.set(record, lastLoaded);
  return lastLoaded;
}
