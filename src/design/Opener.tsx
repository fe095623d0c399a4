import { View, type ViewProps } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

type Props = ViewProps & Pick<TouchableProps, 'onPress' | 'activeOpacity'>;

/** A link if there is an `onPress`; otherwise a plain view. */
export const Opener = ({ onPress, activeOpacity = 0.8, role, ...rest }: Props) =>
  onPress ? (
    <Touchable {...rest} role={role ?? 'link'} onPress={onPress} activeOpacity={activeOpacity} />
  ) : (
    <View {...rest} role={role} />
  );
