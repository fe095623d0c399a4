import { StyleSheet, View } from 'react-native';
import { useOnGroupJoin } from '@/cards/group/useOnGroupJoin';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

/** The end of a group's list. Invites non-members to join. */
export function BecomeMember({ group }: { group: BasicGroup }) {
  const { onJoin } = useOnGroupJoin(group);
  if (group.is_user_subscribed) return <View style={styles.space} />;
  if (group.groupType === 'STANDARD')
    return (
      <View style={styles.block}>
        <Text role="heading" size={4} bold alignment="center">
          Become a member of this group to view more
        </Text>
      </View>
    );
  return (
    <View style={styles.block}>
      <Text size={4} bold alignment="center">
        This group is private
      </Text>
      <Text size={3} alignment="center">
        Join this group to view or participate in discussions.
      </Text>
      <Button
        buttonText="Join"
        buttonType="Shadow"
        buttonBackgroundColor="colorBackgroundHighPeachTint"
        onPress={onJoin}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { height: 150 },
  block: { alignItems: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer5, paddingBottom: 120 },
});
