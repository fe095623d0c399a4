import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { boxShadow } from '@/design/boxShadow';
import { theme } from '@/design/theme';
import { BUTTON_MARGIN } from './BarButton';

type Props = {
  /** White with a shadow, for screens that are white themselves. */
  isRaised?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A bar that takes room above its screen; `StickyNavbar` lies over the screen, with its buttons about as high. */
export function BarRow({ isRaised, style, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { paddingTop: Math.max(top, theme.sizeSpacer5) }, isRaised && styles.raised, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.sizeSpacer4 - BUTTON_MARGIN,
    paddingBottom: 5,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  raised: { backgroundColor: theme.colorStaticWhite, boxShadow: boxShadow(0, 2, 0, theme.colorStaticBlack, 0.07) },
});
