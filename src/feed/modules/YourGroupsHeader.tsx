import { StyleSheet, View } from 'react-native';
import { SectionHeading } from '@/design/SectionHeading';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useMergeNavigation } from '@/navigation/hooks';

/** The heading above the member's groups, or above all groups if the member has none. */
export function YourGroupsHeader({ which }: { which: 'your_groups' | 'all_groups' }) {
  const isYours = which === 'your_groups';
  const { navigate } = useMergeNavigation();
  return (
    <View style={styles.header}>
      <SectionHeading style={styles.title}>{isYours ? 'Your groups' : 'Browse groups'}</SectionHeading>
      {isYours && (
        <Touchable role="button" hitSlop={12} onPress={() => navigate('AllGroupsScreen', { type: 'all' })}>
          <Text size={2} underline>
            All groups
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer3,
    marginTop: theme.sizeSpacer4,
    marginHorizontal: theme.sizeSpacer4,
  },
  title: { flex: 1 },
});
