import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

export const Flex = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.flex, style]} />;

export const Row = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.row, style]} />;

export const Safe = ({ style, ...rest }: SafeAreaViewProps) => <SafeAreaView {...rest} style={[styles.flex, style]} />;

export const Empty = ({ height = 10, width = 10 }: { height?: number; width?: number }) => (
  <View style={{ height, width }} />
);

const styles = StyleSheet.create({ flex: { flex: 1 }, row: { flexDirection: 'row' } });
