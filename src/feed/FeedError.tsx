import { StyleSheet, View } from 'react-native';
import { NothingHere } from '@/design/NothingHere';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = { title: string; message: string; onRetry?: () => void };

/** Stands in the place of what could not be loaded. The small print is for whoever helps. */
export const FeedError = ({ title, message, onRetry }: Props) => (
  <NothingHere text="We’re having trouble loading this right now." onRetry={onRetry}>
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
