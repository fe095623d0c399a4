import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

export const FeedHeading = ({ title, size = 6 }: { title: string; size?: 5 | 6 }) => (
  <Text role="heading" size={size} bold style={styles.heading}>
    {title}
  </Text>
);

const styles = StyleSheet.create({ heading: { marginTop: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 } });
