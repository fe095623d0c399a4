import { StyleSheet, View } from 'react-native';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { CardStrip } from '@/design/CardStrip';
import { Icon } from '@/design/Icon';
import { theme } from '@/design/theme';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { PostCard } from './PostCard';

const HEIGHT = 230;
/** Width to height of the cards in a carousel. */
export const CARD_RATIO = 1.46728;

export const PostCardCarousel = ({ posts }: { posts: SimplifiedPost[] }) => (
  <View style={styles.frame}>
    <SquigglyLine />
    <CardStrip data={posts} draw={drawPost} width={HEIGHT * CARD_RATIO} height={HEIGHT} />
  </View>
);

const drawPost = (post: SimplifiedPost) => (
  <PostCard
    content={post}
    truncateBodyAfterLines={post.title ? 2 : 3}
    truncateTitleAfterLines={1}
    canReply
    canLike={false}
    fullHeight
    hasRepliesCounter
    withPostType
    isCommunityCarousel
  />
);

const SquigglyLine = () =>
  !useIsReducedMotionEnabled() && (
    <View style={styles.line}>
      <Icon icon_style="squiggly_line" width={920} height={HEIGHT} resizeMode="stretch" tint={theme.colorStaticPeach} />
    </View>
  );

const styles = StyleSheet.create({
  frame: { height: HEIGHT },
  line: { ...StyleSheet.absoluteFill, top: -theme.sizeSpacer4, overflow: 'hidden', pointerEvents: 'none' },
});
