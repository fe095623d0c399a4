/*
 * Draws a post at full length: topics, title, body, link preview, and below them either the band
 * for a hidden post or the footer with the reactions. A hidden post has no footer, even for
 * members.
 */
import { StyleSheet, View } from 'react-native';
import { CardContent } from '@/cards/post/CardParts';
import { useIsModerator } from '@/cards/actions/moderation';
import { HiddenBand } from '@/cards/post/CardFrame';
import { CardTopics } from '@/cards/post/CardTopics';
import { useTopicForIntroductionPostCard } from '@/cards/post/introductionTopics';
import { LinkPreviewFull } from '@/cards/post/LinkPreviewFull';
import { RichBody } from '@/cards/post/RichBody';
import { useHighlight } from '@/cards/post/search';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { ThreadFooter } from '../thread/ThreadFooter';

type Props = {
  post: SimplifiedPost;
  /** Focuses the comment box. */
  onReply?: () => void;
};

/** The whole post. Only members of its group can react. */
export function FullPost({ post, onReply }: Props) {
  // Also given to the body, so the text and the band follow the same state.
  const { hidden } = useIsModerator(post);
  const topics = useTopicForIntroductionPostCard(post, true);
  // The hook must run on each render, even for a post without a title, so the check for an empty
  // title comes later, in the markup.
  const title = useHighlight(post.title);
  // The group's type is one sign of an introduction and found topics are the other; either is
  // enough for the footer.
  const { is_user_subscribed, type } = post.group;
  return (
    <View style={styles.post}>
      <CardContent style={styles.content}>
        {topics && <CardTopics {...topics} />}
        {!!post.title && (
          <Text role="heading" aria-level={1} size={3} bold>
            {title}
          </Text>
        )}
        <RichBody content={post} tappable hidden={hidden} />
      </CardContent>
      {post.link_preview && <LinkPreviewFull {...post.link_preview} type="inline" />}
      {hidden && <HiddenBand />}
      {is_user_subscribed && !hidden && (
        <ThreadFooter item={post} isIntroPost={type === 'MEET_THE_COMMUNITY' || !!topics} onReply={onReply} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  post: { backgroundColor: theme.componentFullPostContainerBackgroundColor },
  content: { gap: theme.sizeSpacer3, paddingTop: theme.sizeSpacer4 },
});
