import type { MenuItem } from '../menu/Menu';
import { MenuScreen } from '../menu/MenuScreen';

const items: MenuItem[] = [
  {
    text: 'Public information',
    description: 'Change your name, profile picture, location, pronouns, or bio.',
    route: 'PublicInformationScreen',
  },
  {
    text: 'Role',
    description: 'Tell us about yourself so we can recommend groups, experts, and resources to you.',
    route: 'NewRoleScreen',
  },
  {
    text: 'Topics you follow',
    description: 'Update your topics so you can see more of what you like and less of what you don’t.',
    route: 'TopicsYouFollowScreen',
    divider: false,
  },
].map((item) => ({ ...item, textSize: 'Large' }) as MenuItem);

export const YourProfileScreen = () => <MenuScreen title="Your profile" items={items} />;
