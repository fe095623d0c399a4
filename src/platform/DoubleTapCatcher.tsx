import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS, DOUBLE_TAP_REACH } from '@/base/doubleTap';
import { watchScreenReader } from './accessibility';

/** `timestamp`: when the finger touched, in ms. */
type Tap = { pageX: number; pageY: number; timestamp: number };

let last: (Tap & { handledAt: number }) | undefined;
let changedAt = -Infinity;
/** On iPhones the reader's press, itself a double tap, comes as one touch: none of these is a second tap. */
let isReaderOn = false;

/**
 * To be called when something has appeared or gone. For a moment, taps where the last one was then press nothing: the
 * second tap of a double tap would hit what has taken the button's place.
 */
export const catchSecondTap = () => void (changedAt = Date.now());

function isSecond(tap: Tap) {
  const first = last;
  const now = Date.now();
  last = { ...tap, handledAt: now };
  if (!first || isReaderOn || Math.hypot(tap.pageX - first.pageX, tap.pageY - first.pageY) >= DOUBLE_TAP_REACH)
    return false;
  // While a slow phone draws what has appeared, the second tap waits.
  const hasWaited = changedAt >= first.handledAt && tap.timestamp - first.timestamp < DOUBLE_TAP_MS;
  const isCaught = hasWaited || now - changedAt < DOUBLE_TAP_MS;
  if (isCaught) catchSecondTap(); // a third one may follow
  return isCaught;
}

/** Holds the whole app. Touches in its `Modal`s pass through it, too. */
export function DoubleTapCatcher({ children }: { children: ReactNode }) {
  useEffect(() => watchScreenReader((isOn) => void (isReaderOn = isOn)), []);
  return (
    <View style={styles.app} onStartShouldSetResponderCapture={({ nativeEvent }) => isSecond(nativeEvent)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
