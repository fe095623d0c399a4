import { StyleSheet, View } from 'react-native';
import { formatName } from '@/base/text';
import type { SimplifiedTopic } from '@/data/topic/topicMapper';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { HPill } from '@/design/HPill';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';

const BYLINE = 'Here to answer questions from the community.';

export function ExpertModule({ topic, user }: { topic: SimplifiedTopic; user: SimplifiedUser }) {
  const { navigate } = useMergeNavigation();
  const byline = user.is_internal_expert ? user.expert_bio : user.expert_group?.description;
  return (
    <View style={styles.module}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text size={2}>
            Meet our expert in{' '}
            <Text
              size={2}
              bold
              role="link"
              onPress={() => navigate('TopicScreen', { topicId: topic.id })}
              style={styles.topic}
            >
              {topic.name}
            </Text>
          </Text>
          <Text role="heading" size={6} bold>
            {formatName(user)}
          </Text>
        </View>
        <HPill size="xs" imageURL={user.picture} />
      </View>
      <Text size={2} numberOfLines={5} style={styles.byline}>
        {byline || BYLINE}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  module: { gap: theme.sizeSpacer4, marginBottom: theme.sizeSpacer4 },
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingLeft: theme.componentModuleExpertContainerPaddingLeft },
  words: { flex: 1, gap: theme.sizeSpacer1 },
  topic: { color: theme.componentModuleExpertCalloutBoldColor },
  byline: { marginHorizontal: theme.sizeSpacer4 },
});
