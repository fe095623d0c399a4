import { StyleSheet, View } from 'react-native';
import { GroupWithButton } from '@/cards/group/GroupWithButton';
import { useGroupAndPostsSet } from '@/cards/group/useGroupAndPostsSet';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { useAmISubscribed } from '@/data/group/useAmISubscribed';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import type { Band } from '../feedItems';

type Props = { title: string; group: MinimalGroup; backgroundColor?: Band };

export function ExpertGroup({ title, group, backgroundColor }: Props) {
  const subscribed = useAmISubscribed(group.id);
  const { onCtaPushed, onGroupPushed } = useGroupAndPostsSet();
  return (
    <View style={styles.module}>
      <Text role="heading" size={2} bold>
        {title}
      </Text>
      <GroupWithButton
        group={group}
        buttonText={subscribed ? 'Post' : 'Join'}
        buttonLabel={subscribed ? `Post in group ${group.name}` : `Join ${group.name}`}
        backgroundColor={backgroundColor}
        onPress={() => void onCtaPushed(group)}
        onOpen={() => onGroupPushed(group)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  module: { gap: theme.sizeSpacer4, marginTop: theme.sizeSpacer5, marginHorizontal: theme.sizeSpacer4 },
});
