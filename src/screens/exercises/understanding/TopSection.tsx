import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TableDivider } from '@/design/TableDivider';
import { theme } from '@/design/theme';

/** The main results, at the top of the page. */
export const TopSection = ({ children }: { children: ReactNode }) => (
  <>
    <View style={styles.section}>{children}</View>
    <TableDivider
      divider="wave"
      tintColor="colorBackgroundLiteCreamLite"
      waveBackgroundColor="colorForegroundOchreTint"
    />
  </>
);

const styles = StyleSheet.create({
  section: { gap: 32, paddingVertical: 32, backgroundColor: theme.colorForegroundOchreTint },
});
