/*
 * Draws the row that tells who has joined a group: at most two avatars and one sentence.
 * `describeJoined` writes the sentence as a plain string with bold markers, and `AvatarAndMessage`
 * turns the markers into nested texts, so the wording can be tested without rendering.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatName } from '@/base/text';
import type { SubscriberSummary } from '@/data/group/groupActivityMapper';
import { Avatar } from '@/design/Avatar';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

/** Text between <B> and </B> is bold. */
export function describeJoined({ users, others_count, is_current_user }: SubscriberSummary) {
  const [first, second, ...others] = users.map(formatName);
  if (first === undefined) return `${others_count} people subscribed`;
  if (second === undefined)
    return is_current_user ? '<B>You</B> joined the group 🎉' : `<B>${first}</B> joined this group`;
  // Here `others_count` includes the two people named, so 10 gives "and 8 others". Counts below 4
  // are raised to give 2: a count of 0 would otherwise read "-2 others".
  return others.length
    ? `${first}, ${second}, and ${Math.max(others_count - 2, 2)} others joined this group 🎉`
    : `<B>${first}, ${second}</B> joined this group 🎉`;
}

export const GroupSubscriberSummary = memo(({ summary }: { summary: SubscriberSummary }) => (
  <AvatarAndMessage avatars={summary.users.map(({ picture }) => picture)} message={describeJoined(summary)} />
));

type Props = { avatars: (string | undefined)[]; message: string };

/**
 * Splitting at the markers puts the bold parts at odd indexes: `<B>Ann</B> joined this group`
 * gives an empty part, "Ann", and " joined this group". A message without markers is a single part
 * at index 0, and so stays plain.
 */
const AvatarAndMessage = ({ avatars, message }: Props) => (
  <View style={styles.row}>
    {avatars.slice(0, 2).map((source, index) => (
      <Avatar
        key={index}
        size="small"
        source={source}
        bordered={avatars.length > 1}
        style={index > 0 && styles.second}
      />
    ))}
    <Text size={2} numberOfLines={2} style={styles.message}>
      {message.split(/<\/?b>/i).map((part, index) => (
        <Text key={index} size={2} bold={index % 2 === 1}>
          {part}
        </Text>
      ))}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  second: { marginLeft: theme.componentAvatarGroupAvatarMarginLeft },
  message: { flex: 1, marginLeft: theme.sizeSpacer3 },
});
