import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDeepEqual } from '@/base/isDeepEqual';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import type { IntroductionTopicPill } from '@/store/newOnboarding/newOnboarding';

type Topic = Pick<IntroductionTopicPill, 'id' | 'name' | 'color'>;

export type CardTopicsProps = {
  topics: Topic[];
  /** If set, only these topics are shown, in this order and as far as there is room. */
  order?: string[];
  /** With `selected` and `onSelect` the topics can be chosen; otherwise they are only shown. */
  selected?: Record<string, boolean>;
  onSelect?: (id: string) => void;
  /** One row, without the number of topics left out. */
  isNewMeetTheCommunity?: boolean;
};

const MAX_CHARACTERS = 85; // a pill takes as much room as its name and ten more

function fit(topics: Topic[], order: string[]) {
  let taken = 0;
  return order.flatMap((id) => {
    const topic = topics.find((other) => other.id === id);
    const size = topic ? topic.name.length + 10 : 0;
    if (!topic || taken + size > MAX_CHARACTERS) return [];
    taken += size;
    return [topic];
  });
}

/** What members tell about themselves in their introduction. */
export const CardTopics = memo(function CardTopics(props: CardTopicsProps) {
  const { topics, order, selected, onSelect, isNewMeetTheCommunity } = props;
  const shown = order?.length ? fit(topics, order) : topics;
  const others = topics.length - shown.length;
  return (
    <View style={[styles.pills, isNewMeetTheCommunity && styles.oneRow]}>
      {shown.map((topic, index) =>
        onSelect ? (
          <Choice key={index} {...topic} isOn={!!selected?.[topic.id]} onSelect={onSelect} />
        ) : (
          <View key={index} style={[styles.pill, { borderColor: topic.color, backgroundColor: topic.color }]}>
            <Text size={1} bold numberOfLines={1}>
              {topic.name}
            </Text>
          </View>
        ),
      )}
      {others > 0 && !isNewMeetTheCommunity && <Text size={1} underline>{`+${others} more`}</Text>}
    </View>
  );
}, isDeepEqual);

type ChoiceProps = Topic & { isOn: boolean; onSelect: (id: string) => void };

const Choice = ({ id, name, color, isOn, onSelect }: ChoiceProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isOn}
    hitSlop={4}
    onPress={() => onSelect(id)}
    style={[styles.pill, styles.choice, { borderColor: color }, isOn && { backgroundColor: color }]}
  >
    <Text size={1} bold={isOn}>
      {name}
    </Text>
    <Icon
      icon_style="check_no_outline"
      width={12}
      height={12}
      tint={theme.colorForegroundDarkblue}
      style={!isOn && styles.unseen}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.sizeSpacer2 },
  oneRow: { height: 24, overflow: 'hidden' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    minHeight: 24,
    paddingHorizontal: theme.sizeSpacer2,
    borderWidth: 1,
    borderRadius: 2.5,
  },
  unseen: { opacity: 0 },
  choice: { gap: theme.sizeSpacer1, minHeight: 36, paddingHorizontal: theme.sizeSpacer3 },
});
