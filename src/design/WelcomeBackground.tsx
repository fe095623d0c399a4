/*
 * Places three tinted pictures against the edges of a layer that fills its parent and lets touches
 * through to what lies below. It also asks for dark status bar content while it is mounted. One
 * factor, taken from the window height, shrinks all three pictures together. As the component
 * takes no props, `memo` spares it the renders of its parent, while the window hook still renders
 * it again when the dimensions change.
 */
import { memo } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from './Icon';
import { theme } from './theme';

const FULL_SIZE_HEIGHT = 760; // on lower screens the pictures shrink, to stay clear of the text

/** The pictures behind the welcome screens. */
export const WelcomeBackground = memo(function WelcomeBackground() {
  // Capped at 1, so high windows don't enlarge the pictures: a height of 570 gives 570 / 760 =
  // 0.75, a height of 900 gives 1.
  const scale = Math.min(1, useWindowDimensions().height / FULL_SIZE_HEIGHT);
  // Both sides get the same factor, which keeps the proportions: at 0.75 the picture of 150 by 204
  // becomes 112.5 by 153.
  const size = (width: number, height: number) => ({ width: width * scale, height: height * scale });
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <StatusBar barStyle="dark-content" />
      <Icon icon_style="welcome1" {...size(126, 117)} tint={theme.colorStaticScarletTint} style={styles.topLeft} />
      <Icon icon_style="welcome2" {...size(150, 204)} tint={theme.colorStaticScarletLite} style={styles.right} />
      <Icon icon_style="welcome3" {...size(255, 192)} tint={theme.colorStaticOchre} style={styles.bottomLeft} />
    </View>
  );
});

/**
 * Each picture is fixed to the edge it touches, so it stays against that edge when it shrinks. The
 * top offset of 100 is not scaled.
 */
const styles = StyleSheet.create({
  topLeft: { position: 'absolute', top: 0, left: 0 },
  right: { position: 'absolute', top: 100, right: 0 },
  bottomLeft: { position: 'absolute', bottom: 0, left: 0 },
});
