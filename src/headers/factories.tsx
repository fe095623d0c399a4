import type { StackNavigationOptions } from '@react-navigation/stack';
import { CreateAPostNavBar } from './CreateAPostNavBar';
import { PostStickyNavbar } from './PostStickyNavbar';
import { ProfileNavbar } from './ProfileNavbar';
import { RequestNavbar } from './RequestNavbar';
import { ResourceNavbar } from './ResourceNavbar';
import { SearchNavbar } from './SearchNavbar';
import { SimpleNavbar } from './SimpleNavbar';
import { StickyNavbar } from './StickyNavbar';

// For a route's option `header`. Sticky bars and `postNavBar` lie over their screen and need `under`; the others don't.

export const stickyNavBarDefault = () => <StickyNavbar />;
/** Never hides, and always looks as on a scrolled page. */
export const stickyNavBarTertiary = () => <StickyNavbar tertiary />;
export const postNavBar = () => <PostStickyNavbar />;
export const profileNavBar = ({ options }: { options: { headerTitle?: unknown } }) => (
  <ProfileNavbar title={typeof options.headerTitle === 'string' ? options.headerTitle : ''} />
);
export const simpleNavBar = () => <SimpleNavbar />;
export const searchNavBar = () => <SearchNavbar />;
export const createAPostNavBar = () => <CreateAPostNavBar />;
export const requestNavBar = () => <RequestNavbar />;
export const resourceNavBar = () => <ResourceNavbar />;

/** Lets the bar lie over its screen. */
export const under = (header: StackNavigationOptions['header']) => ({
  header,
  headerShown: true,
  headerTransparent: true,
});
