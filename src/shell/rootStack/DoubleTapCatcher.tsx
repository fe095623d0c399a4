import { useState, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_MS, useIsSettling } from '@/base/useIsSettling';

type Tap = { pageX: number; pageY: number; timestamp: number };

/** How far apart the taps of a double tap are at most. */
const REACH = 40;

/** Tells at each tap whether it is the second of a double tap whose first has changed `shown`. */
export class DoubleTaps {
  last?: Tap & { shown: unknown };
  isToIgnore = ({ pageX, pageY, timestamp }: Tap, shown: unknown) => {
    const { last } = this;
    const isSecond =
      last && timestamp - last.timestamp < DOUBLE_TAP_MS && Math.hypot(pageX - last.pageX, pageY - last.pageY) < REACH;
    this.last = { pageX, pageY, timestamp, shown: isSecond ? last.shown : shown };
    return this.last.shown !== shown;
  };
}

type Props = { front: unknown; children: ReactNode };

/**
 * Once a tap has opened or closed a screen, the second tap of a double tap would press what has taken the button's
 * place. This keeps it from all screens. `front`: the one in front.
 */
export function DoubleTapCatcher({ front, children }: Props) {
  const [taps] = useState(() => new DoubleTaps());
  const isSettling = useIsSettling(front);
  return (
    <View
      style={styles.screens}
      onStartShouldSetResponderCapture={({ nativeEvent }) => taps.isToIgnore(nativeEvent, front)}
    >
      {children}
      {Platform.OS === 'web' && isSettling && taps.last && <Patch {...taps.last} />}
    </View>
  );
}

/** In browsers buttons get their clicks in any case, unless something lies over them. */
const Patch = ({ pageX, pageY }: Tap) => <View style={[styles.patch, { left: pageX - REACH, top: pageY - REACH }]} />;

const styles = StyleSheet.create({
  screens: { flex: 1 },
  patch: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
});
