import { StyleSheet, View } from 'react-native';
import { Animations } from '@/design/Animation';
import { LateAnimation } from '@/design/LateAnimation';
import { NothingHere } from '@/design/NothingHere';
import { TableDivider } from '@/design/TableDivider';
import { theme, type ColorToken } from '@/design/theme';
import { Padding } from '@/headers/Padding';

/** The lower edge of the post, tip, poll or comment at the top. */
export const ThreadDivider = ({ tintColor = 'colorBackgroundHighPeachTint' }: { tintColor?: ColorToken }) => (
  <TableDivider divider="triangle" tintColor={tintColor} waveBackgroundColor="colorStaticWhite" />
);

/** Shown while a post, tip or poll with its comments loads. */
export const ThreadLoading = () => (
  <View accessible role="progressbar" aria-label="Loading" style={styles.page}>
    <View style={styles.unknown} />
    <ThreadDivider />
    <LateAnimation animation={Animations.lightSweep} />
  </View>
);

/** Shown in the place of what others have deleted or hidden meanwhile. */
export const ThreadMissing = () => (
  <View style={styles.page}>
    <Padding />
    <NothingHere />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundHighPeachTint },
  unknown: { height: '40%', backgroundColor: theme.colorStaticWhite },
});
