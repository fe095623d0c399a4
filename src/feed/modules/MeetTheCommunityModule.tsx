import { StyleSheet, View } from 'react-native';
import { StatsigExperimentsEnum, StatsigExpKeyEnum, useStatsigExperiment } from '@/analytics/gates';
import { NewMeetTheCommunityPostCard } from '@/cards/post/IntroductionCard';
import { PostCard } from '@/cards/post/PostCard';
import { usePostCardById } from '@/cards/post/PostCardById';
import type { SimplifiedPost } from '@/data/post/postMapper';
import { Button } from '@/design/Button';
import { CardStrip } from '@/design/CardStrip';
import { SectionHeading } from '@/design/SectionHeading';
import { theme } from '@/design/theme';
import { useMergeNavigation } from '@/navigation/hooks';
import { SharedStackEnum } from '@/navigation/routes';

type Props = {
  /** Ids of posts that still have to be loaded. */
  postsIds?: string[];
  posts?: SimplifiedPost[];
  onEndReached?: () => void;
};
type CardProps = { post: SimplifiedPost; isNew: boolean };

export function MeetTheCommunityModule({ posts, postsIds = [], onEndReached }: Props) {
  const { result: isNew, isAGuess } = useStatsigExperiment(
    StatsigExperimentsEnum.NewMeetTheCommunity,
    StatsigExpKeyEnum.NewMeetTheCommunityShow,
    false,
  );
  const { navigate } = useMergeNavigation();
  if (isAGuess) return null;
  return (
    <View>
      <View style={styles.top}>
        <SectionHeading>{isNew ? 'Welcome new members!' : 'Meet the community'}</SectionHeading>
        <Button
          buttonText="Introduce yourself"
          buttonSize="Small"
          buttonType="Outline"
          onPress={() => navigate(SharedStackEnum.IntroductionModal)}
        />
      </View>
      <CardStrip<SimplifiedPost | string>
        data={posts ?? postsIds}
        keyExtractor={(post) => (typeof post === 'string' ? post : post.id)}
        draw={(post) =>
          typeof post === 'string' ? <CardById postId={post} isNew={isNew} /> : <Card post={post} isNew={isNew} />
        }
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
        width={314}
        height={isNew ? 278 : 333}
      />
    </View>
  );
}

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
});
