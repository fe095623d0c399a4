import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { CardContent, CardHeader } from './CardParts';
import { extractFromProps, useAccessibility, type CardProps } from './cardText';
import { usePostCard } from './usePostCard';
import { CardFrame } from './CardFrame';
import { CardTopics, type CardTopicsProps } from './CardTopics';
import { CommentHeader } from './CommentHeader';
import { useTopicForIntroductionPostCard } from './introductionTopics';
import { LinkPreviewFull } from './LinkPreviewFull';
import { PostCardFooter } from './PostCardFooter';
import { FittedBody, RichBody } from './RichBody';
import { useHighlight } from './search';

export type PostCardProps = CardProps & {
  withPostType?: boolean;
  withGroupName?: boolean;
  /** Adds the button that saves a post, or opens a comment's menu. */
  withOptions?: boolean;
  fullHeight?: boolean;
  truncateBodyAfterLines?: number;
  truncateTitleAfterLines?: number;
  footerHidden?: boolean;
  /** The card itself can't be pressed. */
  disabled?: boolean;
  /** The topics to choose from while an introduction is written. */
  topicsList?: CardTopicsProps;
  isCommunityCarousel?: boolean;
  /** Drawn below the card. */
  children?: ReactNode;
};

export function PostCardContent(props: PostCardProps) {
  const { content, dynamicHeight, withOptions = true, topicsList } = props;
  const item = extractFromProps(props);
  const card = usePostCard(props);
  const words = useAccessibility(item, card.hidden, card.created_by);
  const topics = useTopicForIntroductionPostCard(content);
  const { truncateTitleAfterLines = 3, truncateBodyAfterLines = item.title ? 2 : 4 } = props;
  const open = props.disabled || !item.canReply ? undefined : card.onCardPress;
  const linesOf = (most: number) => (open ? most : undefined); // otherwise nothing would lead to the rest
  const preview = dynamicHeight && 'link_preview' in item && item.link_preview;
  const title = useHighlight(item.title);
  const Body = props.fullHeight ? FittedBody : RichBody;
  return (
    <CardFrame
      {...card}
      accessibilityLabel={words.accessibilityLabel}
      onPress={open}
      fullHeight={props.fullHeight}
      below={props.children}
    >
      <CardHeader>
        <CommentHeader
          post={content}
          created_by={card.created_by}
          onPress={card.onPress}
          withOptions={withOptions}
          hidden={card.hidden}
          withGroupName={props.withGroupName}
          withPostType={props.withPostType}
        />
      </CardHeader>
      <CardContent fullHeight={props.fullHeight} style={styles.content}>
        {topicsList && <CardTopics {...topicsList} />}
        {topics && <CardTopics {...topics} />}
        {!!item.title && (
          <Text size={3} bold numberOfLines={linesOf(truncateTitleAfterLines)}>
            {title}
          </Text>
        )}
        <Body
          content={content}
          tappable={dynamicHeight}
          hidden={card.hidden}
          appended={words.appended}
          numberOfLines={linesOf(truncateBodyAfterLines)}
        />
      </CardContent>
      {preview && <LinkPreviewFull {...preview} type="no-border" pressable={!card.hidden} />}
      {!card.hidden && !props.footerHidden && <PostCardFooter item={item} card={card} text={words.text} />}
    </CardFrame>
  );
}

const styles = StyleSheet.create({ content: { gap: theme.sizeSpacer2 } });
