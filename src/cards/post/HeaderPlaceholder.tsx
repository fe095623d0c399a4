import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Animations } from '@/design/Animation';
import { LateAnimation } from '@/design/LateAnimation';
import { SvgMarkup } from '@/platform/SvgMarkup';

/** Shown while the author loads: a picture of the header, and over it, if it takes long, the same in motion. */
export const HeaderPlaceholder = ({ height, style }: { height: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[{ height }, style]}>
    <SvgMarkup xml={still} width="100%" height="100%" style={StyleSheet.absoluteFill} />
    <LateAnimation animation={Animations.postCardHeader} />
  </View>
);

/** The shapes of the animation, in its size and colour. */
const still =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 335 41" fill="#e9dfd9"><circle cx="16" cy="20.5" r="16"/><rect x="44" y="8" width="130" height="10" rx="5"/><rect x="44" y="25" width="200" height="8" rx="4"/></svg>';
