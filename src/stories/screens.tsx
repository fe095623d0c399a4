/*
 * Describes whole screens as stories: a component for each, with its header options, route
 * parameters and the providers it needs. `storiesIn` adds the suite "Screens" and an empty list of
 * predicates, which a row's own values replace. The result is plain data, and no screen is drawn
 * until a story's component is rendered.
 */
import { WebviewScreen } from '@/cards/webview/WebviewScreen';
import { PerformanceTestingContainer } from '@/devtools/performanceTesting';
import { TEST_SIMPLIFIED_COMMENT } from '@/devtools/records/posts';
import {
  createAPostNavBar,
  profileNavBar,
  stickyNavBarDefault,
  stickyNavBarTertiary,
  under,
} from '@/headers/factories';
import { showAlert } from '@/platform/alert';
import { AuthWelcomScreenComponent } from '@/screens/auth/welcome/AuthWelcomeScreen';
import { HomeScreenSimplified } from '@/screens/home/HomeScreen';
import { CuratedConversationScreen } from '@/screens/home/trending/CuratedConversationScreen';
import { CreateAPostScreen } from '@/screens/posts/create/CreateAPostScreen';
import { EditAPostScreen } from '@/screens/posts/edit/EditAPostScreen';
import { ProfileScreen } from '@/screens/profile/profile/ProfileScreen';
import { SettingsScreen } from '@/screens/profile/settings/SettingsScreen';
import { TopicsYouFollowScreen } from '@/screens/topics/follow/TopicsYouFollowScreen';
import { exercisePages } from './exercisePages';
import { storiesIn } from './storyInfo';

/**
 * Returns a handler instead of showing the alert itself, so that `press('cancel pressed')` can
 * stand in a prop without firing during the render.
 */
const press = (title: string) => () => showAlert(title);

/**
 * Asks for all five providers that `Testable` knows. `as const` keeps each value at the type
 * `true`, which `Surroundings` demands; a plain `boolean` wouldn't fit. The order here has no
 * effect on how they are nested.
 */
const around = { store: true, graphql: true, siteSection: true, fullScreenSpinner: true, testableNow: true } as const;

/**
 * The keys become the story names. A row below with the same key as one in `exercisePages` would
 * replace it, since the later key wins.
 */
export const ScreensStoryIndex = storiesIn('Screens', {
  ...exercisePages,
  CreateAPost: {
    // The wrapper passes a prop of the screen's own, as the navigator gives a component just its
    // navigation and route.
    component: () => <CreateAPostScreen testGroupId="young-adult-life" />,
    stackNavigationOptions: { header: createAPostNavBar },
    ...around,
  },
  CuratedConversationsScreen: {
    component: CuratedConversationScreen,
    stackNavigationOptions: under(stickyNavBarDefault),
    ...around,
  },
  EditAPost: {
    component: EditAPostScreen,
    initialParams: { post: TEST_SIMPLIFIED_COMMENT },
    stackNavigationOptions: { header: createAPostNavBar },
    ...around,
  },
  ProfileScreen: { component: ProfileScreen, stackNavigationOptions: under(stickyNavBarDefault), ...around },
  SettingsScreen: {
    // This provider is part of the component because it isn't among those that `Testable` can add.
    component: () => (
      <PerformanceTestingContainer.Provider initialState={undefined}>
        <SettingsScreen />
      </PerformanceTestingContainer.Provider>
    ),
    stackNavigationOptions: under(stickyNavBarTertiary),
    ...around,
  },
  SimplifiedHomeScreen: {
    component: HomeScreenSimplified,
    stackNavigationOptions: under(stickyNavBarDefault),
    skipSnapshotTest: true,
    ...around,
  },
  TopicsYouFollow: {
    component: TopicsYouFollowScreen,
    stackNavigationOptions: { header: profileNavBar, headerTitle: 'Topics you follow' },
    ...around,
    predicates: ['ADHD', 'testId:png-check_no_outline'],
  },
  WebviewScreen: {
    // The page is given as HTML, so the story names no address to load. Its predicates are built
    // from picture names: `close` becomes `testId:png-close`.
    component: () => <WebviewScreen html="<HTML><BODY><H1>Hello, snapshot test</H1></BODY></HTML>" />,
    store: true,
    graphql: true,
    predicates: ['web_arrow_right', 'web_arrow_left', 'web_refresh', 'close'].map((name) => `testId:png-${name}`),
  },
  WelcomeScreen: {
    // The handlers show alerts, and `setPassword` does nothing, so the password prop keeps its
    // fixed value whatever is typed.
    component: () => (
      <AuthWelcomScreenComponent
        onLogin={press('onLogin pressed')}
        onSignUp={press('onSignUp pressed')}
        debugStorybookTap={press('debug storybook tapped')}
        onPressCancel={press('cancel pressed')}
        onPressVerify={async () => showAlert('verify pressed')}
        password="password"
        setPassword={() => {}}
        showPasswordDialog={false}
        wasForcedOut={false}
      />
    ),
    graphql: true,
    store: true,
    predicates: ['testid:png-welcome1', 'testid:png-welcome2', 'testid:png-welcome3'],
  },
});
