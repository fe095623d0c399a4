/*
 * Draws a right arrow and, while `loading`, a spinner of the same tint to its left.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { theme } from '@/design/theme';

/** An arrow, with a spinner while the next screen is prepared. */
export const Onward = ({ loading, tint = theme.colorStaticDarkblue }: { loading?: boolean; tint?: string }) => (
  <View style={styles.row}>
    {loading && <ActivityIndicator aria-hidden size="small" color={tint} />}
    <Icon icon_style="arrow_right" width={20} height={16} tint={tint} />
  </View>
);

/**
 * The gap shows once there are two children, so the arrow alone gets no extra space.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer3 } });
