import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { MainTabSNEnum } from '@/navigation/routes';
import { useNotification } from '../push/useNotification';
import { useSessionForNotification } from '../push/useSessionForNotification';
import { useMainTabs } from './MainTabsHooks';
import { TabBar } from './TabBar';
import { BehavioralHealthStack, CommunityStack, HomeStack, ProfileStack, ResourcesStack } from './tabStacks';

const Tab = createBottomTabNavigator();

const stacks: Record<keyof typeof MainTabSNEnum, ComponentType> = {
  HomeStack,
  BehavioralHealthStack,
  CommunityStack,
  ResourcesStack,
  ProfileStack,
};

/** The app of a signed-in member. The exercises take the community's place in the bar; links open both. */
export function MainTabs() {
  const { isBHEnabled, onDebugLongPress } = useMainTabs();
  useNotification();
  useSessionForNotification();
  const hiddenTab = isBHEnabled ? MainTabSNEnum.CommunityStack : MainTabSNEnum.BehavioralHealthStack;
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <TabBar {...props} hiddenTab={hiddenTab} />}
    >
      {Object.entries(stacks).map(([name, component]) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          listeners={{ tabLongPress: () => name === MainTabSNEnum.ResourcesStack && void onDebugLongPress() }}
        />
      ))}
    </Tab.Navigator>
  );
}
