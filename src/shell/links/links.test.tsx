import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { PerformanceTestingContainer } from '@/devtools/performanceTesting';
import { useDeepLink, useTextLinkNavigate } from '@/navigation/deepLinksContainer';
import { CreateAPostNavBar } from '@/headers/CreateAPostNavBar';
import { useCreateAPostNavBar } from '@/headers/useCreateAPostNavBar';
import { MainTabSNEnum } from '@/navigation/routes';
import { AppServicesContainer, type AppServices } from '@/services/appServices';
import { MockDataDog } from '@/services/monitoring';
import { appLifecycleActions } from '@/store/appLifecycle/appLifecycle';
import { choose, control, renderAs, Stack } from '@test/app';
import { addressOf } from './addressOf';
import { DeepLinksProvider } from './DeepLinksProvider';
import { GONE, NOWHERE } from './dispatchDeepLink';

function PlainTabs(props: DefaultNavigatorOptions<ParamListBase, undefined, any, {}, {}, any>) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
}
const Tab = createNavigatorFactory(PlainTabs)();

const Nothing = () => null;
const stackOf = (names: string) => () => (
  <Stack.Navigator>
    {names.split(' ').map((name) => (
      <Stack.Screen key={name} name={name} component={Nothing} />
    ))}
  </Stack.Navigator>
);
const tabs = {
  HomeStack: stackOf('HomeScreen PostScreen RepliesScreen TipPostScreen PollScreen GroupScreen'),
  CommunityStack: stackOf('CommunityScreen AllGroupsScreen'),
  ResourcesStack: stackOf('ResourcesScreen ResourceGuideScreen BehaviorCoachScreen PrintableDownloadsScreen'),
  ProfileStack: stackOf('ProfileScreen YourProfileScreen YourGroupsScreen YourActivityScreen NotificationsScreen'),
  BehavioralHealthStack: stackOf('LandingPage ManagingOutbursts CalmingDown UnderstandingBehavior BehaviorTracker'),
};
const MainStack = () => (
  <Tab.Navigator>
    {Object.values(MainTabSNEnum).map((name) => (
      <Tab.Screen key={name} name={name} component={tabs[name]} />
    ))}
  </Tab.Navigator>
);
const modals =
  'AllTopicsModal PickAGroupModal PublicInformationScreen TopicsYouFollowScreen ReportScreen WebviewScreen'.split(' ');

type Open = (link: string) => void;

/** A form with unsaved changes. */
function Form() {
  useCreateAPostNavBar({ operation: 'UPDATE', isChanged: true });
  return <CreateAPostNavBar />;
}

async function start() {
  const logged = jest.fn(async () => {});
  type Drawn = { onDeepLink: Open; openText: Open; performanceState: string };
  const drawn: Drawn[] = [];
  const Root = () => {
    drawn.push({
      ...useDeepLink(),
      openText: useTextLinkNavigate(),
      performanceState: PerformanceTestingContainer.useContainer().isPerformanceTesting,
    });
    return (
      <Stack.Navigator>
        <Stack.Screen name="MainStack" component={MainStack} />
        <Stack.Screen name="Storybook" component={stackOf('index Icon_Café')} />
        {modals.map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
        <Stack.Screen name="EditAPostScreen" component={Form} />
      </Stack.Navigator>
    );
  };
  const services = { cloudConfiguration: { stack: 'prod' }, datadog: { ...MockDataDog, error: logged } };
  const app = await renderAs(
    'maya',
    <AppServicesContainer.Provider initialState={services as unknown as AppServices}>
      <PerformanceTestingContainer.Provider initialState={undefined}>
        <DeepLinksProvider>
          <Root />
        </DeepLinksProvider>
      </PerformanceTestingContainer.Provider>
    </AppServicesContainer.Provider>,
  );
  const root = () => app.navigation.getRootState()!.routes[0]!.state as NavigationState;
  const follow = async (link: string, way: 'onDeepLink' | 'openText' = 'onDeepLink') => {
    act(() => drawn.at(-1)![way](link));
    await app.settle();
    return namesIn(root());
  };
  return {
    ...app,
    logged,
    root,
    performanceState: () => drawn.at(-1)!.performanceState,
    follow,
    press: (link: string) => follow(link, 'openText'),
  };
}

type State = NavigationState | PartialState<NavigationState>;

/** "HomeStack(HomeScreen PostScreen) ReportScreen" */
const namesIn = ({ routes, type, index = 0 }: State): string =>
  (type === 'tab' ? [routes[index]!] : routes)
    .map(({ name, state }) => (state ? `${name}(${namesIn(state)})` : name))
    .join(' ')
    .replace(/^MainStack\((.*?\))\)/, '$1');

