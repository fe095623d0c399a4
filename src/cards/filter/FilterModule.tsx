/*
 * Shows a feed's current sort next to a button with the number of filters set. Both come from
 * `useFilterSelection` for the given id, and the same id goes along to the modal, which tells it
 * whose selection is meant.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { Row } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';
import { labelForSort, useFilterSelection } from './useFilter';

/** Shows how a feed is sorted and filtered, and opens the choice. `id`: "home" or a group's id. */
export function FilterModule({ id = 'home' }: { id?: string }) {
  const { navigate } = useMergeNavigation();
  // Either list may be absent from the selection; as empty ones they count as 0.
  const { custom_sort, filter = [], filter_q = [] } = useFilterSelection(id);
  const mostText = labelForSort(custom_sort);
  // The sort isn't counted: one `filter` and two `filter_q` values give "Sort & Filter (3)", and
  // none gives the label without a number.
  const count = filter.length + filter_q.length;
  return (
    <Row style={styles.row}>
      <Text size={4} bold aria-label={`Currently sorted by: ${mostText}`} style={styles.sort}>
        {mostText}
      </Text>
      <Button
        buttonText={count ? `Sort & Filter (${count})` : 'Sort & Filter'}
        aria-label={count ? `Sort & Filter. Currently filtered by (${count}) criteria` : 'Sort & Filter'}
        buttonType="Shadow"
        buttonSize="Small"
        buttonBackgroundColor="colorBackgroundPageCreamLite"
        onPress={() => navigate(SharedStackEnum.FilterModal, { id })}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap', gap: theme.sizeSpacer3 },
  sort: { flexShrink: 1 },
});
