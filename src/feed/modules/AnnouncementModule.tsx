import { useRef, useState } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { UserAnnouncement } from '@/data/announcement/announcementMapper';
import type { EIcon } from '@/design/assets';
import { Icon } from '@/design/Icon';
import { Indicator } from '@/design/Indicator';
import { sideBySide } from '@/design/layout';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { FlatList } from '@/platform/ScrollView';
import { Announcement, CARD_WIDTH, type AnnouncementActions } from './Announcement';

const GAP = 12;
const PAGE_WIDTH = CARD_WIDTH + GAP;

/** The visible page, counted from 1, and functions to turn it. */
function useAnnouncement(count: number) {
  const ref = useRef<FlatList>(null);
  const [page, setPage] = useState(1);
  const show = (next: number) => {
    if (next >= 1 && next <= count) ref.current?.scrollToIndex({ index: next - 1 });
  };
  return {
    ref,
    page: Math.min(page, count),
    onScroll({ nativeEvent: { contentOffset, contentSize } }: NativeSyntheticEvent<NativeScrollEvent>) {
      setPage(Math.round((count * contentOffset.x) / contentSize.width) + 1);
    },
    onNext: () => show(page + 1),
    onBack: () => show(page - 1),
  };
}

type Props = AnnouncementActions & { announcements: UserAnnouncement[] };

export function AnnouncementModule({ announcements, ...actions }: Props) {
  const { ref, page, onScroll, onNext, onBack } = useAnnouncement(announcements.length);
  return (
    <>
      <FlatList
        ref={ref}
        {...sideBySide}
        data={announcements}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => <Announcement {...actions} announcement={item} odd={index % 2 === 0} />}
        getItemLayout={(_, index) => ({ length: PAGE_WIDTH, offset: PAGE_WIDTH * index, index })}
        snapToInterval={PAGE_WIDTH}
        decelerationRate="fast"
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.cards}
        style={styles.list}
      />
      {announcements.length > 1 && (
        <View aria-hidden style={styles.pages}>
          <Caret icon="caret_left" onPress={onBack} />
          <Indicator numDots={announcements.length} value={page} />
          <Caret icon="caret_right" onPress={onNext} />
        </View>
      )}
    </>
  );
}

/** Only for touch: screen readers and the keyboard reach each card directly. */
const Caret = ({ icon, onPress }: { icon: EIcon; onPress: () => void }) => (
  <Touchable tabIndex={-1} hitSlop={12} onPress={onPress}>
    <Icon icon_style={icon} width={20} height={20} tint={theme.colorStaticScarletTint} />
  </Touchable>
);

const styles = StyleSheet.create({
  list: { height: 204, flexGrow: 0 },
  cards: { gap: GAP, paddingHorizontal: 20 },
  pages: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: theme.sizeSpacer4, height: 50 },
});
