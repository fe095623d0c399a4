import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Flex } from '@/design/layout';
import type { MainTabSNEnum } from '@/navigation/routes';
import { TabBar } from '@/shell/tabs/TabBar';
import { storiesIn } from '../storyInfo';

const Tab = createBottomTabNavigator();
const EmptyScreen = () => <Flex />;

const tabs =
  (...names: (keyof typeof MainTabSNEnum)[]) =>
  () => (
    <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <TabBar {...props} hiddenTab="" />}>
      {names.map((name) => (
        <Tab.Screen key={name} name={name} component={EmptyScreen} />
      ))}
    </Tab.Navigator>
  );

export const tabBars = storiesIn('Primitives', {
  TabNavigatorTabBar: {
    component: tabs('HomeStack', 'BehavioralHealthStack', 'ResourcesStack', 'ProfileStack'),
    store: true,
  },
  TabNavigatorTabBarWithCommunity: {
    component: tabs('HomeStack', 'CommunityStack', 'ResourcesStack', 'ProfileStack'),
    store: true,
    predicates: ['Community'],
  },
});
