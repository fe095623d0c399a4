import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { theme } from '@/design/theme';

export const SimpleFallback = () => (
  <View style={styles.page}>
    <ActivityIndicator size="large" aria-label="Loading" color={theme.colorStaticScarlet} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: theme.colorBackgroundPageCreamLite },
});
