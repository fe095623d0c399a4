import type { EIcon } from '@/design/assets';
import { makeBarStore } from './barStore';

export type ProfileNavbarOptions = {
  leftIcon?: EIcon;
  /** Goes back one screen when not given. */
  onBackPress?: () => void;
  /** The button at the right end is there when it has something to do… */
  onRightEndPress?: () => void;
  /** …and takes presses when this is true. */
  valid?: boolean;
  buttonText?: string;
};

export const profileOptions = makeBarStore<ProfileNavbarOptions>({});

/** Says what the bar above a form does: `useProfileNavbar({ leftIcon: 'close', valid, onRightEndPress: onSave })`. */
export const useProfileNavbar: (options: ProfileNavbarOptions) => void = profileOptions.useTell;
