import { StyleSheet, View } from 'react-native';
import { NothingHere } from '@/design/NothingHere';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = { title: string; message: string; onRetry?: () => void };

/** Shown in place of items that failed to load. The small print is for support. */
export const FeedError = ({ title, message, onRetry }: Props) => (
  <NothingHere onRetry={onRetry}>
    <View>
      <Text size={1} alignment="center" style={styles.smallPrint}>
        {title}
      </Text>
      <Text size={1} alignment="center" style={styles.smallPrint}>
        {message}
      </Text>
    </View>
  </NothingHere>
);

const styles = StyleSheet.create({ smallPrint: { color: theme.colorForegroundSlate } });
