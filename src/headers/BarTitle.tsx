import { Platform, type TextStyle } from 'react-native';
import { Text, type TextProps } from '@/design/Text';

/** Names the screen. Screen readers find it also while the bar has slid away, when browsers hide all else in it. */
export const BarTitle = ({ style, ...rest }: TextProps) => (
  <Text role="heading" aria-level={1} numberOfLines={1} {...rest} style={[style, heard]} />
);

const heard = Platform.select({ web: { visibility: 'visible' } as TextStyle });
