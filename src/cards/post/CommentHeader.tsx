/*
 * Draws the top row of a card or page: picture, name, badge and a line of details, with an
 * optional button at the end. `CommentHeader` chooses between the placeholder and `Author`, and
 * between saving and the options menu. `Author` then lays out the member's data and leaves the
 * details to `Byline`, or shows only the place for introductions. Whether the post is hidden
 * affects both halves: it takes away the links to the profile and turns the save button into the
 * options button.
 */
import { StyleSheet, View } from 'react-native';
import { formatName } from '@/base/text';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { Avatar } from '@/design/Avatar';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { isPost, type ItemOf } from '../item/contentItem';
import { useOnSave } from '../actions/useOnSave';
import { ExpertMark } from '../member/ExpertMark';
import { Byline, locationOf } from './Byline';
import { HeaderPlaceholder } from './HeaderPlaceholder';
import { IconButton } from './IconButton';
import { useMemberProfile } from './links';

/**
 * `onPress` reaches only the options button. Presses on the name and picture open the profile
 * instead.
 */
type Props = {
  post: ItemOf<'post' | 'comment'>;
  /** Undefined while loading. */
  created_by?: SimplifiedUser;
  /** Opens the menu. */
  onPress?: () => void;
  /** Adds the button that saves a post, or opens the menu of a comment or hidden post. */
  withOptions?: boolean;
  /**
   * Also decides which button appears: a hidden post gets the options button where a visible one
   * gets the save button.
   */
  hidden?: boolean;
  withGroupName?: boolean;
  withPostType?: boolean;
  /** Shows only the author's place below the name, for introductions. */
  isNewMeetTheCommunity?: boolean;
  /**
   * Small unless set. The large variant enlarges the name and picture, and can turn the name into
   * a heading.
   */
  variant?: 'small' | 'large';
  /**
   * If left out, the height is undefined and the row grows with its content.
   */
  fixedHeight?: number;
};

/** The author of a post or comment, and its date. */
export const CommentHeader = ({ post, created_by, withOptions, hidden, onPress, fixedHeight, ...props }: Props) => (
  <View style={[styles.header, { height: fixedHeight }]}>
    {created_by ? (
      <Author {...props} item={post} author={created_by} hidden={hidden} />
    ) : (
      <HeaderPlaceholder height={41} style={styles.placeholder} />
    )}
    {withOptions &&
      (isPost(post) && !hidden ? (
        <SaveButton post={post} />
      ) : (
        <IconButton icon="three_dots_small" label="Options" onPress={onPress} />
      ))}
  </View>
);

type AuthorProps = Omit<Props, 'post' | 'created_by'> & { item: Props['post']; author: SimplifiedUser };

/**
 * After the named props are taken out, `byline` holds just the two flags `withGroupName` and
 * `withPostType`, which go on to `Byline`.
 */
function Author({ item, author, hidden, variant = 'small', isNewMeetTheCommunity, ...byline }: AuthorProps) {
  const isLarge = variant === 'large';
  const isHeading = isLarge && !(isPost(item) && item.title); // names a page that has no title
  const openProfile = useMemberProfile({ userId: author.id });
  // The hook above has to run on every render, so its result is dropped here for a hidden post.
  // With `open` undefined, neither name nor picture reacts to a press.
  const open = hidden ? undefined : openProfile;
  const name = formatName(author);
  // Built once for both branches below. As a heading it is wrapped in another `Text`, so that the
  // inner one keeps its own press handler and label.
  const nameText = (
    <Text
      size={isLarge ? 3 : 2}
      bold
      numberOfLines={1}
      onPress={open}
      aria-label={author.is_expert ? `${name} expert` : undefined}
      style={styles.nameText}
    >
      {name}
    </Text>
  );
  return (
    <View style={[styles.author, isNewMeetTheCommunity && styles.centred]}>
      <Avatar
        size={isLarge ? theme.componentAvatarWidthMd : 'small'}
        source={author.picture}
        aria-label={isLarge ? 'Profile Image' : 'User Profile Avatar'}
        accessibilityHint={isLarge ? 'Opens modal with more information about author' : undefined}
        onPress={open}
      />
      <View style={styles.fill}>
        <View style={styles.name}>
          {isHeading ? (
            <Text role="heading" numberOfLines={1} style={styles.nameText}>
              {nameText}
            </Text>
          ) : (
            nameText
          )}
          {author.is_expert ? <ExpertMark /> : author.is_moderator && <ModeratorBadge />}
        </View>
        {isNewMeetTheCommunity ? (
          <Text size={1} numberOfLines={1} style={styles.place}>
            {locationOf(author)}
          </Text>
        ) : (
          <Byline {...byline} item={item} author={author} />
        )}
      </View>
    </View>
  );
}

/**
 * `Author` shows this only if the member isn't an expert, as the expert mark takes precedence for
 * someone who is both.
 */
export const ModeratorBadge = () => <Icon icon_style="moderator_badge" width={16} height={16} />;

/**
 * A component of its own, so that `useOnSave` runs only where a visible post has the button, and
 * never for a comment.
 */
function SaveButton({ post }: { post: SimplifiedPost }) {
  const { isBookmarked, onSave } = useOnSave(post);
  return isBookmarked ? (
    <IconButton icon="filled_bookmark" label="Remove from my list" onPress={onSave} />
  ) : (
    <IconButton icon="bookmark" label="Save to my list" onPress={onSave} />
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.sizeSpacer3 },
  author: { flex: 1, flexDirection: 'row', gap: theme.sizeSpacer3 },
  centred: { alignItems: 'center' },
  fill: { flex: 1 },
  placeholder: { flex: 1, marginBottom: 34 - 41 }, // as high as name and byline, so that nothing moves when they appear
  name: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer1 },
  nameText: { flexShrink: 1, lineHeight: 18 },
  place: { lineHeight: 16, color: theme.colorForegroundSlate },
});
