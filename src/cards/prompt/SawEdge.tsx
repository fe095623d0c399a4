import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';

/** A saw-toothed lower edge for a coloured block. */
export const SawEdge = ({ color }: { color: string }) => (
  <View style={styles.cut}>
    <Icon icon_style="saw" width={640} height={4} tint={color} />
  </View>
);

const styles = StyleSheet.create({ cut: { height: 4, overflow: 'hidden' } });
