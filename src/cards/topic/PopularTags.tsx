/*
 * Lays out topics and guides as pills that act like checkboxes. The component holds no selection
 * of its own: each render works out whether a pill is on from `selected` or from the topic's own
 * data, and a press only passes the key to `onPress`. The parent or the data must change before a
 * pill looks different.
 */
import { StyleSheet, View } from 'react-native';
import { isPillTopic, pillKey, type TopicPill } from '@/data/topic/topicPills';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

type Props = {
  pills: TopicPill[];
  /** By the pill's id. By default the topics that the member follows are selected. */
  selected?: Record<string, boolean>;
  /** Gets the pill's key, as `useOpenTopic` needs it. */
  onPress?: (key: string) => void;
  /** Shows an icon for selected and for selectable pills. */
  icon?: boolean;
};

export const PopularTags = ({ pills, selected, onPress, icon = true }: Props) => (
  <View style={styles.pills}>
    {pills.map((pill) => {
      // The key and `pill.id` are not interchangeable: `selected` is looked up by id, while
      // `onPress` gets the key.
      const key = pillKey(pill);
      // Once `selected` is given, it alone decides, and a pill it doesn't list is off: with `{ a:
      // true }`, pill `a` is on and `b` is off even if the member follows `b`. Without it, a pill
      // that is not a topic is off, as it has no subscription to read.
      const isOn = selected ? !!selected[pill.id] : isPillTopic(pill) && pill.is_user_subscribed;
      // The touch area grows by half the bottom margin, so those of two pills one above the other
      // meet in the gap without overlapping.
      return (
        <Touchable
          key={key}
          role="checkbox"
          aria-checked={isOn}
          accessibilityState={{ selected: isOn }}
          hitSlop={theme.componentTagTagMarginBottom / 2}
          onPress={() => onPress?.(key)}
          style={[styles.pill, isOn && styles.selected]}
        >
          <Text size={2} alignment="left" style={styles.name}>
            {pill.name}
          </Text>
          {icon && (
            <View style={styles.icon}>
              <Icon
                icon_style={isOn ? 'check_no_outline' : 'add_no_outline'}
                width={isOn ? 12 : 13}
                height={12}
                tint={theme.componentTagIconTint}
              />
            </View>
          )}
        </Touchable>
      );
    })}
  </View>
);

/**
 * `maxWidth` keeps a pill within its container, and `flexShrink` on the name makes a long one give
 * way, which leaves room for the icon beside it.
 */
const styles = StyleSheet.create({
  pills: {
    width: theme.componentTagContainerWidth,
    flexWrap: theme.componentTagContainerFlexWrap,
    flexDirection: theme.componentTagContainerFlexDirection,
  },
  pill: {
    flexDirection: theme.componentTagTagFlexDirection,
    alignItems: theme.componentTagTagAlignItems,
    justifyContent: theme.componentTagTagJustifyContent,
    maxWidth: '100%',
    paddingHorizontal: theme.componentTagTagPaddingHorizontal,
    paddingVertical: theme.componentTagTagPaddingVertical,
    borderWidth: theme.componentTagTagBorderWidth,
    borderRadius: theme.componentTagTagBorderRadius,
    borderColor: theme.componentTagTagBorderColor,
    marginRight: theme.componentTagTagMarginRight,
    marginBottom: theme.componentTagTagMarginBottom,
    backgroundColor: theme.componentTagTagBackgroundColorDefault,
  },
  selected: { backgroundColor: theme.componentTagTagBackgroundColorSelected },
  name: { flexShrink: 1, lineHeight: 22, letterSpacing: 0, color: theme.componentTagTextColor },
  icon: {
    height: theme.componentTagIconContainerHeight,
    alignItems: theme.componentTagIconContainerAlignItems,
    justifyContent: theme.componentTagIconContainerJustifyContent,
    marginLeft: theme.componentTagIconContainerMarginLeft,
  },
});
