import type { StackNavigationOptions } from '@react-navigation/stack';
import { CreateAPostNavBar } from './CreateAPostNavBar';
import { PostStickyNavbar } from './PostStickyNavbar';
import { ProfileNavbar } from './ProfileNavbar';
import { RequestNavbar } from './RequestNavbar';
import { ResourceNavbar } from './ResourceNavbar';
import { SearchNavbar } from './SearchNavbar';
import { SimpleNavbar } from './SimpleNavbar';
import { StickyNavbar } from './StickyNavbar';

// For a route's option `header`. The sticky bars lie over their screen, the others stand above it:
// leave `headerTransparent` off.

export const stickyNavBarDefault = () => <StickyNavbar />;
/** Looks as on a scrolled page from the start, and stays. */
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

/** The options of a route whose bar lies over its screen. */
export const under = (header: StackNavigationOptions['header']) => ({
  header,
  headerShown: true,
  headerTransparent: true,
});
