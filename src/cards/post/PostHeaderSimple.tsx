import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { formatName, inLine } from '@/base/text';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { Avatar } from '@/design/Avatar';
import { Opener } from '@/design/Opener';
import { italics, Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { ExpertMark } from '../member/ExpertMark';
import { ModeratorBadge } from './CommentHeader';
import { HeaderPlaceholder } from './HeaderPlaceholder';
import { useMemberProfile } from './links';

type Props = {
  /** Undefined while loading. */
  createdBy?: SimplifiedUser;
  headline: string;
};

/** Experts and moderators are shown by name, other members by their headline. */
export function PostHeaderSimple({ createdBy, headline }: Props) {
  if (!createdBy) return <HeaderPlaceholder height={38} style={styles.place} />;
  return (
    <Person person={createdBy} style={styles.place}>
      {createdBy.is_expert ? (
        <ExpertName {...createdBy} />
      ) : createdBy.is_moderator ? (
        <Moderator {...createdBy} />
      ) : (
        <Text size={2} style={styles.slate}>
          {headline === 'parent' ? 'parent or caregiver' : headline}
        </Text>
      )}
    </Person>
  );
}

/** The expert who has replied. */
export const PostExpertHeaderSimple = ({ repliedBy }: { repliedBy: SimplifiedUser }) => (
  <Person person={repliedBy} style={styles.band}>
    <ExpertName {...repliedBy} />
    <Text size={2} style={styles.replied}>
      replied
    </Text>
  </Person>
);

function Person({ person, style, children }: { person: SimplifiedUser; style: ViewStyle; children: ReactNode }) {
  const onPress = useMemberProfile({ userId: person.id });
  return (
    <Opener onPress={onPress} style={[styles.person, style]}>
      <Avatar size="small" source={person.picture} aria-label="User Profile Avatar" />
      {children}
    </Opener>
  );
}

const ExpertName = ({ expert_display_name, first_name, last_name }: SimplifiedUser) => (
  <>
    <Text size={3} numberOfLines={1} style={styles.name}>
      {inLine(expert_display_name || `${first_name} ${last_name}`)}
    </Text>
    <ExpertMark large label="expert" />
  </>
);

const Moderator = (moderator: SimplifiedUser) => (
  <>
    <Text size={3} numberOfLines={1} style={styles.name}>
      {formatName(moderator)}
    </Text>
    <ModeratorBadge />
    <Text size={2} style={styles.slate}>
      Community mgr.
    </Text>
  </>
);

const styles = StyleSheet.create({
  place: { marginTop: theme.sizeSpacer4, marginHorizontal: theme.sizeSpacer4 },
  band: {
    paddingVertical: theme.sizeSpacer3,
    paddingHorizontal: theme.sizeSpacer4,
    borderTopLeftRadius: theme.borderRadius1,
    borderTopRightRadius: theme.borderRadius1,
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer2 },
  name: { flexShrink: 1 },
  slate: { color: theme.colorForegroundSlate },
  replied: italics,
});
