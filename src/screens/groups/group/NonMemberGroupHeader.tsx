/*
 * Draws the title block for someone who isn't a member: the name, the member count, a way to join
 * and the description. Whether a request is pending comes from the route's params rather than from
 * the group, and it swaps the button for a notice. The description stands below the button, so
 * unfolding it doesn't move the position that `CallToAction` has measured.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { runOn } from '@/base/text';
import { useOnGroupJoin } from '@/cards/group/useOnGroupJoin';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { Button } from '@/design/Button';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { useParams } from '@/navigation/hooks';
import { LinesText } from '@/platform/LinesText';
import { CallToAction, GroupTitle } from './headerParts';
import { PrivateLine } from './PrivateLine';

export function NonMemberGroupHeader({ group }: { group: BasicGroup }) {
  const { onJoin, subLoading } = useOnGroupJoin(group);
  const { pending } = useParams<'GroupScreen'>();
  // Decides only the lock and the wording, not whether the button is there. With 120 members, an
  // open group reads "120 members", and another has a lock and "Private group" before the count.
  const isOpen = group.groupType === 'STANDARD';
  return (
    <>
      <GroupTitle>{group.name}</GroupTitle>
      <PrivateLine isOpen={isOpen}>{`${isOpen ? '' : ' Private group  •  '}${group.num_members} members`}</PrivateLine>
      <CallToAction>
        {pending ? (
          <Text size={3} bold style={styles.pending}>
            Your membership is pending
          </Text>
        ) : (
          <Button
            buttonText="Join group"
            buttonType="Shadow"
            buttonBackgroundColor="colorBackgroundHighPeachTint"
            iconName="add"
            loading={subLoading}
            onPress={onJoin}
          />
        )}
      </CallToAction>
      <Description text={group.description} />
    </>
  );
}

const MAX_LINES = 5;

/**
 * Counts the lines with an invisible copy of the text, which is laid over the same width without a
 * limit and removed once `onLines` has reported. Until then the visible text is held to
 * `MAX_LINES`, so a long description doesn't show in full first and then shrink.
 */
function Description({ text }: { text: string }) {
  const [lines, setLines] = useState<number>();
  const [isWhole, setIsWhole] = useState(false);
  // Exactly 5 lines are shown whole without a link; 6 lines are cut to 5 and get "See more".
  // Nothing sets `isWhole` back, so the text stays unfolded until the header unmounts.
  const isCut = !isWhole && lines !== undefined && lines > MAX_LINES;
  return (
    <View style={styles.description}>
      {lines === undefined && (
        <LinesText aria-hidden onLines={setLines} style={styles.measured}>
          <Text size={3}>{runOn(text)}</Text>
        </LinesText>
      )}
      <Text size={3} numberOfLines={isCut || lines === undefined ? MAX_LINES : undefined}>
        {text}
      </Text>
      {isCut && (
        <TextLink role="button" size={3} onPress={() => setIsWhole(true)} style={styles.more}>
          See more
        </TextLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pending: {
    padding: theme.sizeSpacer4,
    borderRadius: theme.borderRadius1,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  description: { marginHorizontal: theme.sizeSpacer4, marginBottom: theme.sizeSpacer4 },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0 },
  more: { alignSelf: 'flex-start', paddingVertical: theme.sizeSpacer3 },
});
