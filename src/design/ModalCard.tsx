import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { enter } from '@/platform/focus';
import { ModalHeader } from './ModalHeader';
import { theme, type ColorToken } from './theme';

type Props = ViewProps & {
  /** Its title, for screen readers. */
  'aria-label': string;
  color?: ColorToken;
  hasCross?: boolean;
  /** Adds padding; otherwise the content brings its own. */
  isPadded?: boolean;
};

/** The card of a modal route, which itself dims the page below. */
export function ModalCard({
  color = 'colorBackgroundHighPeachTint',
  hasCross,
  isPadded,
  onAccessibilityEscape,
  style,
  children,
  ...rest
}: Props) {
  const navigation = useNavigation();
  const card = useRef<View>(null);
  const escape = onAccessibilityEscape ?? navigation.goBack;
  const onEscape = useEffectEvent(() => escape());
  useEffect(() => enter(card.current!, () => onEscape()), []);
  return (
    <View
      {...rest}
      ref={card}
      role="dialog"
      aria-modal
      tabIndex={-1}
      onAccessibilityEscape={escape}
      style={[styles.card, isPadded && styles.padded, { backgroundColor: theme[color] }, style]}
    >
      {hasCross && <ModalHeader size={12} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, borderRadius: 4, outlineWidth: 0, outlineStyle: 'solid' },
  padded: {
    borderRadius: theme.screenReportBorderRadius,
    paddingVertical: theme.screenReportPaddingY,
    paddingHorizontal: theme.screenReportPaddingX,
  },
});
