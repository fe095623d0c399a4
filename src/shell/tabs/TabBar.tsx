import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { boxShadow } from '@/design/boxShadow';
import { stayAtTabBar } from '@/design/screenNames';
import { theme } from '@/design/theme';
import { getIconFromRoute, getNameFromRoute } from '@/navigation/routes';
import { Pressable } from '@/platform/Pressable';
import { useIsSqueezed, useOverridesActive } from './MainTabsHooks';
import { TabBarIcon, TabBarLabel } from './TabBarItem';

type Props = BottomTabBarProps & {
  /** Not shown in the bar, though links can open it. */
  hiddenTab: string;
};

export function TabBar({ state, navigation, insets, hiddenTab }: Props) {
  const isMarked = useOverridesActive();
  const isSqueezed = useIsSqueezed();
  const selected = state.routes[state.index]!.key;

  const open = ({ key, name }: (typeof state.routes)[number]) => {
    const isOpen = key === selected;
    const behavior = { scrollToTop: isOpen, popToTop: isOpen };
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
      data: { behavior },
    });
    if (isOpen || defaultPrevented) return;
    stayAtTabBar();
    navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
  };

  if (isSqueezed) return null;
  return (
    <View role="tablist" style={[styles.bar, barRoom(insets), isMarked && styles.marked]}>
      {state.routes.map((route) => {
        const focused = route.key === selected;
        if (route.name === hiddenTab) return null;
        return (
          <Pressable
            key={route.key}
            role="tab"
            aria-selected={focused}
            onPress={() => open(route)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            style={styles.item}
          >
            <TabBarIcon focused={focused} icon={getIconFromRoute(route.name)} />
            <TabBarLabel tabName={getNameFromRoute(route.name)} />
          </Pressable>
        );
      })}
    </View>
  );
}

const MIN_HEIGHT = 62; // keeps icon and label above the system's buttons, which some phones draw over the screen

/** The height and padding of the bar. */
export const barRoom = (insets: EdgeInsets): ViewStyle => ({
  height: theme.componentMainTabStyleHeight,
  minHeight: MIN_HEIGHT + insets.bottom,
  paddingBottom: insets.bottom,
  paddingHorizontal: Math.max(insets.left, insets.right),
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.componentMainTabStyleBackgroundColor,
    boxShadow: boxShadow(
      theme.componentMainTabStyleShadowOffsetWidth,
      theme.componentMainTabStyleShadowOffsetHeight,
      theme.componentMainTabStyleShadowRadius,
      theme.componentMainTabStyleShadowColor,
      theme.componentMainTabStyleShadowOpacity,
    ),
  },
  marked: { borderBottomWidth: 5, borderBottomColor: 'red' },
  item: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.componentMainTabTabStyleBackgroundColor,
  },
});
