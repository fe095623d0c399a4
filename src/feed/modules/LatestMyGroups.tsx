import { StyleSheet, View } from 'react-native';
import { PickAGroupCell } from '@/cards/group/PickAGroupCell';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import type { Band } from '../feedItems';

type Props = { title: string; info: string; groups: MinimalGroup[]; backgroundColor?: Band };

/** Shown while the member's groups have no new posts: a list of these groups, to write in. */
export const LatestMyGroups = ({ title, info, groups, backgroundColor }: Props) => (
  <View style={styles.block}>
    <Text role="heading" size={6} bold>
      Latest from your groups
    </Text>
    <Text size={3} style={styles.info}>
      {info}
    </Text>
    <Text role="heading" size={6} bold>
      {title}
    </Text>
    {groups.map((group) => (
      <PickAGroupCell key={group.id} group={group} backgroundColor={backgroundColor} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 },
  info: { color: theme.colorForegroundSlate },
});
