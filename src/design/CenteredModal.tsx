import { StyleSheet, View, type ViewProps } from 'react-native';

/** Centres the card of a modal route. */
export const CenteredModal = ({ children, style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.screen, style]}>
    <View style={styles.column}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 20 },
  column: { maxHeight: '80%' }, // keeps clear of the camera at the top
});
