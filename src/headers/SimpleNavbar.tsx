import { StyleSheet } from 'react-native';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { BarRow } from './BarRow';
import { BarTitle } from './BarTitle';
import { useBackButton } from './useBackButton';
import { useSearchState } from './useSearchState';

export function SimpleNavbar({ title }: { title?: string }) {
  const { onBack } = useSearchState();
  useBackButton(onBack);
  return (
    <BarRow>
      <BarButton icon="back_arrow" onPress={onBack} />
      {title ? (
        <BarTitle size={2} bold alignment="center" style={styles.title}>
          {title}
        </BarTitle>
      ) : null}
    </BarRow>
  );
}

const styles = StyleSheet.create({ title: { flex: 1, marginRight: 20 + 2 * BUTTON_MARGIN } });
