/*
 * Draws a centred heading in two lines, "Introducing" above "Exercises" with a `NewTag` beside it;
 * it takes no props and holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { NewTag } from '@/design/NewTag';
import { BodyF4, HeaderF10 } from '@/design/textStyles';

export const IntroducingExercises = () => (
  <>
    <BodyF4 style={styles.line}>Introducing</BodyF4>
    <View style={styles.row}>
      <HeaderF10>Exercises</HeaderF10>
      <NewTag />
    </View>
  </>
);

const styles = StyleSheet.create({
  line: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});
