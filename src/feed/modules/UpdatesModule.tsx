import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = { numPosts: number; numGroups: number };

/** Counts the news in groups that the feed doesn't show. */
export const UpdatesModule = ({ numPosts, numGroups }: Props) => (
  <Text size={5} bold style={styles.text}>
    You have {numPosts} new posts in {numGroups} more groups.
  </Text>
);

const styles = StyleSheet.create({ text: { width: '70%', marginHorizontal: theme.sizeSpacer4 } });
