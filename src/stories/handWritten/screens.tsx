/*
 * Registers full-screen stories from one table, in which each entry names a screen, its route
 * params and its navigation options. Small builder functions fill in entries for onboarding steps,
 * groups, join requests and restricted errors, so that table rows state only what differs. The
 * loop at the end turns each entry into a story. Screens are rendered without props there, so
 * their data has to come through the route, or from a wrapper component that supplies it.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { RestrictedErrorEnum } from '@/cards/group/restricted';
import { TEST_MINIMAL_EXPERT_GROUP, TEST_MINIMAL_GROUP } from '@/devtools/records/groups';
import { makePost, TEST_SIMPLIFIED_TOPICS_POST } from '@/devtools/records/posts';
import {
  postNavBar,
  profileNavBar,
  requestNavBar,
  resourceNavBar,
  stickyNavBarDefault,
  stickyNavBarTertiary,
  under,
} from '@/headers/factories';
import { OnboardingStackEnum } from '@/navigation/routes';
import { ForgotCodeScreen } from '@/screens/auth/forgot/ForgotCodeScreen';
import { CommunityScreen } from '@/screens/community/CommunityScreen';
import { GroupScreen } from '@/screens/groups/group/GroupScreen';
import { RequestJoinScreen } from '@/screens/groups/join/RequestJoinScreen';
import { RestrictedModal } from '@/screens/groups/join/RestrictedModal';
import { HomeScreen } from '@/screens/home/HomeScreen';
import { TurnOnNotificationsModal } from '@/screens/notifications/TurnOnNotificationsModal';
import { SuccessfulConnectionsComponent } from '@/screens/onboarding/connections/SuccessfulConnectionsScreen';
import { IntroductionModal } from '@/screens/onboarding/fromHome/IntroductionModal';
import { NewOnboardingStack } from '@/screens/onboarding/OnboardingStack';
import { RoleScreen } from '@/screens/onboarding/role/RoleScreen';
import { PostScreen } from '@/screens/posts/post/PostScreen';
import { TipPostScreen } from '@/screens/posts/tip/TipPostScreen';
import { DeleteAccountScreen } from '@/screens/profile/account/DeleteAccountScreen';
import { MissYouModal } from '@/screens/profile/account/MissYouModal';
import { MemberProfileScreen } from '@/screens/profile/bio/MemberProfileScreen';
import { BehaviorCoachScreen } from '@/screens/resources/coach/BehaviorCoachScreen';
import { PrintableDownloadsScreen } from '@/screens/resources/printables/PrintableDownloadsScreen';
import { SavedContentScreen } from '@/screens/resources/saved/SavedContentScreen';
import { newOnboardingActions } from '@/store/newOnboarding/newOnboarding';
import { After } from '../After';
import { storiesOf } from '../registry';
import { closedGroup } from './components';

/**
 * What takes holds becomes the route's initialParams. The other optional fields are handed on as
 * they are, and are undefined when an entry leaves them out.
 */
type Entry = { screen: ComponentType; takes?: object; options?: StackNavigationOptions; skipSnapshotTest?: boolean };

/** A step of the onboarding, with the stack that holds it. */
const step = (name: keyof typeof OnboardingStackEnum, params?: object, screen = NewOnboardingStack): Entry => ({
  screen,
  takes: { screen: OnboardingStackEnum[name], params },
  options: { headerShown: false },
});

/**
 * Answers that a user would have given in earlier steps, for a preview opened directly. Each merge
 * names a type and carries its data under a key of the same name, so the two have to be changed
 * together.
 */
const answers = [
  newOnboardingActions.merge({
    type: 'parent_or_caregiver',
    parent_or_caregiver: { childs_challenges: { __typename: 'ChallengesDiagnoses', diagnoses: ['ADHD', 'DYSLEXIA'] } },
  }),
  newOnboardingActions.onSelectInterests(['LIFE_AT_HOME', 'MANAGING_EMOTIONS']),
  newOnboardingActions.merge({ type: 'introduction', introduction: TEST_SIMPLIFIED_TOPICS_POST.body }),
];
/**
 * Stands in for NewOnboardingStack as the screen of a step, with the answers handed to After
 * around the stack. Being defined at module level, it keeps one identity across renders.
 */
const Answered = () => (
  <After actions={answers}>
    <NewOnboardingStack />
  </After>
);

/**
 * The loop renders screens without props, so this wrapper supplies them. The counts are written by
 * hand and not taken from data: one expert group and one other group match experts and groups of
 * 1.
 */
const Connected = () => (
  <SuccessfulConnectionsComponent
    data={[TEST_MINIMAL_EXPERT_GROUP, TEST_MINIMAL_GROUP]}
    experts={1}
    groups={1}
    members="5K"
    onPress={() => {}}
  />
);

/**
 * Computed once and shared by several entries, so they all hold the same options object; changing
 * it in place for one screen would change it for the others.
 */
