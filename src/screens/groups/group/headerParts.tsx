/*
 * Holds the title and the frame of the main button, shared by the headers for members and
 * non-members. The frame reports its own position through the route's params, so code outside the
 * list can tell when it has scrolled away.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

const BELOW_EDGE = 30;

/**
 * Once this button has scrolled away, the page counts as scrolled: the bar shows the title, and `FloatingButton`
 * appears.
 */
export function CallToAction({ children }: { children: ReactNode }) {
  const { setParams } = useNavigation();
  // `layout.y` counts from the parent, so the frame must stay a direct child of the header. With
  // `y` at 200 the threshold is 230, and it is set again whenever the layout changes.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setParams({ threshold: layout.y + BELOW_EDGE } as object);
  return (
    <View collapsable={false} onLayout={onLayout} style={styles.callToAction}>
      {children}
    </View>
  );
}

export const GroupTitle = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={1} size={6} bold selectable alignment="center" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  callToAction: { alignItems: 'center', marginVertical: theme.sizeSpacer4 },
  title: { paddingHorizontal: '10%' },
});
