import { View, type ViewProps } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

type Props = ViewProps & Pick<TouchableProps, 'onPress' | 'activeOpacity'>;

/** Can be pressed where there is something to open; otherwise it only holds its children. */
export const Opener = ({ onPress, activeOpacity = 0.8, role, ...rest }: Props) =>
  onPress ? (
    <Touchable {...rest} role={role ?? 'link'} onPress={onPress} activeOpacity={activeOpacity} />
  ) : (
    <View {...rest} role={role} />
  );
