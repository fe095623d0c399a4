import { StyleSheet, View } from 'react-native';
import type { EIcon } from './assets';
import { Icon } from './Icon';
import { Text } from './Text';
import { BodyF2 } from './textStyles';
import { theme } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

type Props = TouchableProps & {
  text: string;
  icon?: EIcon;
  width?: number;
  height?: number;
  notificationNumber?: number;
  description?: string;
  textSize?: 'Default' | 'Large';
  rightIcon?: EIcon;
  divider?: boolean;
};

export const ArrowBlockLink = ({
  text,
  icon,
  width,
  height,
  notificationNumber = 0,
  description,
  textSize = 'Default',
  rightIcon = 'caret_right',
  divider = true,
  style,
  ...rest
}: Props) => (
  <View style={styles.container}>
    <View style={divider && styles.line}>
      <Touchable
        role="button"
        accessibilityLabel={description ? `${text} ${description}` : text}
        {...rest}
        style={[styles.row, textSize === 'Large' && styles.largeRow, style]}
      >
        <View style={styles.label}>
          {icon && (
            <View style={styles.icon}>
              <Icon icon_style={icon} width={width} height={height} tint={theme.colorForegroundDarkblue} />
            </View>
          )}
          <Text bold style={[styles.text, textSize === 'Large' && styles.largeText]}>
            {text}
          </Text>
        </View>
        <Icon icon_style={rightIcon} width={20} height={20} tint={theme.colorForegroundScarlet} />
      </Touchable>
      {icon && notificationNumber !== 0 && (
        <View aria-hidden style={[styles.badge, textSize === 'Large' && styles.largeBadge]}>
          <Text size={1} style={styles.count}>
            {notificationNumber > 100 ? '100+' : notificationNumber}
          </Text>
        </View>
      )}
      {description && (
        <BodyF2 aria-hidden style={styles.description}>
          {description}
        </BodyF2>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  container: {
    width: theme.componentArrowBlockLinkContainerWidth,
    paddingHorizontal: theme.componentArrowBlockLinkContainerPaddingRight,
  },
  line: {
    borderBottomWidth: theme.componentArrowBlockLinkLineBorderWidthBottom,
    borderBottomColor: theme.componentArrowBlockLinkLineBorderColor,
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: theme.sizeSpacer4,
  },
  largeRow: { paddingVertical: theme.sizeSpacer5 },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: theme.componentArrowBlockLinkIconView },
  text: { flexShrink: 1, fontSize: theme.componentTextFontSize3, lineHeight: theme.lineHeightDefault5 },
  largeText: { fontSize: theme.componentTextFontSize5 },
  badge: {
    position: 'absolute',
    pointerEvents: 'none',
    top: theme.sizeSpacer4 + theme.sizeSpacerN2,
    left: theme.sizeSpacer1,
    minWidth: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer1,
    alignItems: 'center',
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorForegroundScarlet,
  },
  largeBadge: { top: theme.sizeSpacer5 + theme.sizeSpacerN2 },
  count: { color: theme.colorStaticWhite },
  description: {
    marginTop: -16,
    marginBottom: theme.sizeSpacer4,
    marginRight: theme.sizeSpacer4,
    color: theme.componentArrowBlockLinkBodyF2Color,
  },
});
