import { useUser } from '@/data/user/currentUser';
import type { MenuItem } from '../menu/Menu';
import { MenuScreen } from '../menu/MenuScreen';

const email: MenuItem = { text: 'Change email', route: 'ChangeEmailScreen' };
const password: MenuItem = { text: 'Change password', route: 'ChangePasswordScreen' };
const remove: MenuItem = { text: 'Delete account', route: 'DeleteAccountScreen' };

export function ManageAccountScreen() {
  const { user } = useUser();
  // Other ids belong to members who sign in with a social account and have no password here.
  const hasPassword = user?.id.startsWith('auth0|');
  return <MenuScreen title="Manage account" items={hasPassword ? [email, password, remove] : [email, remove]} />;
}
