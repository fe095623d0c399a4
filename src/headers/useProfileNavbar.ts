import type { EIcon } from '@/design/assets';
import { makeBarStore } from './barStore';

type ProfileNavbarOptions = {
  leftIcon?: EIcon;
  /** Goes back one screen when not given. */
  onBackPress?: () => void;
  /** Without it there is no button at the right end. */
  onRightEndPress?: () => void;
  /** Whether that button can be pressed. */
  valid?: boolean;
  /** What it has sent is on its way. */
  busy?: boolean;
  buttonText?: string;
};

export const profileOptions = makeBarStore<ProfileNavbarOptions>({});

/** Sets the bar above a profile form: `useProfileNavbar({ leftIcon: 'close', valid, onRightEndPress: onSave })`. */
export const useProfileNavbar: (options: ProfileNavbarOptions) => void = profileOptions.useTell;
