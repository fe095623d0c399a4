import type { EIcon } from '@/design/assets';
import type { ColorToken } from '@/design/theme';
import { makeBarStore } from './barStore';
import type { HomeFeedTabs } from './home/homeFeedTabs';

/** How the bar looks. */
type Look = {
  title?: string;
  titleAlign?: 'left' | 'center';
  /** A step of `Text`. */
  titleFontSize?: number;
  bold?: boolean;
  leftIcon?: EIcon;
  rightIcon?: EIcon;
  rightEndIcon?: EIcon;
  navbarBackgroundColor?: ColorToken;
  /** White with a shadow at the top of the page too. */
  alwaysShadow?: boolean;
  /** A count on the right button. */
  badge?: string;
};

/** Replaces parts of the look while the page is scrolled. */
export type StickyNavbarScrollOptions = Look;

export type StickyNavbarOptions = Look & {
  /** Of the bar at the top of the page; a scrolled page has a bar of 65. */
  height?: number;
  /** Marks the title as "NEW" at the top of the page. */
  isBeta?: boolean;

  // A button is there when it has something to do.
  onBackPress?: () => void;
  onRightPress?: () => void;
  onRightEndPress?: () => void;
  /** Of the author, on posts. */
  onMiddlePress?: () => void;

  // Both make it the home screen's bar.
  selectedTab?: HomeFeedTabs;
  onTabPress?: (tab: HomeFeedTabs) => void;
};

export const stickyOptions = makeBarStore<StickyNavbarOptions>({});

/**
 * Says what the bar above this screen shows, whenever the screen is drawn. Several calls on one screen add up.
 * `useStickyNavbar({ title: 'Settings', titleFontSize: 3, onBackPress: goBack })`
 */
export const useStickyNavbar: (options: StickyNavbarOptions) => void = stickyOptions.useTell;
