/*
 * Draws the full-height card of an introduction from a single post. `usePostCard` supplies the
 * state and handlers, `useAccessibility` the texts, and the component hands both out to the frame,
 * header, body and footer. A hidden post keeps its header and body but loses the footer with its
 * reactions. The comparison by `isDeepEqual` spares a redraw when the parent passes an equal copy
 * of the post.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { isDeepEqual } from '@/base/isDeepEqual';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { theme } from '@/design/theme';
import { CardContent, CardFooter, CardHeader } from './CardParts';
import { extractFromProps, useAccessibility } from './cardText';
import { ReactionFooter } from '../reactions/ReactionFooter';
import { usePostCard } from './usePostCard';
import { CardFrame } from './CardFrame';
import { CardTopics } from './CardTopics';
import { CommentHeader } from './CommentHeader';
import { useTopicForIntroductionPostCard } from './introductionTopics';
import { NoComments } from './PostCardFooter';
import { RichBody } from './RichBody';

/** A new member's introduction, with a button to say hi. */
export const NewMeetTheCommunityPostCard = memo(function NewMeetTheCommunityPostCard({
  content,
}: {
  content: SimplifiedPost;
}) {
  const card = usePostCard({ content });
  // One call serves three places: the label goes to the frame, `appended` to the body and `text`
  // to the reaction footer.
  const { accessibilityLabel, appended, text } = useAccessibility(
    extractFromProps({ content }),
    card.hidden,
    card.created_by,
  );
  // May give nothing, in which case the row of pills is left out.
  const topics = useTopicForIntroductionPostCard(content);
  const { numComments } = content;
  // `onPress` must stay behind the spread. `card` has an `onPress` too, which opens the options
  // and goes to the header; without the override, pressing the card would run that one.
  return (
    <CardFrame {...card} accessibilityLabel={accessibilityLabel} onPress={card.onCardPress} fullHeight>
      <CardHeader>
        <CommentHeader
          post={content}
          created_by={card.created_by ?? content.created_by}
          onPress={card.onPress}
          withOptions
          hidden={card.hidden}
          isNewMeetTheCommunity
          fixedHeight={34}
        />
      </CardHeader>
      <CardContent fullHeight style={styles.content}>
        {topics && <CardTopics {...topics} isNewMeetTheCommunity />}
        <RichBody content={content} hidden={card.hidden} appended={appended} numberOfLines={3} />
      </CardContent>
      {!card.hidden && (
        <CardFooter>
          <ReactionFooter
            isIntroPost
            reaction={card.reaction}
            reactionRollup={card.reaction_rollup}
            onEmojiPressed={card.onLike}
            onReply={card.onReply}
            onCardPress={card.onCardPress}
            numComments={numComments}
            text={text}
            hasExpertEngagement={card.hasExpertEngagement}
          />
          {!numComments && <NoComments />}
        </CardFooter>
      )}
    </CardFrame>
  );
}, isDeepEqual);

const styles = StyleSheet.create({ content: { gap: theme.sizeSpacer2 } });
