import { formatName } from '@/base/text';
import { useUser } from '@/data/user/currentUser';
import { Text } from '@/design/Text';
import { useMergeNavigation } from '@/navigation/hooks';
import { useAuthAction } from '@/store/auth/auth';
import { PlainButton, PlainPage } from '../rootStack/PlainPage';

const links = [
  ['Notifications', 'NotificationsScreen'],
  ['Notification settings', 'NotificationSettingsScreen'],
  ['Change email', 'ChangeEmailScreen'],
  ['Change password', 'ChangePasswordScreen'],
] as const;

/** Links to the parts of the profile that exist, until the profile screen is built. */
export function ProfilePage() {
  const { user } = useUser();
  const { navigate } = useMergeNavigation();
  const logout = useAuthAction('logout');
  return (
    <PlainPage title="Profile">
      {user && <Text size={3}>{formatName(user)}</Text>}
      {links.map(([label, route]) => (
        <PlainButton key={route} label={label} onPress={() => navigate(route)} />
      ))}
      <PlainButton label="Sign out" onPress={() => logout('user-initiated')} />
    </PlainPage>
  );
}
