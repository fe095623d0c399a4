import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle>; activeOpacity?: number };

/** Fades while pressed. */
export const Touchable = ({ style, activeOpacity = 0.5, ...rest }: TouchableProps) => (
  <Pressable {...rest} style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]} />
);
