import { StyleSheet, View } from 'react-native';
import { boxShadow } from './boxShadow';
import { boldItalics, Text } from './Text';
import { theme } from './theme';

/** Marks the title of a new feature. */
export const NewTag = () => (
  <View style={styles.tag}>
    <Text style={styles.text}>NEW</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: theme.colorForegroundDarkblue,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, 0.05),
  },
  text: { ...boldItalics, fontSize: 12, lineHeight: 22, letterSpacing: 0.3, color: theme.colorStaticWhite },
});
