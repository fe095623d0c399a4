import { CardArticleTeaser } from '@/cards/article/CardArticleTeaser';
import { PostCard } from '@/cards/post/PostCard';
import { PostCardByIdComponent } from '@/cards/post/PostCardById';
import { CARD_RATIO } from '@/cards/post/PostCardCarousel';
import type { PostCardProps } from '@/cards/post/PostCardContent';
import { CardStrip } from '@/design/CardStrip';
import { theme } from '@/design/theme';
import type { ExpertActivityItem } from '../feedItems';

type ArticleActions = {
  onPressBookmark: (articleId: string, action: 'bookmark' | 'unbookmark') => void;
  onPressResource: (item: Extract<ExpertActivityItem, { type: 'article' }>) => void;
};
type Props = { activity: ExpertActivityItem[] } & Partial<ArticleActions>;

const nothing = () => {};

/** Posts and articles side by side. The two handlers are for articles. */
export const ExpertActivityCarousel = ({ activity, onPressBookmark = nothing, onPressResource = nothing }: Props) => (
  <CardStrip
    data={activity}
    keyExtractor={({ type }, index) => type + index}
    draw={(item) => drawItem(item, { onPressBookmark, onPressResource })}
    width={({ type }) => (type === 'article' ? theme.scale240 : theme.scale240 * CARD_RATIO)}
    height={theme.scale240}
  />
);

function drawItem(item: ExpertActivityItem, { onPressBookmark, onPressResource }: ArticleActions) {
  if (item.type === 'Post') return <PostCard {...look} isCommunityCarousel content={item.post} />;
  // Its footer has one more line, which leaves no room for a third line of the title.
  if (item.type === 'postId')
    return <PostCardByIdComponent {...look} truncateTitleAfterLines={2} postId={item.postId} />;
  return (
    <CardArticleTeaser
      article={item.article}
      cardSize="small"
      fullHeight
      onPress={() => onPressResource(item)}
      onPressBookmark={onPressBookmark}
    />
  );
}

const look: Omit<PostCardProps, 'content'> = {
  fullHeight: true,
  canLike: false,
  canReply: true,
  withPostType: true,
  withGroupName: true,
  truncateBodyAfterLines: 4,
  hasRepliesCounter: true,
};
