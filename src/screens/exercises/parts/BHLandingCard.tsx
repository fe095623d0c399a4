import { StyleSheet, View } from 'react-native';
import { Card } from '@/design/Card';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme, type ColorToken } from '@/design/theme';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { Onward } from './Onward';

type Props = TouchableProps & {
  title?: string;
  body?: string;
  /** How long it takes, such as "3 min". */
  duration?: string;
  cardBackgroundColor?: ColorToken;
  borderColor?: ColorToken;
  loading?: boolean;
  cardDisabled?: boolean;
};

/** Opens an exercise's method or log from its first screen. */
export const BHLandingCard = ({
  title,
  body,
  duration,
  cardBackgroundColor,
  borderColor,
  loading,
  cardDisabled,
  ...rest
}: Props) => (
  <Touchable role="link" activeOpacity={0.8} aria-busy={loading} {...rest} disabled={cardDisabled}>
    <Card cardBackgroundColor={cardBackgroundColor} cardBorderColor={borderColor} style={styles.card}>
      <Text size={6} bold>
        {title}
      </Text>
      <Text size={3} style={styles.body}>
        {body}
      </Text>
      <View style={styles.row}>
        {duration ? (
          <View style={styles.time}>
            <Icon icon_style="bh_clock" width={20} height={20} tint={theme.colorStaticDarkblue} />
            <Text size={3}>{duration}</Text>
          </View>
        ) : (
          <View />
        )}
        <Onward loading={loading} />
      </View>
    </Card>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { gap: theme.sizeSpacer2, padding: theme.sizeSpacer4 },
  body: { lineHeight: 26 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: theme.sizeSpacer2 },
  time: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer2 },
});
