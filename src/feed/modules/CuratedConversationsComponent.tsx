import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useOnReply } from '@/cards/actions/postActions';
import { ExpertMark } from '@/cards/member/ExpertMark';
import { usePostCardById } from '@/cards/post/PostCardById';
import type { TopConvo } from '@/data/feed/topConversationMapper';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

/** Loads the post with the card, so that it opens at once. */
function useCardPress({ post_id }: TopConvo) {
  const { record } = useRecord();
  const { onCardPress: open } = useOnReply(usePostCardById(post_id));
  const onCardPress = () => {
    record({ event_type: MirravelEvents.CuratedClick, unit_name: 'curated_conversations', post_id });
    open?.();
  };
  return { onCardPress: open && onCardPress };
}

/** A much discussed post. */
export function CuratedConversationsComponent({ content }: { content: TopConvo }) {
  const { onCardPress } = useCardPress(content);
  const { top_conversation_title, num_comments, has_expert_engagement } = content;
  return (
    <Opener onPress={onCardPress} style={styles.card}>
      <Text size={3} bold numberOfLines={3}>
        {top_conversation_title}
      </Text>
      <View style={styles.row}>
        <Text size={1} bold underline>
          {num_comments} comments
        </Text>
        {has_expert_engagement && <ExpertMark label="with an expert" />}
      </View>
    </Opener>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: theme.sizeSpacer2,
    padding: theme.sizeSpacer4,
    borderWidth: theme.borderWidth1,
    borderRadius: theme.borderRadius1,
    borderColor: theme.componentCardWrapperBorderColorDefault,
    backgroundColor: theme.colorStaticWhite,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer2 },
});
