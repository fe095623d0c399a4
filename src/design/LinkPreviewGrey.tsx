import { StyleSheet, View } from 'react-native';
import { boxShadow } from './boxShadow';
import { theme } from './theme';

/** Shown while a link's preview loads. */
export const LinkPreviewGrey = () => (
  <View style={styles.container}>
    <View style={styles.box}>
      <View style={styles.image} />
      <View style={styles.content}>
        <View style={[styles.bar, { marginBottom: theme.sizeSpacer1 }]} />
        <View style={[styles.bar, { width: '75%', marginBottom: theme.sizeSpacer3 }]} />
        <View style={[styles.bar, { width: '25%' }]} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  container: {
    backgroundColor: theme.colorBackgroundPageCreamLite,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, theme.opacity5),
  },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: 4, borderColor: theme.colorStaticGrey4 },
  image: { height: 160, backgroundColor: theme.colorStaticGrey3 },
  content: {
    paddingTop: theme.sizeSpacer3,
    paddingBottom: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  bar: { height: 15, borderRadius: 4, backgroundColor: theme.colorStaticGrey3 },
});
