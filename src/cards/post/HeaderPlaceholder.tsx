import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Animations } from '@/design/Animation';
import { LateAnimation } from '@/design/LateAnimation';

/** Shown while the author loads. */
export const HeaderPlaceholder = ({ height, style }: { height: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[{ height }, style]}>
    <LateAnimation animation={Animations.postCardHeader} />
  </View>
);
