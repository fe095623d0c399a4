import { Linking } from 'react-native';
import { appVersion, buildNumber } from '@/platform/device';
import { AppCloudConfigurations } from '@/services/configuration';
import { settings } from '@/services/settings';
import { StorybookOverrides } from '@/design/spinner/AnimatedSpinner';
import { useSignOut } from '@/store/auth/AuthHooks';
import { useASelector } from '@/store/useASelector';
import type { MenuItem } from '../menu/Menu';

const writeToUs = () => Linking.openURL(`mailto:${settings.contactEmail}`).catch(() => {}); // a phone may have no mail app

export const SETTINGS_ITEMS: MenuItem[] = [
  { text: 'Manage account', icon: 'profile_tab', route: 'ManageAccountScreen' },
  { text: 'Notifications', icon: 'union', route: 'NotificationSettingsScreen' },
  { text: 'Community guidelines', icon: 'shield', page: '/community-member-guidelines' },
  { text: 'Contact us', icon: 'messaging', accessibilityHint: 'Opens mail app', onPress: () => void writeToUs() },
  { text: 'Privacy policy', icon: 'lock', page: '/privacy-policy' },
  { text: 'Terms of use', icon: 'paper', page: '/terms-of-use' },
];

/** Also names the identity provider if it isn't the production one, so that testers see where they are. */
function formatVersion(authUrl: string) {
  if (StorybookOverrides.isStorybook) return '42.42.42 (42) (storybook)';
  const version = `${appVersion} (${buildNumber})`;
  return authUrl === AppCloudConfigurations.prod.authZeroConfig.domain ? version : `${version} (${authUrl})`;
}

export function useFooter() {
  const { signOut } = useSignOut();
  const authUrl = useASelector(({ auth }) => auth.authUrl);
  const logOut: MenuItem = { text: 'Log out', icon: 'logout', onPress: signOut };
  return { logOut, version: formatVersion(authUrl) };
}
