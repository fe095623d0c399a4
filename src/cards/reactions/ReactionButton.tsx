import { StyleSheet } from 'react-native';
import { formatCount } from '@/base/formatCount';
import { Emoji } from '@/design/Emoji';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { reactionFromEmoji, type ReactionEmoji } from './reactionEmojis';

type Props = {
  count?: number;
  emoji: ReactionEmoji;
  isCurrentUserSelected: boolean;
  onPress: (emoji: ReactionEmoji) => void;
};

/** An emoji and how many have chosen it, highlighted if the user is one of them. */
export const ReactionButton = ({ count, emoji, isCurrentUserSelected: isOn, onPress }: Props) => (
  <Touchable
    role="button"
    aria-label={[reactionFromEmoji(emoji), count].filter(Boolean).join(', ')}
    aria-pressed={isOn} // react-native-web needs this one, phones the next
    accessibilityState={{ selected: isOn }}
    hitSlop={2}
    onPress={() => onPress(emoji)}
    style={[styles.pill, isOn && styles.on]}
  >
    <Emoji type={emoji} size="medium" aria-label={emoji} />
    {!!count && (
      <Text size={1} style={[styles.count, isOn && styles.countOn]}>
        {formatCount(count)}
      </Text>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.borderRadiusPill,
    backgroundColor: theme.colorBackgroundLowGrey2,
  },
  on: {
    height: 42,
    borderWidth: theme.borderWidth2,
    borderColor: theme.colorStaticMidblue,
    backgroundColor: theme.colorBackgroundLowMidblueLite,
  },
  count: { marginLeft: 3, color: theme.colorStaticSlate },
  countOn: { color: theme.colorStaticMidblue },
});
