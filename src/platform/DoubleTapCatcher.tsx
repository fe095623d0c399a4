import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS, DOUBLE_TAP_REACH } from '@/base/doubleTap';

type Tap = { pageX: number; pageY: number };

let last: Tap | undefined;
let changedAt = -Infinity;

/**
 * To be called when something has appeared or gone. For a moment, taps where the last one was then press nothing: the
 * second tap of a double tap would hit what has taken the button's place.
 */
export const catchSecondTap = () => void (changedAt = Date.now());

function isSecond({ pageX, pageY }: Tap) {
  const isNear = !!last && Math.hypot(pageX - last.pageX, pageY - last.pageY) < DOUBLE_TAP_REACH;
  last = { pageX, pageY };
  return isNear && Date.now() - changedAt < DOUBLE_TAP_MS;
}

/** Holds the whole app. Touches in its `Modal`s pass through it, too. */
export const DoubleTapCatcher = ({ children }: { children: ReactNode }) => (
  <View style={styles.app} onStartShouldSetResponderCapture={({ nativeEvent }) => isSecond(nativeEvent)}>
    {children}
  </View>
);

const styles = StyleSheet.create({ app: { flex: 1 } });
