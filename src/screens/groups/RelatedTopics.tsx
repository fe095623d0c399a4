import { StyleSheet, View } from 'react-native';
import { PopularTags } from '@/cards/topic/PopularTags';
import { useOpenTopic } from '@/cards/topic/useOpenTopic';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

export function RelatedTopics({ topics }: Pick<BasicGroup, 'topics'>) {
  const open = useOpenTopic();
  if (!topics.length) return null;
  return (
    <View style={styles.topics}>
      <Text role="heading" size={4} bold>
        Related topics
      </Text>
      <PopularTags pills={topics} onPress={open} icon={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  topics: { gap: theme.sizeSpacer3, marginHorizontal: theme.sizeSpacer4, marginBottom: theme.sizeSpacer4 },
});
