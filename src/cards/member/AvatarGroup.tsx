/*
 * Draws a row of small avatars as one button, cut off at a limit, with a count for the people who
 * aren't shown. An entry with a url is drawn directly, while one with just a user id goes through
 * a component of its own that queries the picture. The count starts from `numMembers`, not from
 * the length of the list, so a caller may pass only a sample of the people.
 */
import { useQuery } from '@apollo/client/react';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { formatCount } from '@/base/formatCount';
import { USER_PUBLIC_PROFILE } from '@/data/user/userDocuments';
import { Avatar, AvatarText } from '@/design/Avatar';
import { theme, type ColorToken } from '@/design/theme';
import { Touchable, type TouchableProps } from '@/design/Touchable';

/**
 * With both fields, `url` wins and no query is made. With neither, the avatar has no picture.
 */
type AvatarGroupItem = { url?: string; userId?: string };

type Props = TouchableProps & {
  avatars: AvatarGroupItem[];
  /** The number of people, including those without an avatar here. */
  numMembers: number;
  borderColor?: ColorToken;
  max?: number;
};

/** The first few avatars, and the number of the others. */
export const AvatarGroup = memo(({ avatars, numMembers, borderColor, max = 9, style, ...rest }: Props) => {
  const shown = avatars.slice(0, max);
  // With 9 shown of 280 this is 271. It is negative if `numMembers` is below the number shown, as
  // for the voters of a poll, where 0 is passed; the count is then left out.
  const others = numMembers - shown.length;
  if (!shown.length) return null;
  return (
    <Touchable
      hitSlop={6}
      {...rest}
      role="button"
      aria-label={`${numMembers} group members`}
      style={[styles.row, style]}
    >
      {shown.map(({ url, userId }, index) =>
        userId && !url ? (
          <FetchUrl key={index} userId={userId} borderColor={borderColor} />
        ) : (
          <SmallAvatar key={index} source={url} borderColor={borderColor} />
        ),
      )}
      {others > 0 && (
        <AvatarText
          size="small"
          bordered
          text={others < 1000 ? `+${others}` : formatCount(others)}
          style={styles.avatar}
        />
      )}
    </Touchable>
  );
});

/** Uses Apollo's own hook: a missing picture must not open an error screen. */
function FetchUrl({ userId, borderColor }: { userId: string; borderColor?: ColorToken }) {
  // Hooks can't be called conditionally in the loop above, so each query has its own component.
  // `data` is undefined while loading, so the avatar is drawn without a picture until the answer
  // comes.
  const { data } = useQuery(USER_PUBLIC_PROFILE, { variables: { id: userId } });
  return <SmallAvatar source={data?.userPublicProfile?.picture} borderColor={borderColor} />;
}

const SmallAvatar = (props: { source?: string | null; borderColor?: ColorToken }) => (
  <Avatar size="small" bordered style={[styles.avatar, styles.noPicture]} {...props} />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: theme.componentAvatarGroupMarginLeft,
  },
  noPicture: { backgroundColor: theme.colorStaticScarletLite }, // stands out from the page's own peach
  avatar: { marginLeft: theme.componentAvatarGroupAvatarMarginLeft },
});
