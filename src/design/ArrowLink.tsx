import { StyleSheet } from 'react-native';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

export const ArrowLink = ({ title, style, ...rest }: TouchableProps & { title: string }) => (
  <Touchable role="button" hitSlop={14} {...rest} style={[styles.line, style]}>
    <Text size={2} bold style={styles.title}>
      {title}
    </Text>
    <Icon icon_style="arrow_right" width={20} height={16} tint={theme.colorStaticScarlet} />
  </Touchable>
);

const styles = StyleSheet.create({
  line: { flexDirection: theme.componentArrowLinkFlexDirection },
  title: { flexShrink: 1, lineHeight: 16, letterSpacing: 0, marginRight: theme.componentArrowLinkSvgMarginLeft },
});
