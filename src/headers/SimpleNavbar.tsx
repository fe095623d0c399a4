import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { BarRow } from './BarRow';
import { useBackButton } from './useBackButton';
import { useSearchState } from './useSearchState';

export function SimpleNavbar({ title }: { title?: string }) {
  const { onBack } = useSearchState();
  useBackButton(onBack);
  return (
    <BarRow>
      <BarButton icon="back_arrow" onPress={onBack} />
      {title ? (
        <Text role="heading" size={2} bold numberOfLines={1} alignment="center" style={styles.title}>
          {title}
        </Text>
      ) : null}
    </BarRow>
  );
}

const styles = StyleSheet.create({ title: { flex: 1, marginRight: 20 + 2 * BUTTON_MARGIN } });
