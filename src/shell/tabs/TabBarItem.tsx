import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { boldItalics, Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Picture } from '@/platform/Picture';

const pictures: Partial<Record<string, () => number>> = {
  home_tab: () => require('@assets/images/home_tab.png'),
  home_tab_filled: () => require('@assets/images/home_tab_filled.png'),
  exercises: () => require('@assets/images/exercises.png'),
  exercises_filled: () => require('@assets/images/exercises_filled.png'),
  community_tab: () => require('@assets/images/community_tab.png'),
  community_tab_filled: () => require('@assets/images/community_tab_filled.png'),
  resources_tab: () => require('@assets/images/resources_tab.png'),
  resources_tab_filled: () => require('@assets/images/resources_tab_filled.png'),
  profile_tab: () => require('@assets/images/profile_tab.png'),
  profile_tab_filled: () => require('@assets/images/profile_tab_filled.png'),
};

/** `highlight`: for a dark background. */
type Look = { highlight?: boolean };

export const TabBarIcon = memo(function TabBarIcon({
  icon,
  focused,
  highlight,
}: Look & { focused: boolean; icon: string }) {
  const source = pictures[focused ? `${icon}_filled` : icon]?.();
  const tint = highlight ? theme.colorBackgroundLiteCreamLite : theme.componentMainTabIconImageTint;
  return (
    <View style={styles.icon}>
      {source && (
        <Picture source={source} tintColor={focused ? undefined : tint} resizeMode="contain" style={styles.picture} />
      )}
      {icon === 'exercises' && (
        <View aria-hidden style={[styles.tag, highlight && styles.lightTag]}>
          <Text style={[styles.tagText, highlight && styles.darkText]}>NEW</Text>
        </View>
      )}
    </View>
  );
});

export const TabBarLabel = memo(({ tabName, highlight }: Look & { tabName: string }) => (
  <View style={styles.label}>
    <Text size={1} numberOfLines={1} style={[styles.labelText, highlight && styles.lightText]}>
      {tabName}
    </Text>
  </View>
));

const styles = StyleSheet.create({
  icon: {
    width: 44,
    aspectRatio: theme.componentMainTabIconContainerAspectRatio,
    justifyContent: theme.componentMainTabIconContainerJustifyContent,
    alignItems: theme.componentMainTabIconContainerAlignItems,
  },
  picture: { width: 30, height: 20 },
  tag: {
    position: 'absolute',
    left: 31,
    top: 2,
    width: 28,
    paddingVertical: 3.75,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colorForegroundDarkblue,
  },
  lightTag: { backgroundColor: theme.colorBackgroundLiteCreamLite },
  tagText: {
    ...boldItalics,
    fontSize: 8,
    lineHeight: 8,
    letterSpacing: 0.3,
    color: theme.colorBackgroundLiteCreamLite,
  },
  darkText: { color: theme.colorForegroundDarkblue },
  label: {
    top: -9,
    justifyContent: theme.componentMainTabLabelContainerJustifyContent,
    alignItems: theme.componentMainTabLabelContainerAlignItems,
  },
  labelText: { lineHeight: 19, letterSpacing: 0, marginBottom: theme.componentMainTabLabelTextMarginBottom },
  lightText: { color: theme.colorBackgroundLiteCreamLite },
});
