import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { theme } from '@/design/theme';

/** Separates a module from the rest of the feed. */
export const Squiggles = () => (
  <View style={styles.row}>
    <Icon icon_style="four_squiggles" tint={theme.colorForegroundPeach} width={246} height={29} />
  </View>
);

const styles = StyleSheet.create({ row: { alignItems: 'center', marginVertical: theme.sizeSpacer3 } });
