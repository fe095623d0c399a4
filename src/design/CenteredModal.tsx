import { StyleSheet, View, type ViewProps } from 'react-native';

/** Frames the card of a modal route in the middle of the screen. */
export const CenteredModal = ({ children, style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.screen, style]}>
    <View style={styles.column}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 20 },
  column: { maxHeight: '80%' }, // leaves more room at the top than any phone's camera takes
});
