import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PostCard } from '@/cards/post/PostCard';
import { EmojiBar } from '@/cards/reactions/EmojiBar';
import type { ReactionEmoji } from '@/cards/reactions/reactionEmojis';
import { useOnLike } from '@/cards/reactions/useOnLike';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { Animation, Animations } from '@/design/Animation';
import { Icon } from '@/design/Icon';
import { sideBySide } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useIsScreenReaderOn } from '@/design/useIsScreenReaderOn';

const animations = {
  thumbs_up: Animations.thumbsUpReaction,
  red_heart: Animations.redHeartReaction,
  party_popper: Animations.partyPopperReaction,
  smiling_face_with_hearts: Animations.smilingFaceWithHeartsReaction,
  crying_face: Animations.cryingFaceReaction,
  hundred_points_symbol: Animations.confetti,
};

const ANIMATION_MS = 3000;

type Props = { posts: SimplifiedPost[]; title: string; info: string };

/** Posts with few answers so far, each with a quick way to react. */
export const LowEngagementModule = ({ posts, title, info }: Props) => (
  <>
    <View style={styles.upper}>
      <Saw color={theme.colorBackgroundHighPeachTint} />
    </View>
    <View style={styles.panel}>
      <Text role="heading" size={5} bold style={styles.title}>
        {title}
      </Text>
      <Text size={3} style={styles.info}>
        {info}
      </Text>
      <FlatList
        {...sideBySide}
        data={posts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <QuietPost post={item} />}
        contentContainerStyle={styles.posts}
        style={styles.list}
      />
    </View>
    <Saw color={theme.colorBackgroundLowPeach} />
  </>
);

const Saw = ({ color }: { color: string }) => (
  <View style={styles.saw}>
    <Icon icon_style="big_saw" width={640} height={6} tint={color} />
  </View>
);

/** The member's latest reaction, and whether its animation still runs. */
function useLowEngagement(post: SimplifiedPost) {
  const { onLike } = useOnLike(post);
  const [reacted, setReacted] = useState<ReactionEmoji>();
  const [hide, setHide] = useState(true);
  useEffect(() => {
    if (hide) return;
    const timer = setTimeout(() => setHide(true), ANIMATION_MS);
    return () => clearTimeout(timer);
  }, [hide]);
  const onPress = (emoji: ReactionEmoji) => {
    setReacted(emoji);
    setHide(false);
    onLike(emoji);
  };
  return { onPress, reacted, hide };
}

function QuietPost({ post }: { post: SimplifiedPost }) {
  const { onPress, reacted, hide } = useLowEngagement(post);
  const isReaderOn = useIsScreenReaderOn(); // screen readers can react on the card itself
  const hasFooter = !!reacted || isReaderOn;
  return (
    <View style={styles.cell}>
      {reacted && !hide && (
        <View style={styles.animation}>
          <Animation show animation={animations[reacted]} loop={false} />
        </View>
      )}
      <View style={styles.card}>
        <PostCard
          content={post}
          truncateBodyAfterLines={10}
          canReply
          hasRepliesCounter
          canLike
          withPostType
          fullHeight
          footerHidden={!hasFooter}
        />
      </View>
      {!hasFooter && (
        <View style={styles.bar}>
          <EmojiBar onPress={onPress} />
        </View>
      )}
    </View>
  );
}

const PANEL_HEIGHT = 586;

const styles = StyleSheet.create({
  upper: { backgroundColor: theme.colorBackgroundLowPeach },
  saw: { height: 6, overflow: 'hidden' },
  panel: {
    height: PANEL_HEIGHT,
    paddingTop: 32,
    paddingBottom: 12,
    backgroundColor: theme.colorBackgroundLowPeach,
  },
  title: { paddingTop: 8, marginHorizontal: 32 },
  info: { marginVertical: 20, marginHorizontal: 32 },
  list: { flex: 1 },
  posts: { gap: 12, paddingHorizontal: 20 },
  cell: { height: '100%', aspectRatio: 0.8, paddingBottom: 5 },
  animation: { ...StyleSheet.absoluteFill, zIndex: 10, pointerEvents: 'none' },
  card: { flex: 1, marginBottom: 27 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 20, alignItems: 'center', pointerEvents: 'box-none' },
});
