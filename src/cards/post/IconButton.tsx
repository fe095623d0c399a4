import { StyleSheet } from 'react-native';
import type { EIcon } from '@/design/assets';
import { Icon } from '@/design/Icon';
import { theme } from '@/design/theme';
import { Touchable, type TouchableProps } from '@/design/Touchable';

type Props = Pick<TouchableProps, 'onPress' | 'style'> & { icon: EIcon; label: string };

/** The negative margin makes up for the padding, which only enlarges the pressable area. */
export const IconButton = ({ icon, label, style, ...rest }: Props) => (
  <Touchable {...rest} role="button" aria-label={label} style={[styles.button, style]}>
    <Icon icon_style={icon} width={20} height={20} tint={theme.componentIconColorDefault} />
  </Touchable>
);

const styles = StyleSheet.create({ button: { padding: 12, margin: -12 } });
