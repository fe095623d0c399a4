import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { QuestionBox } from '@/cards/write/QuestionBox';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { useExpert } from '@/data/user/useExpert';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { Empty } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { FeedBox, type Place } from '../FeedBox';
import { ExpertActivityCarousel } from './ExpertActivityCarousel';
import { ExpertPill } from './ExpertPill';
import { GroupLink } from './GroupLink';
import { Squiggles } from './Squiggles';

type Props = Place & { expertId: string };
type DrawProps = Props & { draw: (expert: SimplifiedUser, group: MinimalGroup) => ReactNode };

/** The frame of an expert's module. Draws nothing if the expert or their group can't be loaded. */
function ExpertBox({ expertId, draw, ...place }: DrawProps) {
  const { expert, loading } = useExpert(expertId);
  const group = expert?.expert_group;
  if (!group && !loading) return null;
  return <FeedBox {...place}>{group ? draw(expert, group) : <Empty height={theme.scale240} />}</FeedBox>;
}

/** A box for questions to an expert, which are posted in the expert's group. */
export const ExpertInput = (props: Props) => (
  <ExpertBox
    {...props}
    draw={(expert, { id, name }) => (
      <View style={styles.module}>
        <Squiggles />
        <ExpertPill {...expert} />
        <View style={styles.margins}>
          <QuestionBox
            groupId={id}
            place="question to expert"
            placeholder={`Ask your question here. It will be posted in ${name}`}
            buttonText={`Ask ${expert.expert_display_name ?? ''}`}
          />
        </View>
        <GroupLink groupId={id} buttonType="Link" />
        <Squiggles />
      </View>
    )}
  />
);

/** An expert with their latest posts. */
export const NewHomeExpertCarousel = ({ postIds, ...props }: Props & { postIds: string[] }) => (
  <ExpertBox
    {...props}
    draw={(expert, { id }) => (
      <View style={styles.module}>
        <ExpertPill {...expert} />
        {postIds.length > 0 && (
          <>
            <Text role="heading" size={3} bold style={styles.margins}>
              Recent activity
            </Text>
            <ExpertActivityCarousel activity={postIds.map((postId) => ({ type: 'postId', postId }))} />
          </>
        )}
        <GroupLink groupId={id} />
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  module: { gap: theme.sizeSpacer4, paddingVertical: theme.sizeSpacer3 },
  margins: { marginHorizontal: theme.sizeSpacer4 },
});
