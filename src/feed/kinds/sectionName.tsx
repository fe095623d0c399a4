import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    section_name: { title: string };
  }
}

export const sectionName: FeedKind<'section_name'> = {
  draw: ({ title }) => (
    <Text role="heading" size={7} bold style={styles.section}>
      {title}
    </Text>
  ),
};

const styles = StyleSheet.create({
  section: { marginVertical: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 },
});
