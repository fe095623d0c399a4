/*
 * Shows a suggested or joined group: an optional reason, a header with the name, the number of new
 * posts and a button, and then a carousel of posts. `useGroupPreview` turns the summary into texts
 * and press handlers, and the component lays them out. Nothing is joined or opened here: both
 * presses hand the summary to the parent's callbacks.
 */
import { StyleSheet, View } from 'react-native';
import type { GroupSummary } from '@/data/group/groupSummaryMapper';
import { useAmISubscribed } from '@/data/group/useAmISubscribed';
import { Button } from '@/design/Button';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { BodyF1, BodyF2, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useCatchSecondTap } from '@/platform/overlay';
import { PostCardCarousel } from '../post/PostCardCarousel';

type Props = {
  groupSummary: GroupSummary;
  /** Hides why the group is suggested. */
  hideReason?: boolean;
  /** Opens the post form, or joins the group if the user isn't a member. */
  onCtaPushed: (group: GroupSummary) => void;
  /**
   * Called for a press on the name or the number of posts, not on the button.
   */
  onGroupPushed: (group: GroupSummary) => void;
};

/**
 * Button text and screen reader label both follow `isMember`, so they can't disagree about what a
 * press will do.
 */
function useGroupPreview({ groupSummary, onCtaPushed, onGroupPushed }: Props) {
  const { id, name, num_new_posts, is_user_subscribed } = groupSummary;
  const isMember = useAmISubscribed(id) || is_user_subscribed;
  // After joining, the same button says Post. A second tap meant for Join would then ask the
  // parent to open the post form.
  useCatchSecondTap(isMember);
  // Just 1 takes the singular: 1 gives "1 new post", 0 gives "0 new posts".
  const groupNumberText = `${num_new_posts} new ${num_new_posts === 1 ? 'post' : 'posts'}`;
  return {
    // The whole summary is passed back, so a parent can use one pair of callbacks for a list of
    // previews.
    onPress: () => onCtaPushed(groupSummary),
    onPressOuter: () => onGroupPushed(groupSummary),
    text: isMember ? 'Post' : 'Join',
    buttonLabel: isMember ? 'Post to this group' : 'Join this group',
    groupNumberText,
    accessibilityLabel: `Group: ${name} has ${groupNumberText}`,
  };
}

/** A group with its latest posts. */
export function GroupPreview(props: Props) {
  const { name, reason, posts } = props.groupSummary;
  const { accessibilityLabel, groupNumberText, text, buttonLabel, onPress, onPressOuter } = useGroupPreview(props);
  // A missing or empty reason counts as none. The result also picks the button's color, so hiding
  // the reason changes the button as well.
  const hasReason = !!reason && !props.hideReason;
  return (
    <View style={styles.preview}>
      {hasReason && (
        <BodyF2 style={[styles.reason, styles.slate]}>
          Because of your interest in{' '}
          <Text size={2} bold style={styles.slate}>
            {reason}
          </Text>
        </BodyF2>
      )}
      <View style={styles.header}>
        <Touchable
          role="button"
          accessibilityLabel={accessibilityLabel}
          accessibilityHint="Go to group page"
          activeOpacity={0.8}
          onPress={onPressOuter}
          style={styles.name}
        >
          <View aria-hidden>
            <HeaderF5 numberOfLines={3} style={styles.left}>
              {name}{' '}
              <Icon
                icon_style="caret_right"
                tint={theme.componentIconColorDefault}
                width={theme.sizeSpacer2}
                height={theme.sizeSpacer3}
              />
            </HeaderF5>
            <BodyF1>{groupNumberText}</BodyF1>
          </View>
        </Touchable>
        <Button
          buttonText={text}
          aria-label={buttonLabel}
          buttonType="Shadow"
          buttonSize="Small"
          buttonBackgroundColor={hasReason ? 'colorBackgroundPageCreamLite' : 'colorBackgroundHighPeachTint'}
          onPress={onPress}
        />
      </View>
      <PostCardCarousel posts={posts} />
    </View>
  );
}

/**
 * The side margins sit on the reason and the header instead of on `preview`, which leaves the
 * carousel free to run to the edges. `flex: 1` gives the name the width that the button leaves, so
 * a long name wraps, up to three lines, and doesn't push the button out.
 */
const styles = StyleSheet.create({
  preview: { gap: theme.sizeSpacer3, paddingBottom: theme.sizeSpacer5 },
  reason: { marginHorizontal: theme.sizeSpacer4 },
  slate: { color: theme.colorForegroundSlate },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: theme.sizeSpacer3,
    marginHorizontal: theme.sizeSpacer4,
  },
  name: { flex: 1 },
  left: { textAlign: 'left' },
});
