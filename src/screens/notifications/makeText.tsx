import { StyleSheet, View } from 'react-native';
import { formatName } from '@/base/text';
import { ExpertMark } from '@/cards/member/ExpertMark';
import type { NotificationRecord, NotificationSubject } from '@/data/notification/notificationMapper';
import type { SimplifiedUser } from '@/data/user/userMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import type { Subject } from './NotificationItemHooks';

type Deeds = { [Kind in NotificationSubject['subjectType']]?: (count: number, isMine: boolean) => string };

const others = (count: number, also = '') => (count ? `and ${count} others${also}` : '');

const commented: Deeds = {
  post: (count, isMine) => `${others(count)} commented${isMine ? ' on your post' : ''} in `,
  group: (count) => `${others(count, ' also')} commented on a post in `,
  comment: (count, isMine) => `${others(count, ' also')} replied to ${isMine ? 'your' : 'a'} comment on `,
};

/** What stands between the member's name and the group's. */
const deeds: { [Type in NotificationRecord['type']]: Deeds } = {
  post: { group: (count) => `${others(count)} posted in ` },
  comment: commented,
  reply: commented,
};

type Facts = { record: NotificationRecord; by: SimplifiedUser; subject: Subject; userId: string };

export function makeText({ record, by, subject, userId }: Facts) {
  const tell = deeds[record.type][record.subject.subjectType];
  if (!tell) return 'UNKNOWN';
  return (
    <>
      <Bold>{formatName(by)}</Bold>{' '}
      {by.is_expert && (
        <View style={styles.badge}>
          <ExpertMark />
        </View>
      )}
      {` ${tell(record.rollupCount, subject.createdById === userId)}`}
      <Bold>{subject.groupName}</Bold>
    </>
  );
}

const Bold = ({ children }: { children?: string }) => (
  <Text size={2} bold>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  badge: { width: 15, height: 16, marginLeft: theme.sizeSpacer2, alignItems: 'center', justifyContent: 'center' },
});
