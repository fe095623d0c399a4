import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AutocompleteList } from '@/cards/write/AutocompleteList';
import type { TagSuggestion } from '@/data/group/tagSearchMapper';
import { ProfileUpload } from '@/design/ProfileUpload';
import { SignUpFooter } from '@/design/SignUpFooter';
import { theme } from '@/design/theme';
import { TEST_MINIMAL_GROUP } from '@/devtools/records/groups';
import { TEST_USER } from '@/devtools/records/people';
import { Feedback } from '@/screens/app/feedback/FeedbackModal';
import { NoContentScreen } from '@/screens/app/noContent/NoContentScreen';
import { Rating } from '@/screens/app/rating/RatingModal';
import { TrackingScreen } from '@/screens/app/tracking/TrackingScreen';
import { ChangeEmailScreen } from '@/screens/auth/changeEmail/ChangeEmailScreen';
import { ChangePasswordScreen } from '@/screens/auth/changePassword/ChangePasswordScreen';
import { ForgotCodeScreen } from '@/screens/auth/forgot/ForgotCodeScreen';
import { ForgotConfirmScreen } from '@/screens/auth/forgot/ForgotConfirmScreen';
import { ForgotScreen } from '@/screens/auth/forgot/ForgotScreen';
import { JoinCommunity } from '@/screens/auth/join/JoinCommunity';
import { EmailSignInScreen } from '@/screens/auth/signIn/EmailSignInScreen';
import { SignUpFirstScreen } from '@/screens/auth/signUp/SignUpFirstScreen';
import { NotificationsAlertScreen } from '@/screens/notifications/NotificationsAlertScreen';
import { NotificationSettingsScreen } from '@/screens/notifications/NotificationSettingsScreen';
import { TurnOnNotificationsModal } from '@/screens/notifications/TurnOnNotificationsModal';
import { appLifecycleActions, type ProfileImage } from '@/store/appLifecycle/appLifecycle';
import { authActions } from '@/store/auth/auth';
import './community';
import { designStories } from './design';
import './exercises';
import './exerciseScreens';
import './feed';
import './groups';
import './headers';
import './profile';
import { storiesOf } from './registry';
import './resources';
import { Testable } from './surroundings';

const press = () => {};

type Prepared = { action: { type: string }; children: ReactNode };

function Dispatched({ action, children }: Prepared) {
  const { dispatch } = useStore();
  useState(() => dispatch(action));
  return children;
}

/** Gives a story a store of its own, in which something has happened already. */
const After = (props: Prepared) => (
  <Testable store>
    <Dispatched {...props} />
  </Testable>
);

const page = { pages: 4, onPress: press };

function UploadStory() {
  const [image, setImage] = useState<ProfileImage>({});
  return <ProfileUpload title="Choose a profile picture" image={image} setImage={setImage} />;
}

storiesOf('Components')
  .add('ProfileUpload', () => (
    <View style={styles.upload}>
      <UploadStory />
    </View>
  ))
  .add('SignUpFooter', () => (
    <>
      <SignUpFooter {...page} pageIndex={2} nextButtonEnabled />
      <SignUpFooter {...page} pageIndex={1} nextButtonEnabled={false} />
      <SignUpFooter {...page} pageIndex={3} nextButtonEnabled skip />
    </>
  ));

storiesOf('Screens')
  .add('ForgotCode', () => <ForgotCodeScreen />)
  .add('TurnOnNotificationsModal', () => <TurnOnNotificationsModal />);

storiesOf('Rating')
  .add('RatingModal', () => <Rating onAgree={press} onDisagree={press} />)
  .add('FeedbackModal', () => <Feedback input={{}} button={{ onPress: press }} />);

const suggestions: TagSuggestion[] = [
  { type: 'User', item: TEST_USER, subscribed: false },
  { type: 'User', item: { ...TEST_USER, id: '2' }, subscribed: true },
  { type: 'Group', item: TEST_MINIMAL_GROUP, subscribed: false },
];

storiesOf('Tagging')
  .add('AutocompleteList', () => <AutocompleteList show items={suggestions} total={3} onPress={press} />)
  .add('AutocompleteListOver4', () => (
    <AutocompleteList
      show
      items={suggestions.toSpliced(2, 0, { type: 'User', item: { ...TEST_USER, id: '3' }, subscribed: true })}
      total={10}
      onPress={press}
    />
  ));

const app = storiesOf('App')
  .add('NoContentScreen', () => <NoContentScreen />)
  .add('TrackingScreen', () => (
    <After action={appLifecycleActions.setTrackingStatus('not-determined')}>
      <TrackingScreen />
    </After>
  ));

const forMembers = { ChangeEmailScreen, ChangePasswordScreen, NotificationsAlertScreen, NotificationSettingsScreen };
for (const [name, Screen] of Object.entries(forMembers)) app.add(name, () => <Screen />);

const forGuests = { EmailSignInScreen, ForgotConfirmScreen, ForgotScreen, JoinCommunity, SignUpFirstScreen };
for (const [name, Screen] of Object.entries(forGuests))
  app.add(name, () => (
    <After action={authActions.replaceState({ type: 'auth_state_not_signed_in' })}>
      <Screen />
    </After>
  ));

const design = storiesOf('Design');
for (const [name, Drawing] of Object.entries(designStories)) design.add(name, () => <Drawing />);

const styles = StyleSheet.create({
  upload: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: theme.colorStaticWhite },
});
