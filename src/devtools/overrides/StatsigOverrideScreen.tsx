/*
 * Shows a row for each gate and then for each experiment, with three buttons of which the current
 * choice is marked. A row gets its selection and press handlers from useItem: a press goes to the
 * store, and the changed selection comes back through the same hook. The screen holds no state of
 * its own.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Row, Safe } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { EXPERIMENTS, GATES, useItem } from './StatsigOverrideHooks';

/**
 * The first word of each pair goes to the store, the second is shown. The const assertion keeps
 * the words as literal types, so that onPress accepts them.
 */
const choices = [
  ['default', 'Default'],
  ['on', 'On'],
  ['off', 'Off'],
] as const;

/** For testers: forces gates and experiments on or off, on this device. */
export const StatsigOverrideScreen = () => (
  <Safe edges={['bottom']} style={styles.page}>
    <ScrollView contentContainerStyle={styles.list}>
      {GATES.map((gate) => (
        <Item key={gate} title={gate} />
      ))}
      {EXPERIMENTS.map((experiment) => (
        <Item key={experiment.title} {...experiment} />
      ))}
    </ScrollView>
  </Safe>
);

/**
 * A component of its own because useItem is a hook and may not be called inside the map callbacks
 * above.
 */
function Item(item: { title: string; eKey?: string }) {
  const { onPress, selected } = useItem(item);
  return (
    <Row style={styles.item}>
      <Text size={2} style={styles.title}>
        {item.title}
      </Text>
      <Row role="radiogroup" aria-label={item.title} style={styles.choices}>
        {choices.map(([choice, label]) => (
          <Touchable
            key={choice}
            role="radio"
            aria-checked={selected === choice}
            onPress={onPress(choice)}
            style={[styles.choice, selected === choice && styles.selected]}
          >
            <Text size={2}>{label}</Text>
          </Touchable>
        ))}
      </Row>
    </Row>
  );
}

/**
 * The hidden overflow clips the buttons' backgrounds to the rounded border. In the style list of a
 * button, selected has to come after choice, since both set a background.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.colorStaticWhite },
  list: { padding: theme.sizeSpacer4, gap: theme.sizeSpacer2 },
  item: { alignItems: 'center', gap: theme.sizeSpacer2 },
  title: { flex: 1 },
  choices: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: theme.colorStaticGrey2,
    borderRadius: theme.borderRadius1,
  },
  choice: {
    minHeight: theme.utilTarget,
    justifyContent: 'center',
    paddingHorizontal: 10,
    backgroundColor: theme.colorStaticWhite,
  },
  selected: { backgroundColor: theme.colorBackgroundLiteMidblueLite },
});
