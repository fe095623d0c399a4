import type { StackNavigationOptions } from '@react-navigation/stack';
import { Animated } from 'react-native';

/** Every root route is a card that slides up over the ones below it, which stay in view and dim. */
export const screenOptions = (stack: 'qa' | 'prod'): StackNavigationOptions => ({
  headerMode: 'screen',
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'default', // browsers leave it out otherwise
  gestureEnabled: false,
  gestureDirection: 'vertical',
  cardOverlayEnabled: true,
  cardStyle: {
    flex: 1, // no higher than the window, in browsers too
    backgroundColor: 'transparent',
    // Testers must see at a glance which server they write to.
    ...(stack === 'qa' && { borderStartWidth: 4, borderEndWidth: 4, borderColor: 'red' }),
  },
  cardStyleInterpolator: ({ current: { progress }, inverted, layouts: { screen } }) => {
    const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [screen.height, 0], extrapolate: 'clamp' });
    return {
      cardStyle: { transform: [{ translateY: Animated.multiply(slide, inverted) }] },
      overlayStyle: {
        opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.5], extrapolate: 'clamp' }),
      },
    };
  },
});
