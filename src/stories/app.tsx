import { NoContentScreen } from '@/screens/app/noContent/NoContentScreen';
import { TrackingScreen } from '@/screens/app/tracking/TrackingScreen';
import { ChangeEmailScreen } from '@/screens/auth/changeEmail/ChangeEmailScreen';
import { ChangePasswordScreen } from '@/screens/auth/changePassword/ChangePasswordScreen';
import { ForgotConfirmScreen } from '@/screens/auth/forgot/ForgotConfirmScreen';
import { ForgotScreen } from '@/screens/auth/forgot/ForgotScreen';
import { JoinCommunity } from '@/screens/auth/join/JoinCommunity';
import { EmailSignInScreen } from '@/screens/auth/signIn/EmailSignInScreen';
import { SignUpFirstScreen } from '@/screens/auth/signUp/SignUpFirstScreen';
import { NotificationsAlertScreen } from '@/screens/notifications/NotificationsAlertScreen';
import { NotificationSettingsScreen } from '@/screens/notifications/NotificationSettingsScreen';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import { After } from './After';
import { storiesOf } from './registry';

const app = storiesOf('App')
  .add('NoContentScreen', () => <NoContentScreen />)
  .add('TrackingScreen', () => (
    <After actions={[appLifecycleActions.setTrackingStatus('not-determined')]}>
      <TrackingScreen />
    </After>
  ));

const forMembers = { ChangeEmailScreen, ChangePasswordScreen, NotificationsAlertScreen, NotificationSettingsScreen };
for (const [name, Screen] of Object.entries(forMembers)) app.add(name, () => <Screen />);

const forGuests = { EmailSignInScreen, ForgotConfirmScreen, ForgotScreen, JoinCommunity, SignUpFirstScreen };
for (const [name, Screen] of Object.entries(forGuests))
  app.add(name, () => (
    <After actions={[authActions.replaceState({ type: 'auth_state_not_signed_in' })]}>
      <Screen />
    </After>
  ));
