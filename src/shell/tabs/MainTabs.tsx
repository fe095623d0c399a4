import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useEffect } from 'react';
import { isDeepEqual } from '@/base/isDeepEqual';
import { MainTabSNEnum } from '@/navigation/routes';
import { afterInteractions, HEAD_START_MS } from '@/platform/afterInteractions';
import { loadLaterScreens } from '../lazyScreen';
import { useNotification } from '../push/useNotification';
import { useSessionForNotification } from '../push/useSessionForNotification';
import { BHPopUp } from './BHPopUp';
import { useBHPopUp, useDebugLongPress, useIsBHEnabled } from './MainTabsHooks';
import { TabBar } from './TabBar';
import { makeTabStack } from './tabStack';
import { tabs } from './tabStacks';

const Tab = createBottomTabNavigator();

const stacks = Object.entries(tabs).map(([name, tab]) => ({ name, component: makeTabStack(tab) }));

/** Separate, so that its state changes don't redraw the tabs. */
function Notifications() {
  useNotification();
  useSessionForNotification();
  return null;
}

const PopUp = () => <BHPopUp {...useBHPopUp()} />;

/** Loads the other screens' code early, so that they open at once, also offline. */
function usePreload() {
  useEffect(() => {
    const load = () => loadLaterScreens().catch(() => {}); // if it fails, each screen tries again
    const timer = setTimeout(() => afterInteractions(load), HEAD_START_MS);
    return () => clearTimeout(timer);
  }, []);
}

/** The navigator draws the bar with each of its own changes, which the bar need not follow. */
const isSameBar = (one: BottomTabBarProps, other: BottomTabBarProps) =>
  one.state.key === other.state.key && one.state.index === other.state.index && isDeepEqual(one.insets, other.insets);

/** The exercises take the community's place in the bar; links open both. */
const Bar = memo(function Bar(props: BottomTabBarProps) {
  const hiddenTab = useIsBHEnabled() ? MainTabSNEnum.CommunityStack : MainTabSNEnum.BehavioralHealthStack;
  return <TabBar {...props} hiddenTab={hiddenTab} />;
}, isSameBar);

export function MainTabs() {
  const onDebugLongPress = useDebugLongPress();
  usePreload();
  return (
    <>
      <Notifications />
      <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <Bar {...props} />}>
        {stacks.map(({ name, component }) => (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            listeners={{ tabLongPress: () => name === MainTabSNEnum.ResourcesStack && void onDebugLongPress() }}
          />
        ))}
      </Tab.Navigator>
      <PopUp />
    </>
  );
}
