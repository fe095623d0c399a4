import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

/** Stands where a screen is still to come: its name and a way back. */
export function PlainPage() {
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <SafeAreaView style={styles.page}>
      <Text role="heading" size={4} bold>
        {name}
      </Text>
      {navigation.getState()!.index > 0 && <PlainButton label="Back" onPress={navigation.goBack} />}
    </SafeAreaView>
  );
}

const PlainButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.button}>
    <Text size={3} bold>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.sizeSpacer4,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: theme.sizeSpacer4 },
});
