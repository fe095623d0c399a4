import { View, type ViewStyle } from 'react-native';
import type { GlideProps } from './Glide';

/** Uses CSS transitions, since react-native-web's animations redraw the component for every frame. */
export function Glide({ x = 0, y = 0, stretch = 1, isGone = false, duration, style, children }: GlideProps) {
  const place: object = {
    transform: [{ translateX: x }, { translateY: y }, { scaleX: stretch }],
    opacity: isGone ? 0 : 1,
    visibility: isGone ? 'hidden' : 'visible', // with a transition it changes only when the fading ends
    transitionProperty: 'transform, opacity, visibility',
    transitionDuration: `${duration}ms`,
  };
  return (
    <View pointerEvents="box-none" style={[style, moving, place]}>
      {children}
    </View>
  );
}

const moving: ViewStyle = { transformOrigin: 'left' };