test('each link opens its place, which has the address of the link', async () => {
  const { follow, root } = await start();
  for (const [path, expected, address = path] of [
    ['posts/p-tied-shoes', 'HomeStack(HomeScreen PostScreen)'],
    ['posts/quick-five-coins', 'HomeStack(HomeScreen TipPostScreen)'],
    ['posts/poll-homework-time', 'HomeStack(HomeScreen PollScreen)'],
    ['comments/c-three-math-problems-1', 'HomeStack(HomeScreen RepliesScreen)'],
    ['groups/g-adhd', 'HomeStack(HomeScreen GroupScreen)'],
    ['home/your-topic', 'HomeStack(HomeScreen)', 'home'],
    ['home/all-topics', 'HomeStack(HomeScreen) AllTopicsModal'],
    ['community/latest-from-your-groups', 'CommunityStack(CommunityScreen)'],
    ['community/new-groups', 'CommunityStack(CommunityScreen AllGroupsScreen)'],
    ['profile', 'ProfileStack(ProfileScreen)'],
    ['profile/topics-you-follow', 'ProfileStack(ProfileScreen YourProfileScreen) TopicsYouFollowScreen'],
    ['profile/notifications', 'ProfileStack(ProfileScreen NotificationsScreen)'],
    ['resources/behavior-coach', 'ResourcesStack(ResourcesScreen BehaviorCoachScreen)'],
    ['resources/seasonal-2', 'ResourcesStack(ResourcesScreen PrintableDownloadsScreen)'],
    ['resources/guide/dyslexia', 'ResourcesStack(ResourcesScreen ResourceGuideScreen)'],
    ['bh', 'BehavioralHealthStack(LandingPage)'],
    ['bh/CALM_DOWN/history', 'BehavioralHealthStack(LandingPage CalmingDown)', 'bh/CALM_DOWN/home'],
  ]) {
    expect([path, await follow(`https://site.example/community-app/${path}?utm=x`)]).toEqual([path, expected]);
    expect(addressOf(root(), true)).toBe(`/community-app/${address}`);
  }
});

test.each([
  ['home', undefined, 0],
  ['topics/adhd', NOWHERE, 0],
  ['posts/gone', GONE, 0],
  ['groups/gone', GONE, 0],
  ['bh/RATING_AND_REVIEW/home', NOWHERE, 1],
])('where a link leads nowhere, all that is open stays: %s', async (path, told, errors) => {
  const { follow, navigation, logged, queryByText } = await start();
  act(() => navigation.navigate('ReportScreen'));
  expect(await follow(`https://site.example/community-app/${path}`)).toBe('HomeStack(HomeScreen) ReportScreen');
  expect([NOWHERE, GONE].filter((message) => queryByText(message))).toEqual(told ? [told] : []);
  expect(logged).toHaveBeenCalledTimes(errors);
});

test.each([
  ['Keep editing', 'HomeStack(HomeScreen) EditAPostScreen'],
  ['Discard changes', 'HomeStack(HomeScreen PostScreen)'],
])('a link asks before it closes a form: "%s"', async (choice, expected) => {
  const { follow, navigation } = await start();
  act(() => navigation.navigate('EditAPostScreen'));
  choose(choice);
  expect(await follow('/community-app/posts/p-tied-shoes')).toBe(expected);
});

test('the first screen of a tab stays as it was, and the cache serves where no server answers', async () => {
  const { follow, root } = await start();
  const home = () => root().routes[0]!.state!.routes[0]!.state!.routes[0]!.key;
  const before = home();
  await follow('/community-app/posts/p-tied-shoes');
  await control('rules', { cut: true });
  expect(await follow('/community-app/posts/p-tied-shoes')).toBe('HomeStack(HomeScreen PostScreen)');
  await control('rules', []);
  expect(home()).toBe(before);
});

test('stories and a performance run are for testers only', async () => {
  const { follow, store, performanceState } = await start();
  const story = '/community-app/storybook/Icon_Caf%C3%A9';
  expect(await follow(story)).not.toContain('Storybook');
  await follow('/community-app/performance-test');
  expect(performanceState()).toBe('normal');
  act(() => void store.dispatch(appLifecycleActions.setTestingIsUnlocked(true)));
  expect(await follow(story)).toBe('Storybook(index Icon_Café)');
  await follow('/community-app/performance-test');
  expect(performanceState()).toBe('prepare');
});

test.each([
  ['https://site.example/community-app/groups/g-adhd', 'HomeStack(HomeScreen GroupScreen)'],
  ['https://other.example/', 'HomeStack(HomeScreen) WebviewScreen'],
  ['https://site.example/community-app/storybook/Button_Large', 'HomeStack(HomeScreen) WebviewScreen'],
  ['/community-app/performance-test', 'HomeStack(HomeScreen)'],
  ['javascript:alert(1)', 'HomeStack(HomeScreen)'],
])('%s, pressed in what a member wrote, opens %s', async (link, expected) => {
  const { press, store, performanceState } = await start();
  act(() => void store.dispatch(appLifecycleActions.setTestingIsUnlocked(true)));
  expect(await press(link)).toBe(expected);
  expect(performanceState()).toBe('normal');
});
