import { act, fireEvent, screen } from '@testing-library/react-native';
import { OnboardingStackEnum as Steps } from '@/navigation/routes';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { newOnboardingActions } from '@/store/newOnboarding/newOnboarding';
import { notificationActions } from '@/store/notification/notification';
import { control, renderAs } from '@test/app';
import { IntroductionPreviewScreen } from './introduction/IntroductionPreviewScreen';
import { ConnectedNotificationsScreen } from './notifications/ConnectedNotificationsScreen';
import { OnboardingProfileScreen } from './profile/OnboardingProfileScreen';
import { RoleScreen } from './role/RoleScreen';
import { OnboardingWelcomeScreen } from './welcome/OnboardingWelcomeScreen';

const press = (name: string | RegExp) =>
  fireEvent.press(screen.getByRole(name === 'Next' ? 'button' : 'checkbox', { name }));

test('a picture from the sign-up that never reached the server no longer shows as the member’s, who is told', async () => {
  const { store, settle } = await renderAs('anjali', <OnboardingWelcomeScreen />);
  await control('rules', { operation: 'UploadProfilePicture', status: 500 });
  act(() => void store.dispatch(appLifecycleActions.setImage({ path: 'me.jpg' })));
  await settle(() => fireEvent.press(screen.getByRole('button', { name: 'OK' })));
  expect(store.getState().appLifecycle.image).toEqual({});
  screen.getByText(/^We couldn’t save your picture/);
});

test('both names stay when the phone fills them in at once', async () => {
  await renderAs('anjali', <OnboardingProfileScreen />);
  const fields = ['first name', 'last name'].map((name) => screen.getByLabelText(name));
  act(() => fields.forEach(({ props }, index) => props.onChangeText(['Robin', 'Sample'][index])));
  screen.getByDisplayValue('Robin');
  screen.getByDisplayValue('Sample');
});

test('the tags of an introduction can be left out, one by one or all', async () => {
  const { store, settle, navigation } = await renderAs('anjali', null, {
    [Steps.IntroductionPreviewOnboardingScreen]: IntroductionPreviewScreen,
    [Steps.ConnectedNotifications]: () => null,
  });
  const { merge, onSelectInterests } = newOnboardingActions;
  store.dispatch(merge({ type: 'educator', educator: { students_challenges: ['MATH'] } }));
  store.dispatch(onSelectInterests(['LIFE_AT_HOME']));
  store.dispatch(merge({ type: 'introduction', introduction: 'Hello' }));
  await settle(() => navigation.navigate(Steps.IntroductionPreviewOnboardingScreen));

  const consent = /^Yes, I’m OK/;
  const after = async (...names: (string | RegExp)[]) => {
    names.forEach(press);
    await settle(() => press('Next'));
    act(() => navigation.goBack());
    return store.getState().newOnboarding.introductionTopics.map(({ name }) => name);
  };
  expect(await after()).toEqual(['educator', 'math', 'life at home']);
  expect(await after('math')).toEqual(['educator', 'life at home']);
  expect(await after(consent)).toEqual([]);
  expect(await after('math')).toEqual(['math']);
  expect(await after(consent, consent)).toEqual(['educator', 'math', 'life at home']);
});

test('the notifications step moves on by itself only while it is on top', async () => {
  const { store, settle, navigation } = await renderAs('anjali', null, {
    [Steps.ConnectedNotifications]: ConnectedNotificationsScreen,
    [Steps.CommunityGuidelinesScreen]: () => null,
    WebviewScreen: () => null,
  });
  const tell = (registered: string) =>
    settle(() => store.dispatch(notificationActions.isRegisteredForRemoteNotifications({ registered })));
  const top = () => navigation.getCurrentRoute();
  await settle(() => navigation.navigate(Steps.ConnectedNotifications));
  await tell('granted');
  expect(top()?.name).toBe(Steps.ConnectedNotifications); // the member hasn't asked for notifications yet
  await tell('denied');
  await settle(() => press('Next'));
  await settle(() => navigation.navigate('WebviewScreen'));
  await tell('granted');
  expect(top()?.name).toBe('WebviewScreen');

  await settle(() => navigation.goBack());
  await tell('blocked');
  expect(top()).toMatchObject({ name: Steps.CommunityGuidelinesScreen, params: { skippedNotifications: true } });
});

test('the profile shows the role and its detail, and changes neither', async () => {
  await control('members/anjali', { demographic: { role: 'EDUCATOR', educator: { class_grade: 'COLLEGE' } } });
  await renderAs('anjali', <RoleScreen />);
  fireEvent.press(screen.getByText('here for me'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('an educator');
  expect(screen.getByText('College')).toBeTruthy();
});
