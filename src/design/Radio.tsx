/*
 * Draws a radio button as a bordered ring, with a filled dot inside while it is selected.
 */
import { StyleSheet, View } from 'react-native';
import { theme, type ColorToken } from './theme';

type Props = {
  selected?: boolean;
  /**
   * The border lies within this size. A selected ring of 27 has 27 - 2 × 2 = 23 inside, so a dot
   * of 20 leaves a gap of 1.5 all round.
   */
  outerCircleSize?: number;
  innerCircleSize?: number;
  /** The ring's colour while not selected. */
  borderColor?: ColorToken;
};

/** Only the drawing: the row around it handles presses and screen readers. */
export const Radio = ({
  selected = false,
  outerCircleSize = 27,
  innerCircleSize = 20,
  borderColor = 'colorStaticGrey3',
}: Props) => (
  <View
    style={[
      styles.ring,
      { width: outerCircleSize, height: outerCircleSize },
      selected ? styles.selected : { borderColor: theme[borderColor] },
    ]}
  >
    {selected && <View style={[styles.dot, { width: innerCircleSize, height: innerCircleSize }]} />}
  </View>
);

/**
 * `selected` comes after `ring` in the style list, so its border of 2 replaces the 1.
 */
const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: theme.borderRadiusCircle,
    backgroundColor: theme.colorStaticWhite,
  },
  selected: { borderWidth: 2, borderColor: theme.colorForegroundDarkblue },
  dot: { borderRadius: theme.borderRadiusCircle, backgroundColor: theme.colorForegroundDarkblue },
});
