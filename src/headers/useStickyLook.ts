import { useRoute } from '@react-navigation/native';
import { theme } from '@/design/theme';
import { homeHeights } from './home/HomeHeader';
import { scrolledLook, useScrollState } from './useStickyDidScroll';
import { stickyOptions, type StickyNavbarOptions } from './useStickyNavbar';

const defaults = {
  title: '',
  titleAlign: 'left',
  titleFontSize: 1,
  bold: true,
  leftIcon: 'back_arrow',
  rightIcon: 'settings',
  rightEndIcon: 'search',
  navbarBackgroundColor: 'colorBackgroundPageCreamLite',
  height: 65,
} satisfies StickyNavbarOptions;

const tabRoots = new Set(['HomeScreen', 'CommunityScreen', 'ResourcesScreen', 'ProfileScreen', 'LandingPage']);

/** The home screen's part of the options, when it is complete. */
function findHome({ title = '', selectedTab, onTabPress, onRightPress, onRightEndPress, badge }: StickyNavbarOptions) {
  if (selectedTab && onTabPress && onRightPress && badge)
    return { title, selectedTab, onTabPress, onRightPress, onRightEndPress, badge };
}

/** What the screen has said about its bar, as it counts now. A tertiary bar always looks as on a scrolled page. */
export function useStickyLook(tertiary: boolean) {
  const options = { ...defaults, ...stickyOptions.useFacts() };
  const whileScrolled = scrolledLook.useFacts();
  const state = useScrollState();
  const isSpecial = tabRoots.has(useRoute().name);

  const home = findHome(options);
  const scrolled = state.scrolled || tertiary;
  const look = scrolled ? { ...options, ...whileScrolled } : options;
  const isRaised = scrolled || look.alwaysShadow;
  const {
    atTop,
    scrolled: low,
    wave,
  } = home ? homeHeights : { atTop: options.height, scrolled: defaults.height, wave: 0 };
  return {
    ...look,
    home,
    scrolled,
    isSpecial,
    isRaised,
    backgroundColor: isRaised ? theme.colorStaticWhite : theme[look.navbarBackgroundColor],
    /** The user reads on and needs the room. */
    isAway: state.scrolled && state.direction === 'down' && !tertiary && !home,
    height: scrolled ? low : atTop,
    fullHeight: Math.max(atTop, low),
    /** Hangs below the bar at the top of the page. */
    wave,
  };
}

export type StickyLook = ReturnType<typeof useStickyLook>;
