import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/design/theme';
import { useSearchFromHome } from '@/navigation/hooks';
import { BarButton } from './BarButton';
import { BarRow } from './BarRow';

/** Has no title: the page below shows its own. */
export function ResourceNavbar() {
  const { goBack } = useNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  return (
    <BarRow style={styles.bar}>
      <BarButton icon="back_arrow" onPress={goBack} />
      <View style={styles.gap} />
      <BarButton icon="search" label="Search" onPress={onSearchIconPressed} />
    </BarRow>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.colorBackgroundHighPeachTint },
  gap: { flex: 1 },
});
