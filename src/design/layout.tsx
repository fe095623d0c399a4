import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

export const Flex = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.flex, style]} />;

export const Row = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.row, style]} />;

export const Safe = ({ style, ...rest }: SafeAreaViewProps) => <SafeAreaView {...rest} style={[styles.flex, style]} />;

export const Empty = ({ height = 10, width = 10 }: { height?: number; width?: number }) => (
  <View style={{ height, width }} />
);

/**
 * For lists with their items side by side. A tap on an iPhone's status bar is for the page around them, and their buttons
 * take the first press also while the keyboard is up.
 */
export const sideBySide = {
  horizontal: true,
  scrollsToTop: false,
  keyboardShouldPersistTaps: 'handled',
  showsHorizontalScrollIndicator: false,
} as const;

const styles = StyleSheet.create({ flex: { flex: 1 }, row: { flexDirection: 'row' } });
