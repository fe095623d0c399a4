import { StyleSheet, View } from 'react-native';
import { CardTopics } from '@/cards/post/CardTopics';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

export const RelatedTopics = ({ topics }: Pick<BasicGroup, 'topics'>) =>
  topics.length > 0 && (
    <View style={styles.topics}>
      <Text role="heading" size={4} bold>
        Related topics
      </Text>
      <CardTopics topics={topics.map(({ id, name }) => ({ id, name, color: theme.colorStaticOchreTint }))} />
    </View>
  );

const styles = StyleSheet.create({
  topics: { gap: theme.sizeSpacer3, marginHorizontal: theme.sizeSpacer5, marginBottom: theme.sizeSpacer4 },
});
