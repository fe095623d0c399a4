import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedFeedItem } from '@/feed/feedItems';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { useScrollToBottom } from '@/feed/useScrollToBottom';
import { useHomeHeader } from '@/headers/home/useHomeHeader';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';

export type HomePage = { feed: SharedFeedItem[]; loading: boolean; refetch: () => void };

/** The home screen's feeds, in the order of the tabs in its bar. Only one feed needs no tabs. */
export function HomePages({ pages }: { pages: HomePage[] }) {
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState([selected]);
  const scrolling = useStickyDidScroll({ title: '' });
  const toTopRef = useRef(() => {});
  useHomeHeader(pages.length > 1, (index) => {
    if (index === selected) return;
    toTopRef.current(); // the bar follows, and shows in full above the next feed
    setSelected(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  });
  return pages.map(
    (page, index) =>
      opened.includes(index) && (
        <View key={index} style={index === selected ? styles.page : styles.away}>
          <HomeFeedTab {...page} isShown={index === selected} scrolling={scrolling} toTopRef={toTopRef} />
        </View>
      ),
  );
}

type Props = HomePage & {
  isShown: boolean;
  scrolling: ReturnType<typeof useStickyDidScroll>;
  /** Scrolls the feed that shows. */
  toTopRef: RefObject<() => void>;
};

function HomeFeedTab({ feed, loading, refetch, isShown, scrolling, toTopRef }: Props) {
  const { yRef, ...onScroll } = scrolling;
  const { ref } = useScrollToBottom(loading, feed.length, yRef);
  useScrollToTop(ref);
  useEffect(() => {
    if (isShown) toTopRef.current = () => ref.current?.scrollToOffset({ offset: 0, animated: false });
  }, [ref, isShown, toTopRef]);
  return (
    <SharedFeedList
      {...onScroll}
      ref={ref}
      feed={feed}
      refreshing={loading}
      onRefresh={refetch}
      feedListBackgroundColor="colorBackgroundPagePeachTint"
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, away: { display: 'none' } });
