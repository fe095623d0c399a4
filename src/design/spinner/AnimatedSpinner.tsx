/*
 * Draws a logo that turns over the whole of its parent, with an entrance of its own at launch. One
 * set of animated values is made per mount; an effect starts and stops them, and the view reads
 * them as transforms and as the opacity of the front. With reduced motion, or `animated` off, the
 * logo stands still at its final place and size.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Assets } from '../assets';
import { theme, type ColorToken } from '../theme';
import { useIsReducedMotionEnabled } from '../useIsReducedMotionEnabled';

/** Start-up sets it in the mock scenarios: a moving spinner would make screenshots differ. */
export const StorybookOverrides = { isStorybook: false };

/**
 * The web has no native animation driver, so the values run in JavaScript there.
 */
const move = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, useNativeDriver: Platform.OS !== 'web' });

function makeMotion(isLaunch: boolean) {
  const turn = new Animated.Value(0);
  // 100 means arrived: no shift and full size. At launch the logo starts at 0, which is 117 higher
  // and at 0.55 of its size.
  const slide = new Animated.Value(isLaunch ? 0 : 100);
  const grow = new Animated.Value(isLaunch ? 0 : 100);
  // There and back takes one second, so 1000 rounds last nearly 17 minutes.
  const turning = Animated.loop(Animated.sequence([move(turn, 180, 500), move(turn, 0, 500)]), { iterations: 1000 });
  // The slide ends after 900 ms and the growth after 1000 ms, before the turning begins at 1300
  // ms.
  const arriving = Animated.parallel([move(slide, 100, 400, 500), move(grow, 100, 400, 600)]);
  return {
    turn,
    place: {
      transform: [
        { rotateY: turn.interpolate({ inputRange: [0, 180], outputRange: ['0deg', '180deg'] }) },
        { translateY: slide.interpolate({ inputRange: [0, 100], outputRange: [-117, 0] }) },
        { scale: grow.interpolate({ inputRange: [0, 100], outputRange: [0.55, 1] }) },
      ],
    },
    run: isLaunch ? Animated.parallel([arriving, Animated.sequence([Animated.delay(1300), turning])]) : turning,
    rest: () => [slide, grow].forEach((value) => value.setValue(100)),
  };
}

function useAnimation(isInitialAppLaunch = false, animated = true) {
  // Made on the first render only: a later change of `isInitialAppLaunch` doesn't alter a spinner
  // that is already up.
  const [motion] = useState(() => makeMotion(isInitialAppLaunch));
  useEffect(() => {
    // Without this a still logo at launch would stay small and out of place.
    if (!animated) return motion.rest();
    motion.run.start();
    return () => motion.run.stop();
  }, [animated, motion]);
  return motion;
}

type Props = {
  animated?: boolean;
  isInitialAppLaunch?: boolean;
  size?: number;
  spinnerBackgroundColor?: ColorToken;
};

/** Covers its parent, and takes the touches, while the logo turns. */
export const AnimatedSpinner = memo(function AnimatedSpinner({
  animated = true,
  isInitialAppLaunch,
  size = 100,
  spinnerBackgroundColor = 'colorStaticPeachTint',
}: Props) {
  const isStill = useIsReducedMotionEnabled();
  const { turn, place } = useAnimation(isInitialAppLaunch, animated && !isStill);
  const logo = { source: Assets.jorivaLogo(), resizeMode: 'contain', style: { width: size, height: size } } as const;
  // Between 90° and 180° the logo's back shows, which has another colour.
  const front = turn.interpolate({ inputRange: [0, 90, 90.01, 180], outputRange: [1, 1, 0, 0] });
  return (
    <View
      role="progressbar"
      aria-label="Loading"
      accessible
      style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor: theme[spinnerBackgroundColor] }]}
    >
      <Animated.View style={place}>
        <Picture {...logo} tintColor={theme.colorStaticPeach} />
        <Animated.View style={[styles.front, { opacity: front }]}>
          <Picture {...logo} tintColor={theme.colorStaticScarlet} />
        </Animated.View>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center' },
  front: { position: 'absolute' },
});
