/*
 * Lays out a titled page with rows of a menu, used by screens that differ only in their title,
 * items and extra content. It sets the navigation bar from the title and connects the scroll view
 * to the bar's scroll handling.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';
import { ScrollView } from '@/platform/ScrollView';
import { MenuRows, type MenuItem } from './Menu';

/**
 * The text of each item must be unique within the menu, because MenuRows uses it as the React key.
 */
type Props = { title: string; items: readonly MenuItem[]; children?: ReactNode };

/** A page with a menu, followed by `children`. */
export function MenuScreen({ title, items, children }: Props) {
  const { goBack } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    title,
    titleFontSize: 3,
    titleAlign: 'center',
    navbarBackgroundColor: 'colorStaticWhite',
    onBackPress: goBack,
    onRightEndPress: onSearchIconPressed,
  });
  // Both values must reach the scroll view below, since the hook learns of scrolling only through
  // them.
  const { onScroll, scrollEventThrottle } = useStickyDidScroll();
  return (
    <ScrollView
      onScroll={onScroll}
      scrollEventThrottle={scrollEventThrottle}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Padding />
      <MenuRows items={items} />
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { paddingBottom: theme.sizeSpacer5 },
});
