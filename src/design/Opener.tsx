import { View, type ViewProps } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

type Props = ViewProps &
  Pick<TouchableProps, 'onPress' | 'activeOpacity'> & {
    /**
     * For a card with buttons inside, which can be pressed anywhere. iPhones read a link as one element and would hide
     * the buttons, so the card itself is no link: make one of its title, with another `Opener`.
     */
    hasButtons?: boolean;
  };

/** A link if there is an `onPress`; otherwise a plain view. */
export function Opener({ onPress, activeOpacity = 0.8, hasButtons, role, ...rest }: Props) {
  if (!onPress) return <View {...rest} role={role} />;
  const manner = hasButtons ? { accessible: false, tabIndex: -1 as const } : { role: role ?? 'link' };
  return <Touchable {...rest} {...manner} onPress={onPress} activeOpacity={activeOpacity} />;
}
