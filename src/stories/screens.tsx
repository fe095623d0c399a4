import { WebviewScreen } from '@/cards/webview/WebviewScreen';
import { showAlert } from '@/platform/alert';
import { AuthWelcomScreenComponent } from '@/screens/auth/welcome/AuthWelcomeScreen';
import { HomeScreenSimplified } from '@/screens/home/HomeScreen';
import { storiesIn } from './storyInfo';

const press = (title: string) => () => showAlert(title);

export const ScreensStoryIndex = storiesIn('Screens', {
  SimplifiedHomeScreen: {
    component: HomeScreenSimplified,
    store: true,
    graphql: true,
    siteSection: true,
    fullScreenSpinner: true,
    testableNow: true,
    skipSnapshotTest: true,
  },
  WebviewScreen: {
    component: () => <WebviewScreen html="<HTML><BODY><H1>Hello, snapshot test</H1></BODY></HTML>" />,
    store: true,
    graphql: true,
    predicates: ['web_arrow_right', 'web_arrow_left', 'web_refresh', 'close'].map((name) => `testId:png-${name}`),
  },
  WelcomeScreen: {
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
