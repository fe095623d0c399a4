import type { EIcon } from '@/design/assets';
import type { ColorToken } from '@/design/theme';
import { makeBarStore } from './barStore';
import type { HomeFeedTabs } from './home/homeFeedTabs';

type Look = {
  title?: string;
  titleAlign?: 'left' | 'center';
  /** A `size` of `Text`. */
  titleFontSize?: number;
  isTitleShared?: boolean;
  bold?: boolean;
  leftIcon?: EIcon;
  rightIcon?: EIcon;
  rightEndIcon?: EIcon;
  navbarBackgroundColor?: ColorToken;
  /** White with a shadow even at the top of the page. */
  alwaysShadow?: boolean;
  /** A count on the right button. */
  badge?: string;
};

/** Replaces parts of the look while the page is scrolled. */
export type StickyNavbarScrollOptions = Look;

export type StickyNavbarOptions = Look & {
  /** At the top of the page; on a scrolled page the bar is 65 high. */
  height?: number;
  /** Marks the title as "NEW" at the top of the page. */
  isBeta?: boolean;

  // A button shows only if its handler is set.
  onBackPress?: () => void;
  onRightPress?: () => void;
  onRightEndPress?: () => void;
  /** A press on a post's author. */
  onMiddlePress?: () => void;

  // Setting both makes it the home screen's bar.
  selectedTab?: HomeFeedTabs;
  onTabPress?: (tab: HomeFeedTabs) => void;
};

export const stickyOptions = makeBarStore<StickyNavbarOptions>({});

/**
 * Sets what the bar above this screen shows; several calls on one screen are merged.
 * `useStickyNavbar({ title: 'Settings', titleFontSize: 3, onBackPress: goBack })`
 */
export const useStickyNavbar: (options: StickyNavbarOptions) => void = stickyOptions.useTell;
