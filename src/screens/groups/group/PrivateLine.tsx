import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

/** A line about a group. Private groups have a lock before it. */
export const PrivateLine = ({ isOpen, children }: { isOpen?: boolean; children: string }) => (
  <View style={styles.row}>
    {!isOpen && <Icon icon_style="key_lock" width={18} height={14} tint={theme.colorForegroundDarkblue} />}
    <Text size={2}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: theme.sizeSpacer2 },
});
