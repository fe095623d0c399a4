import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TableDivider } from './TableDivider';
import { Text } from './Text';
import { theme } from './theme';

/** The title at the head of the profile's pages. */
export const ProfileTop = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View>
    <View style={styles.top}>
      <Text role="heading" aria-level={1} size={7} bold style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
    <TableDivider
      divider="wave2"
      tintColor="colorBackgroundHighPeachTint"
      waveBackgroundColor="colorBackgroundPageCreamLite"
    />
  </View>
);

const OVERSCROLL = 400; // keeps the colour above the page when it is pulled down

const styles = StyleSheet.create({
  top: {
    marginTop: -OVERSCROLL,
    paddingTop: OVERSCROLL,
    paddingHorizontal: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPagePeachTint,
    // Some phones would show a hairline between it and the wave.
    marginBottom: -1,
    zIndex: 1,
  },
  title: { marginBottom: theme.sizeSpacer4 },
});
