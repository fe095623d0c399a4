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

/** The options of the home screen's bar; nothing unless all are set. */
function findHome({ title = '', selectedTab, onTabPress, onRightPress, onRightEndPress, badge }: StickyNavbarOptions) {
  if (selectedTab && onTabPress && onRightPress && badge)
    return { title, selectedTab, onTabPress, onRightPress, onRightEndPress, badge };
}

/** How the bar looks at the current scroll position. A tertiary bar always looks as on a scrolled page. */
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
    /** Hidden while the user scrolls down. */
    isAway: state.scrolled && state.direction === 'down' && !tertiary && !home,
    height: scrolled ? low : atTop,
    fullHeight: Math.max(atTop, low),
    /** The height of the wave below the home screen's bar. */
    wave,
  };
}

export type StickyLook = ReturnType<typeof useStickyLook>;
