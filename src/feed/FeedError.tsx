import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

type Props = { title: string; message: string; onRetry?: () => void };

/** Stands in the place of what could not be loaded. The small print is for whoever helps. */
export const FeedError = ({ title, message, onRetry }: Props) => (
  <View style={styles.place}>
    <Text role="status" size={3} alignment="center">
      We’re having trouble loading this right now.
    </Text>
    {onRetry && (
      <Button
        buttonText="Try again"
        buttonType="Shadow"
        buttonBackgroundColor="colorBackgroundPageCreamLite"
        onPress={onRetry}
      />
    )}
    <View>
      <Text size={1} alignment="center" style={styles.smallPrint}>
        {title}
      </Text>
      <Text size={1} alignment="center" style={styles.smallPrint}>
        {message}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
  smallPrint: { color: theme.colorForegroundSlate },
});
