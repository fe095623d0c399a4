import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { StatsigExperimentsEnum, StatsigExpKeyEnum, useStatsigExperiment } from '@/analytics/gates';
import { NewMeetTheCommunityPostCard } from '@/cards/post/IntroductionCard';
import { PostCard } from '@/cards/post/PostCard';
import { usePostCardById } from '@/cards/post/PostCardById';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';

type Props = {
  /** For posts that are still to be loaded. */
  postsIds?: string[];
  posts?: SimplifiedPost[];
  onEndReached?: () => void;
};
type CardProps = { post: SimplifiedPost; isNew: boolean };

/** New members introduce themselves. */
export function MeetTheCommunityModule({ posts, postsIds = [], onEndReached }: Props) {
  const { result: isNew, isAGuess } = useStatsigExperiment(
    StatsigExperimentsEnum.NewMeetTheCommunity,
    StatsigExpKeyEnum.NewMeetTheCommunityShow,
    false,
  );
  const { navigate } = useMergeNavigation();
  const width = Math.min(WIDTH, useWindowDimensions().width - 2 * theme.sizeSpacer4);
  if (isAGuess) return null;
  return (
    <View>
      <View style={styles.top}>
        <Text role="heading" size={5} bold>
          {isNew ? 'Welcome new members!' : 'Meet the community'}
        </Text>
        <Button
          buttonText="Introduce yourself"
          buttonSize="Small"
          buttonType="Outline"
          onPress={() => navigate(SharedStackEnum.IntroductionModal)}
        />
      </View>
      <FlatList<SimplifiedPost | string>
        horizontal
        data={posts ?? postsIds}
        keyExtractor={(post) => (typeof post === 'string' ? post : post.id)}
        renderItem={({ item }) => (
          <View style={{ width }}>
            {typeof item === 'string' ? <CardById postId={item} isNew={isNew} /> : <Card post={item} isNew={isNew} />}
          </View>
        )}
        ItemSeparatorComponent={Gap}
        initialNumToRender={2}
        maxToRenderPerBatch={3}
        windowSize={3}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.cards, { height: isNew ? 278 : 333 }]}
      />
    </View>
  );
}

const WIDTH = 314;

const Gap = () => <View style={styles.gap} />;

const Card = ({ post, isNew }: CardProps) =>
  isNew ? (
    <NewMeetTheCommunityPostCard content={post} />
  ) : (
    <PostCard
      content={post}
      truncateBodyAfterLines={4}
      canReply
      canLike
      fullHeight
      withPostType
      isIntroductionCarousel
      withOptions={false}
      emojis={ONLY_HEART}
    />
  );
const ONLY_HEART = ['red_heart' as const];

const CardById = ({ postId, isNew }: { postId: string; isNew: boolean }) => (
  <Card post={usePostCardById(postId, true)} isNew={isNew} />
);

const styles = StyleSheet.create({
  top: {
    alignItems: 'flex-start',
    gap: theme.sizeSpacer3,
    marginHorizontal: theme.sizeSpacer4,
    marginBottom: theme.sizeSpacer4,
  },
  cards: { paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer1 },
  gap: { width: theme.sizeSpacer3 },
});
