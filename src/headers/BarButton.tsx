import { StyleSheet, View } from 'react-native';
import type { EIcon } from '@/design/assets';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

const labels: { [Name in EIcon]?: string } = { back_arrow: 'Back', three_dots_small: 'Options' };

function labelOf(icon: EIcon, badge?: string) {
  if (icon === 'union') return badge ? `${badge} notifications` : 'notification';
  return labels[icon] ?? icon;
}

type Props = {
  icon: EIcon;
  /** For screen readers, where the icon's name doesn't say what it does. */
  label?: string;
  onPress?: () => void;
  /** A count over the icon's corner; none for 0. */
  badge?: string;
  /** Another button is right above or below: the hit area then grows to the sides only. */
  isStacked?: boolean;
};

export const BarButton = ({ icon, label, onPress, badge, isStacked }: Props) => (
  <Touchable
    role="button"
    aria-label={label ?? labelOf(icon, badge)}
    hitSlop={isStacked ? { left: 20, right: 20 } : 20}
    onPress={onPress}
    style={styles.button}
  >
    <Icon icon_style={icon} tint={theme.componentIconColorDefault} width={20} height={20} />
    {badge && Number(badge) !== 0 ? (
      <View aria-hidden style={styles.badge}>
        <Text size={1} style={styles.count}>
          {badge}
        </Text>
      </View>
    ) : null}
  </Touchable>
);

/** Pressable room around the icon. Bars take it off their own padding, so that the icon lines up with the page. */
export const BUTTON_MARGIN = 10;

const styles = StyleSheet.create({
  button: { width: 20 + 2 * BUTTON_MARGIN, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 4,
    left: 20,
    minWidth: theme.sizeSpacer4,
    alignItems: 'center',
    paddingHorizontal: theme.sizeSpacer1,
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorForegroundScarlet,
  },
  count: { color: theme.colorStaticWhite },
});
