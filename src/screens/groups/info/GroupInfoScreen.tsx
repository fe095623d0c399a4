/*
 * Shows a group's description, its related topics and the rules in one scrolling page. The group
 * arrives whole in the route's params, so it isn't loaded here. The rules are looked up for
 * `ServiceId.GROUPS`, and so don't depend on which group is open.
 */
import { StyleSheet, View } from 'react-native';
import { ServiceId } from '@/base/enums';
import { GroupRules } from '@/cards/group/GroupRules';
import { useRules } from '@/data/app/useRules';
import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Padding } from '@/headers/Padding';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useParams } from '@/navigation/hooks';
import { ScrollView } from '@/platform/ScrollView';
import { RelatedTopics } from '../RelatedTopics';
import { useGroupNavbar } from '../useGroupNavbar';

export function GroupInfoScreen() {
  // Without `info` there is nothing to draw. The check has its own component so that the hooks in
  // `GroupInfo` can rely on a group, and the key mounts the page afresh for another group.
  const { info } = useParams<'GroupInfoScreen'>();
  return info ? <GroupInfo key={info.id} info={info} /> : null;
}

/** The group's description, and the rules of all groups. */
function GroupInfo({ info }: { info: BasicGroup }) {
  const { parts } = useRules(ServiceId.GROUPS);
  useGroupNavbar(info);
  // The handler and its throttle belong together: both have to reach the `ScrollView` for the bar
  // to follow the scrolling.
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title: info.name, isTitleShared: true });
  return (
    <ScrollView
      onScroll={onScroll}
      scrollEventThrottle={scrollEventThrottle}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Padding />
      <View style={styles.about}>
        <Text role="heading" size={4} bold>
          About
        </Text>
        <Text size={3}>{info.description}</Text>
      </View>
      <RelatedTopics topics={info.topics} />
      <GroupRules
        rules={parts}
        divider="triangle"
        waveBackgroundColor="colorBackgroundPageCreamLite"
        tintColor="colorBackgroundHighPeachTint"
      />
    </ScrollView>
  );
}

/**
 * `flexGrow` lets the content fill the page when it is short and still grow past it, and so
 * scroll, when it is long.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { flexGrow: 1 },
  about: { gap: theme.sizeSpacer3, paddingVertical: theme.sizeSpacer5, paddingHorizontal: theme.sizeSpacer4 },
});
