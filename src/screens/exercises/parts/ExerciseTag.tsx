/*
 * Shows a short text in capitals on a small coloured pill.
 */
import { StyleSheet, View } from 'react-native';
import { BodyF2 } from '@/design/textStyles';
import { theme } from '@/design/theme';

export const ExerciseTag = ({ text }: { text: string }) => (
  <View style={styles.pill}>
    <BodyF2 style={styles.text}>{text.toUpperCase()}</BodyF2>
  </View>
);

/**
 * `alignSelf` keeps the pill as wide as its text; a column parent would otherwise stretch it.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: theme.colorStaticOchreLite,
  },
  text: { fontSize: 12, letterSpacing: 0.3 },
});
