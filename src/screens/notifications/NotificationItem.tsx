import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDeepEqual } from '@/base/isDeepEqual';
import { formatName } from '@/base/text';
import { activityTimeDiff, readMoment } from '@/base/time';
import { useCommentHeader } from '@/cards/item/author';
import { HeaderPlaceholder } from '@/cards/post/HeaderPlaceholder';
import type { NotificationListItem, NotificationRecord } from '@/data/notification/notificationMapper';
import { useUser } from '@/data/user/currentUser';
import { Avatar } from '@/design/Avatar';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { makeText } from './makeText';
import { useSimplifiedComment, useSimplifiedGroup, useSimplifiedPost, type Subject } from './NotificationItemHooks';

type RowProps = { record: NotificationRecord; subject?: Subject };

const PostItem = (record: NotificationRecord) => <Row record={record} subject={useSimplifiedPost(record.subject.id)} />;
const GroupItem = (record: NotificationRecord) => (
  <Row record={record} subject={useSimplifiedGroup(record.subject.id)} />
);
const CommentItem = (record: NotificationRecord) => (
  <Row record={record} subject={useSimplifiedComment(record.subject.id)} />
);
const items = { post: PostItem, group: GroupItem, comment: CommentItem };

/** A heading, or a notification. */
export const NotificationItem = memo(function NotificationItem({ item }: { item: NotificationListItem }) {
  if (item.type === 'divider')
    return (
      <Text role="heading" size={4} bold style={styles.day}>
        {item.title}
      </Text>
    );
  const Item = items[item.subject.subjectType];
  return <Item {...item} />;
}, isDeepEqual);

/** Of a sentence on two lines and its age. */
const ROW_HEIGHT = 63;

function Row({ record, subject }: RowProps) {
  const userId = useUser().user?.id;
  const { created_by: by, loading } = useCommentHeader({ createdById: record.by });
  if (!userId || (!by && loading) || !subject) return <HeaderPlaceholder height={ROW_HEIGHT} style={styles.loading} />;
  const name = formatName(by) || 'Somebody'; // the member has left the community
  return (
    <Opener role={subject.onPress && 'button'} onPress={subject.onPress} style={styles.row}>
      <Avatar size={52} source={by?.picture} />
      <View style={styles.text}>
        <Text size={2} style={styles.sentence}>
          {makeText({ record, name, isExpert: by?.is_expert, subject, userId })}
        </Text>
        <Text size={1} style={styles.sentence}>
          {activityTimeDiff(readMoment(record.updated_at))}
        </Text>
      </View>
    </Opener>
  );
}

const styles = StyleSheet.create({
  day: { marginLeft: theme.sizeSpacer4, marginTop: theme.sizeSpacer5 },
  loading: { marginHorizontal: theme.sizeSpacer4 },
  row: { flexDirection: 'row', alignItems: 'flex-start', minHeight: ROW_HEIGHT, paddingHorizontal: theme.sizeSpacer4 },
  text: { flex: 1, marginLeft: 10 },
  sentence: { color: theme.colorForegroundSlate },
});
