/*
 * Shows the logged queries as a scrolling list whose rows copy their entry when pressed. The
 * choice and order of entries come from usePerformanceLog and the copying from useItem, so this
 * code only lays them out. The entry ids serve as list keys and must differ across the whole list,
 * not just within one log.
 */
import { FlatList, StyleSheet } from 'react-native';
import { Flex } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import type { PerformanceLogEntry } from '@/store/performance/performance';
import { useItem, usePerformanceLog } from './PerformanceLogHooks';

/** For developers: how long each query has taken. Pressing one copies it. */
export function PerformanceLogScreen() {
  const { flattened } = usePerformanceLog();
  return (
    <FlatList
      data={flattened}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Item entry={item} />}
      style={styles.page}
    />
  );
}

/**
 * A component, not inline markup, because it calls a hook for each entry. The status stands
 * outside the Flex, which puts it beside the other three pairs and not below them.
 */
function Item({ entry }: { entry: PerformanceLogEntry }) {
  const { onPress } = useItem(entry);
  return (
    <Touchable role="button" onPress={onPress} style={styles.item}>
      <Flex>
        <Pair label="Query: " value={entry.query} />
        <Pair label="Time: " value={`${entry.seconds}s`} />
        <Pair label="Screen: " value={entry.screen} />
      </Flex>
      <Pair label="Status: " value={entry.status} />
    </Touchable>
  );
}

/**
 * The value is nested in the label's Text, so that both flow and wrap as one paragraph.
 */
const Pair = ({ label, value }: { label: string; value: string }) => (
  <Text size={3} bold>
    {label}
    <Text size={2}>{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorStaticWhite },
  item: {
    flexDirection: 'row',
    gap: theme.sizeSpacer4,
    padding: theme.sizeSpacer4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colorStaticGrey2,
  },
});
