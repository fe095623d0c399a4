import { StyleSheet, View } from 'react-native';
import { Animations } from '@/design/Animation';
import { LateAnimation } from '@/design/LateAnimation';
import { TableDivider } from '@/design/TableDivider';
import { theme, type ColorToken } from '@/design/theme';

/** Ends the white part of a screen that shows what is commented on. */
export const ThreadDivider = ({ tintColor = 'colorBackgroundHighPeachTint' }: { tintColor?: ColorToken }) => (
  <TableDivider divider="triangle" tintColor={tintColor} waveBackgroundColor="colorStaticWhite" />
);

/** Stands for a post, tip or poll with its comments until it is there. */
export const ThreadLoading = () => (
  <View role="progressbar" aria-label="Loading" style={styles.page}>
    <View style={styles.unknown} />
    <ThreadDivider />
    <LateAnimation animation={Animations.lightSweep} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundHighPeachTint },
  unknown: { height: '40%', backgroundColor: theme.colorStaticWhite },
});
