/*
 * Presents one topic with its name as a link and a toggle to follow it. Opening is handled here,
 * but following is left to the parent: `onPress` gets the id along with the state the button
 * showed, and the toggle changes only when the parent passes a new `action`.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { ToggleToken } from '@/design/ToggleToken';
import { Touchable } from '@/design/Touchable';
import { useOpenTopic } from './useOpenTopic';
import type { FollowAction } from './useTopicSubscription';

type Props = ViewProps & {
  title: string;
  id: string;
  action: FollowAction;
  /**
   * `action` is the state before the press, so `following` asks to unfollow.
   */
  onPress: (id: string, action: FollowAction) => void;
  /** The followed topic because of which this one is suggested. */
  reason?: string;
  /**
   * Left out, the title has text size 7, heading level 1 and line height 36; `small` gives 6, 2
   * and 31.
   */
  size?: 'small';
};

/** A topic with a button to follow it; a press on its name opens it. */
export function TopicOfInterest({ title, id, action, onPress, reason, size, ...rest }: Props) {
  const open = useOpenTopic();
  const isFollowed = action === 'following';
  // `rest` carries the other view props, such as `style`, to the outer view. Without a `reason`
  // that line is left out.
  return (
    <View {...rest}>
      {reason ? (
        <Text size={2} style={styles.reason}>
          because of your interest in{' '}
          <Text size={2} bold style={styles.slate}>
            {reason}
          </Text>
        </Text>
      ) : null}
      <Touchable role="link" aria-label={`Topic, ${title}`} activeOpacity={1} onPress={() => open(id)}>
        <Text
          role="heading"
          aria-level={size ? 2 : 1}
          bold
          size={size ? 6 : 7}
          style={size ? styles.smallTitle : styles.title}
        >
          {title}
        </Text>
      </Touchable>
      <ToggleToken
        title={isFollowed ? 'Following' : 'Follow'}
        icon={isFollowed ? 'check_no_outline' : 'add_no_outline'}
        selected={isFollowed}
        onPress={() => onPress(id, action)}
        style={styles.toggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slate: { color: theme.colorForegroundSlate },
  reason: {
    color: theme.colorForegroundSlate,
    lineHeight: theme.lineHeightDefault1,
    marginBottom: theme.sizeSpacer2,
  },
  title: { color: theme.colorForegroundDarkblue, lineHeight: 36 },
  smallTitle: { color: theme.colorForegroundDarkblue, lineHeight: 31 },
  toggle: { alignSelf: 'flex-start', marginTop: theme.sizeSpacer3, marginBottom: theme.sizeSpacer5 },
});
