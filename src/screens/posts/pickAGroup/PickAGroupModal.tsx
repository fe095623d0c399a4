/*
 * Shows the user's groups in a bottom sheet, loaded in pages of ten, and records one impression
 * each time the sheet mounts. Picking is left to the cells, as no callback is passed to them.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { PickAGroupCell } from '@/cards/group/PickAGroupCell';
import { myGroups } from '@/data/group/groupLists';
import type { MinimalGroup } from '@/data/group/groupMapper';
import { useFreshList } from '@/data/query/useFreshList';
import { BottomSheet } from '@/design/BottomSheet';
import { theme } from '@/design/theme';
import { PagedList } from '@/feed/PagedList';

/** Every post belongs to a group: this asks for it if the user starts a post outside of one. */
export function PickAGroupModal() {
  const list = useFreshList(myGroups, { limit: 10 });
  const { record } = useRecord();
  // An effect event may use the current `record` without being a dependency, so a new `record`
  // can't trigger a second impression.
  const tell = useEffectEvent(() =>
    record({ event_type: MirravelEvents.PostImpression, site_section: 'home_screen', unit_name: 'pick_group' }),
  );
  useEffect(() => tell(), []);
  return (
    <BottomSheet title="Select your group:" closeLabel="Close group selection">
      <PagedList list={list} draw={drawGroup} contentContainerStyle={styles.list} />
    </BottomSheet>
  );
}

/**
 * Defined outside the component, so the list gets the same function on each render and needn't
 * redraw its rows for that reason.
 */
const drawGroup = (group: MinimalGroup) => (
  <View style={styles.row}>
    <PickAGroupCell group={group} />
  </View>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: theme.sizeSpacer3 },
  row: { paddingBottom: theme.sizeSpacer4 },
});
