import type { StackNavigationOptions } from '@react-navigation/stack';
import { Animated } from 'react-native';

/** All root routes are cards that slide up, or fade in. The screens below stay visible and are dimmed. */
export const screenOptions = (stack: 'qa' | 'prod', isStill: boolean): StackNavigationOptions => ({
  headerMode: 'screen',
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'default', // the default in browsers is "none"
  gestureEnabled: false,
  gestureDirection: 'vertical',
  cardOverlayEnabled: true,
  cardStyle: {
    flex: 1, // keeps it within the window in browsers
    backgroundColor: 'transparent',
    // A red border, so that testers notice which server they are using.
    ...(stack === 'qa' && { borderStartWidth: 4, borderEndWidth: 4, borderColor: 'red' }),
  },
  cardStyleInterpolator: ({ current: { progress }, inverted, layouts: { screen } }) => {
    const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [screen.height, 0], extrapolate: 'clamp' });
    return {
      cardStyle: isStill ? { opacity: progress } : { transform: [{ translateY: Animated.multiply(slide, inverted) }] },
      overlayStyle: {
        opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5], extrapolate: 'clamp' }),
      },
    };
  },
});
