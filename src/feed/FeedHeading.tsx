import { StyleSheet } from 'react-native';
import { SectionHeading } from '@/design/SectionHeading';
import { theme } from '@/design/theme';

export const FeedHeading = ({ title, size }: { title: string; size?: 6 | 7 }) => (
  <SectionHeading size={size} style={styles.heading}>
    {title}
  </SectionHeading>
);

const styles = StyleSheet.create({ heading: { marginTop: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 } });
