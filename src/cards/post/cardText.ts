import { Platform } from 'react-native';
import { formatName } from '@/base/text';
import { useTestableNow } from '@/base/testableClock';
import { accessibleTimeDiff } from '@/base/time';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { formatPostTypeForByline } from '../item/author';
import { isPost, type ItemOf } from '../item/contentItem';
import type { ReactionEmoji } from '../reactions/reactionEmojis';

/** The props that a card's logic needs. */
export type CardProps = {
  content: ItemOf<'post' | 'comment'>;
  /** The reactions to choose from, if not the usual ones. */
  emojis?: ReactionEmoji[];
  canLike?: boolean;
  /** Only for comments: posts can always be replied to. */
  canReply?: boolean;
  /** The card grows with its content. */
  dynamicHeight?: boolean;
  hasRepliesCounter?: boolean;
  isIntroductionCarousel?: boolean;
};

/** The props, completed by what depends on the kind of content. */
export function extractFromProps<Props extends CardProps>(props: Props) {
  const { content, canLike = true, canReply = false } = props;
  if (!isPost(content)) return { ...props, canLike, canReply, title: '', singular: 'Reply', plural: 'Replies' };
  const { title, link_preview, group } = content;
  const names = { singular: 'Comment', plural: 'Comments' };
  return { ...props, canLike: canLike || group.is_user_subscribed, canReply: true, title, link_preview, ...names };
}
type Card = ReturnType<typeof extractFromProps<CardProps>>;

function describePost(content: CardProps['content']) {
  if (!isPost(content)) return '';
  const { postType, group, is_edited } = content;
  const place = group.name && ` in ${group.name}`; // the preview of an introduction has no group yet
  return `${formatPostTypeForByline(postType, true)}${place}, ${is_edited ? '(edited)' : ''}`;
}

/** The card's texts for screen readers and for the link to the comments. */
export function useAccessibility(card: Card, hidden: boolean, author: SimplifiedUser | undefined) {
  const { now } = useTestableNow('minute');
  const { content, singular, plural, dynamicHeight } = card;
  const { body, created_at, numComments } = content;
  const name = `${formatName(author)}${author?.is_expert ? ' expert' : ''}`;
  const age = accessibleTimeDiff(created_at, now);
  const link = 'link_preview' in card && !dynamicHeight && card.link_preview?.url;
  const whole = `${name}, ${describePost(content)} created ${age}, ${body}`;
  const spoken = Platform.OS === 'web' ? name : whole; // browsers read what is in the card, too
  return {
    accessibilityLabel: hidden ? 'Post hidden' : spoken,
    text: `View ${numComments} ${(numComments === 1 ? singular : plural).toLowerCase()}`,
    /** The link goes to the end of the body if its preview has no room. */
    appended: link ? ` • ${link}` : '',
  };
}
