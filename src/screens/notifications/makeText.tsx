import { StyleSheet, View } from 'react-native';
import { ExpertMark } from '@/cards/member/ExpertMark';
import type { NotificationRecord, NotificationSubject } from '@/data/notification/notificationMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import type { Subject } from './NotificationItemHooks';

type Deeds = { [Kind in NotificationSubject['subjectType']]?: (count: number, isMine: boolean) => string };

const others = (count: number, also = '') => (count ? ` and ${count} others${also}` : '');

const commented: Deeds = {
  post: (count, isMine) => `${others(count)} commented${isMine ? ' on your post' : ''}`,
  group: (count) => `${others(count, ' also')} commented on a post`,
  comment: (count, isMine) => `${others(count, ' also')} replied to ${isMine ? 'your' : 'a'} comment`,
};

/** The text after the member's name. */
const deeds: { [Type in NotificationRecord['type']]: Deeds } = {
  post: { group: (count) => `${others(count)} posted` },
  comment: commented,
  reply: commented,
};

type Facts = { record: NotificationRecord; name: string; isExpert?: boolean; subject: Subject; userId: string };

export function makeText({ record, name, isExpert, subject, userId }: Facts) {
  const { subjectType } = record.subject;
  const tell = deeds[record.type][subjectType];
  if (!tell) return 'UNKNOWN';
  return (
    <>
      <Bold>{name}</Bold>
      {isExpert && (
        <>
          <View style={styles.badge}>
            <ExpertMark />
          </View>{' '}
        </>
      )}
      {tell(record.rollupCount, subject.createdById === userId)}
      {subject.groupName && (
        <>
          {subjectType === 'comment' ? ' on ' : ' in '}
          <Bold>{subject.groupName}</Bold>
        </>
      )}
    </>
  );
}

const Bold = ({ children }: { children: string }) => (
  <Text size={2} bold>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  badge: {
    width: 15,
    height: 16,
    marginLeft: theme.sizeSpacer2,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ translateY: 3 }], // moves it from the baseline to the middle of the text
  },
});
