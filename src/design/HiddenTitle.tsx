import { Platform, StyleSheet } from 'react-native';
import { Text } from './Text';

/** Names a screen that shows no title, for screen readers and the browser's window. */
export const HiddenTitle = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={1} style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    position: 'absolute',
    pointerEvents: 'none',
    // iPhones skip what has no opacity.
    ...Platform.select({ web: { opacity: 0 }, default: { color: 'transparent' } }),
  },
});
