import { StyleSheet, View } from 'react-native';
import { GroupCard, type GroupOfCard } from '@/cards/group/GroupCard';
import { CardStrip } from '@/design/CardStrip';
import { SectionHeading } from '@/design/SectionHeading';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useMergeNavigation } from '@/navigation/hooks';
import type { GroupsCallToAction } from '../feedItems';

type Props = { header: string; callToAction?: GroupsCallToAction; groups: GroupOfCard[] };

const lists = { all_groups: 'all', new_groups: 'new', popular_groups: 'popular' } as const;

export function GroupCarouselModule({ header, callToAction, groups }: Props) {
  const { navigate } = useMergeNavigation();
  const type = callToAction && !callToAction.disable && lists[callToAction.action];
  return (
    <View>
      <View style={styles.header}>
        <SectionHeading style={styles.title}>{header}</SectionHeading>
        {type && (
          <Touchable
            role="button"
            aria-label={`${callToAction.title}: ${header}`}
            hitSlop={12}
            onPress={() => navigate('AllGroupsScreen', { type })}
          >
            <Text size={2} underline>
              {callToAction.title}
            </Text>
          </Touchable>
        )}
      </View>
      <CardStrip data={groups} draw={drawCard} width={theme.scale240} height={theme.scale240 + theme.sizeSpacer1} />
    </View>
  );
}

const drawCard = (group: GroupOfCard) => <GroupCard group={group} />;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.sizeSpacer3,
    marginHorizontal: theme.sizeSpacer4,
    marginBottom: theme.sizeSpacer3,
  },
  title: { flex: 1 },
});
