import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListReading } from '@/data/query/usePagedList';
import type { SharedFeedItem } from '@/feed/feedItems';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { useScrollToBottom } from '@/feed/useScrollToBottom';
import { useHomeHeader } from '@/headers/home/useHomeHeader';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';

export type HomePage = { feed: SharedFeedItem[]; list?: ListReading };

/** The feeds of the home screen, in the order of its tabs. Each loads when it is first opened. */
export function HomePages({ pages }: { pages: (() => HomePage)[] }) {
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState([selected]);
  const scrolling = useStickyDidScroll({ title: '' });
  const toTopRef = useRef(() => {});
  useHomeHeader(true, (index) => {
    if (index === selected) return;
    toTopRef.current(); // scrolling up also brings back the whole bar for the next feed
    setSelected(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  });
  return pages.map(
    (usePage, index) =>
      opened.includes(index) && (
        <View key={index} style={index === selected ? styles.page : styles.away}>
          <HomeFeedTab usePage={usePage} isShown={index === selected} scrolling={scrolling} toTopRef={toTopRef} />
        </View>
      ),
  );
}

type Props = {
  usePage: () => HomePage;
  isShown: boolean;
  scrolling: ReturnType<typeof useStickyDidScroll>;
  /** Scrolls the visible feed to its top. */
  toTopRef: RefObject<() => void>;
};

function HomeFeedTab({ usePage, isShown, scrolling, toTopRef }: Props) {
  const { feed, list } = usePage();
  const { yRef, ...onScroll } = scrolling;
  const { ref } = useScrollToBottom(!!list?.isRefreshing, feed.length, yRef);
  useScrollToTop(ref);
  useEffect(() => {
    if (isShown) toTopRef.current = () => ref.current?.scrollToOffset({ offset: 0, animated: false });
  }, [ref, isShown, toTopRef]);
  return (
    <SharedFeedList
      {...onScroll}
      ref={ref}
      feed={feed}
      list={list}
      isHidden={!isShown}
      feedListBackgroundColor="colorBackgroundPagePeachTint"
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, away: { display: 'none' } });
