import { useRef, useState } from 'react';
import { omit } from '@/base/text';
import { useUpdateUser, useUser } from '@/data/user/currentUser';
import { useToast } from '@/design/ToastProvider';

const FAILED = 'We’re having trouble saving this change right now. Please try again later.';

const all = (value: boolean) => ({
  push: value,
  show_expert_activity: value,
  show_comments_and_replies: value,
  show_group_activity: value,
  show_announcements: value,
});
export type Preferences = ReturnType<typeof all>;
export const ALL_ON = all(true);
export const ALL_OFF = all(false);

/** The member's notification preferences. A change shows at once, and is undone with a message if saving fails. */
export function usePreferences() {
  const { user } = useUser();
  const updateUser = useUpdateUser();
  const showToast = useToast();
  const [choice, setChoice] = useState<Preferences>();
  const latest = useRef<Preferences>(undefined);
  const writing = useRef(Promise.resolve(false));

  const write = async (id: string, next: Preferences) => {
    if (latest.current !== next) return false; // a later choice includes this one
    let isSaved = true;
    await updateUser({ variables: { id, user: { notification_preferences: next } } }).catch(() => {
      isSaved = false;
    });
    if (latest.current !== next) return false;
    setChoice(undefined); // show the user's record again
    if (!isSaved) showToast(FAILED);
    return isSaved;
  };

  /**
   * Returns whether this choice was saved and is still the latest. Writes run one after another, so that the last one
   * wins.
   */
  const save = async (next: Preferences) => {
    if (!user) return false;
    setChoice(next);
    latest.current = next;
    writing.current = writing.current.then(() => write(user.id, next));
    return writing.current;
  };

  const saved = user ? omit(user.notification_preferences, 'email', 'email_frequency') : ALL_OFF;
  return { preferences: choice ?? saved, save };
}