const underBar = under(stickyNavBarDefault);
/**
 * When pending is left out, the param is present but undefined. The pending story uses the same
 * group id as the non-member one and differs only in this flag.
 */
const group = (groupId: string, pending?: boolean): Entry => ({
  screen: GroupScreen,
  takes: { groupId, pending },
  options: underBar,
});
/**
 * The rest parameter makes questions an array in any case: join() gives an empty list, and
 * join('A', 'B') gives both in order.
 */
const join = (...questions: string[]): Entry => ({
  screen: RequestJoinScreen,
  takes: { group: closedGroup, questions },
  options: { headerShown: true, header: requestNavBar },
});
/**
 * Takes the enum's key and passes on its value. The parameter type makes a misspelt key a compile
 * error, where a plain string would let an undefined error through.
 */
const restricted = (error: keyof typeof RestrictedErrorEnum): Entry => ({
  screen: RestrictedModal,
  takes: { error: RestrictedErrorEnum[error] },
});

/**
 * Keys are the story names, and stories are added in the order written here. A step sends nested
 * params: OnboardingChallengesMe opens the stack with screen set to the enum value of
 * ChallengesMeOrChild and params { isMeOrChild: 'me' }, which React Navigation passes to the inner
 * screen. For IntroductionPreviewScreen the empty object only fills the params place, so that
 * Answered can follow as the third argument.
 */
const entries: Record<string, Entry> = {
  ForgotCode: { screen: ForgotCodeScreen },
  Onboarding: step('LandingScreen'),
  OnboardingWhyYoureHere: step('TellUs'),
  OnboardingChallengesMe: step('ChallengesMeOrChild', { isMeOrChild: 'me' }),
  OnboardingChildChallenges: step('ChallengesMeOrChild', { isMeOrChild: 'child' }),
  OnboardingStudentChallenges: step('StudentChallenges'),
  OnboardingIEP: step('IEPFiveOhFour'),
  PostScreen: { screen: PostScreen, takes: { post: makePost({ id: 'mock-post-02' }) }, options: under(postNavBar) },
  Introduction: { screen: IntroductionModal },
  IntroductionOnboarding: step('IntroductionOnboardingScreen'),
  CommunityScreen: { screen: CommunityScreen, options: underBar, skipSnapshotTest: true },
  HomeScreen: { screen: HomeScreen, options: underBar, skipSnapshotTest: true },
  TipPostScreen: { screen: TipPostScreen, takes: { prompt: { id: 'mock-prompt-1' } }, options: underBar },
  GroupScreenPrivateNonMember: group('private_non_member'),
  GroupScreenPrivatePending: group('private_non_member', true),
  GroupScreenPrivateMember: group('private_member'),
  RequestJoinScreenCode: join(),
  RequestJoinScreenCodeQuestions: join('Why do you want to join this group?', 'Question 2', 'Question 3'),
  RestrictedModalLocation: restricted('Location'),
  RestrictedModalInvalid: restricted('Invalid'),
  RestrictedModalReview: restricted('Review'),
  RestrictedModalCancel: restricted('Cancel'),
  SavedContentScreen: {
    screen: SavedContentScreen,
    takes: { selected: 1, articleCount: 0, postCount: 0 },
    options: underBar,
  },
  BehaviorCoachScreen: { screen: BehaviorCoachScreen, options: { headerShown: true, header: resourceNavBar } },
  PrintableDownloadsScreen: {
    screen: PrintableDownloadsScreen,
    takes: { slug: 'printable-downloads' },
    options: underBar,
  },
  MemberProfileModerator: { screen: MemberProfileScreen, takes: { id: 'ruth' } },
  DeleteAccountScreen: { screen: DeleteAccountScreen, options: under(stickyNavBarTertiary) },
  MissYouModal: { screen: MissYouModal },
  TurnOnNotificationsModal: { screen: TurnOnNotificationsModal },
  Identification: step('IdentificationScreen'),
  TopicsSelectionScreen: step('TopicsSelectionScreen'),
  OnboardingIntroductionScreen: step('IntroductionOnboardingScreen'),
  OnboardingConnectedNotifications: step('ConnectedNotifications'),
  FindingConnectionsScreen: step('FindingConnectionsScreen'),
  SuccessfulConnectionsScreen: { screen: Connected },
  IntroductionPreviewScreen: step('IntroductionPreviewOnboardingScreen', {}, Answered),
  CommunityGuidelinesScreen: step('CommunityGuidelinesScreen'),
  RoleScreen: { screen: RoleScreen, options: { headerShown: true, header: profileNavBar, headerTitle: 'Role' } },
};

const screens = storiesOf('Screens');
// screen is renamed to Screen because JSX reads a lower-case tag as the name of a built-in
// element, not as a variable. The const bindings are new in each turn, so each story keeps its own
// screen.
for (const [name, { screen: Screen, takes, options, skipSnapshotTest }] of Object.entries(entries))
  screens.add(name, () => <Screen />, { options, initialParams: takes, skipSnapshotTest });
