/*
 * Shows every topic as a pill to select, or a spinner or a message with a retry button in their
 * place. `Topics` is a component of its own so that its query hook runs below the `QuietContext`
 * provider.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { QuietContext } from '@/data/query/useQueryCare';
import { NothingHere } from '@/design/NothingHere';
import { theme } from '@/design/theme';
import { PopularTags } from './PopularTags';
import { useAllTopics } from './useAllTopics';

type Props = {
  selected: Record<string, boolean>;
  onPressTopic: (key: string) => void;
  icon?: boolean;
  includeLTDs?: boolean;
};

/** All topics, with guides unless `includeLTDs` is false. */
export const AllTopics = (props: Props) => (
  <QuietContext value>
    <Topics {...props} />
  </QuietContext>
);

function Topics({ selected, onPressTopic, icon, includeLTDs }: Props) {
  const { pills, loading, refetch } = useAllTopics(includeLTDs);
  if (loading)
    return <ActivityIndicator aria-label="Loading" color={theme.colorStaticScarlet} style={styles.loading} />;
  // Reached only after the automatic retries, which wait 1 + 2 + 3 + 4 = 10 seconds in all. They
  // don't start over, so each further try needs a press.
  if (!pills.length)
    return <NothingHere text="We’re having trouble loading the topics." onRetry={() => refetch().catch(() => {})} />;
  return <PopularTags pills={pills} selected={selected} onPress={onPressTopic} icon={icon} />;
}

const styles = StyleSheet.create({ loading: { padding: theme.sizeSpacer4 } });
