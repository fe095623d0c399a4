import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { PickAGroupCell } from '@/cards/group/PickAGroupCell';
import { MY_GROUPS } from '@/data/group/groupDocuments';
import { cleanMinimalGroupsV2, type MinimalGroup } from '@/data/group/groupMapper';
import { listSource, usePagedList } from '@/data/query/usePagedList';
import { BlurView } from '@/design/BlurView';
import { ModalCard } from '@/design/ModalCard';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { PagedList } from '@/feed/PagedList';

const myGroups = listSource({
  name: 'MyGroups',
  document: MY_GROUPS,
  page: (data) => data.currentUser?.groups,
  map: cleanMinimalGroupsV2,
});

const TITLE = 'Select your group:';

/** A post stands in a group: who starts a conversation elsewhere picks one first. */
export function PickAGroupModal() {
  const { goBack } = useNavigation();
  const list = usePagedList(myGroups, { limit: 10 });
  const { record } = useRecord();
  const tell = useEffectEvent(() =>
    record({ event_type: MirravelEvents.PostImpression, site_section: 'home_screen', unit_name: 'pick_group' }),
  );
  useEffect(() => tell(), []);
  return (
    <BlurView blurType="light" blurAmount={10} style={styles.screen}>
      <ModalCard aria-label={TITLE} color="colorBackgroundPageCreamLite" style={styles.sheet}>
        <View style={styles.header}>
          <Text role="heading" size={6} bold style={styles.title}>
            {TITLE}
          </Text>
          <Touchable role="button" aria-label="Close group selection" hitSlop={12} onPress={goBack}>
            <Icon icon_style="close" tint={theme.colorForegroundDarkblue} width={20} height={20} />
          </Touchable>
        </View>
        <PagedList list={list} draw={drawGroup} contentContainerStyle={styles.list} />
      </ModalCard>
    </BlurView>
  );
}

const drawGroup = (group: MinimalGroup) => (
  <View style={styles.row}>
    <PickAGroupCell group={group} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 100 },
  sheet: { flex: 1, borderTopLeftRadius: theme.sizeSpacer4, borderTopRightRadius: theme.sizeSpacer4 },
  header: { flexDirection: 'row', alignItems: 'center', padding: theme.sizeSpacer4 },
  title: { flex: 1 },
  list: { paddingHorizontal: theme.sizeSpacer3 },
  row: { paddingBottom: theme.sizeSpacer4 },
});
