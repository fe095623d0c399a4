import { StyleSheet, View } from 'react-native';
import { QuestionBox } from '@/cards/write/QuestionBox';
import { useGroupFromId, useGroupName } from '@/data/group/useGroup';
import { SvgUri } from '@/design/SvgFromUrl';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { FeedBox, type Place } from '../FeedBox';
import type { FeedKinds } from '../feedItems';
import { ExpertActivityCarousel } from './ExpertActivityCarousel';
import { GroupLink } from './GroupLink';
import { Squiggles } from './Squiggles';

type CarouselProps = Place & FeedKinds['transitional_period_carousel_module'];

/** Suggests a group for a change in the child's life, such as a new school. */
export function TransitionalPeriodCarousel({ groupId, subtitle, newPostCount, postIds, ...place }: CarouselProps) {
  const { groupName, loading } = useGroupName(groupId);
  if (!groupName && !loading) return null;
  return (
    <FeedBox {...place}>
      <View style={styles.module}>
        <Squiggles />
        <View style={styles.words}>
          <Text size={2}>{subtitle}</Text>
          <Text role="heading" size={5} bold>
            {groupName}
          </Text>
          {newPostCount !== null && <Text size={1}>{newPostCount} new posts</Text>}
        </View>
        {postIds.length > 0 && (
          <ExpertActivityCarousel activity={postIds.map((postId) => ({ type: 'postId', postId }))} />
        )}
        <GroupLink groupId={groupId} />
        <Squiggles />
      </View>
    </FeedBox>
  );
}

type QuestionProps = Place & FeedKinds['transitional_period_question_module'];

/** A box for questions to such a group. */
export function TransitionalPeriodQuestion({ groupId, title, subtitle, placeholder, ...place }: QuestionProps) {
  const { info: group } = useGroupFromId(groupId);
  if (!group) return null;
  const { name, tile_img } = group;
  return (
    <FeedBox {...place}>
      <View style={styles.module}>
        <Squiggles />
        <SvgUri uri={tile_img} width="100%" height={132} />
        <View style={styles.words}>
          <Text role="heading" size={4} bold alignment="center">
            {title}
          </Text>
          <Text size={3} alignment="center">
            {subtitle}
          </Text>
        </View>
        <View style={styles.margins}>
          <QuestionBox
            groupId={groupId}
            place="question on a change"
            placeholder={placeholder ?? `Ask your question here. It will be posted in the ${name} group.`}
            buttonText={`Post in ${name}`}
          />
        </View>
        <Squiggles />
      </View>
    </FeedBox>
  );
}

const styles = StyleSheet.create({
  module: { gap: theme.sizeSpacer4 },
  words: { gap: theme.sizeSpacer1, marginHorizontal: theme.sizeSpacer4 },
  margins: { marginHorizontal: theme.sizeSpacer4 },
});
