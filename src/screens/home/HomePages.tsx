import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useMemo, useRef, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListReading } from '@/data/query/usePagedList';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import type { SharedFeedItem } from '@/feed/feedItems';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { useScrollToBottom } from '@/feed/useScrollToBottom';
import { useHomeHeader } from '@/headers/home/useHomeHeader';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';

export type HomePage = { feed: SharedFeedItem[]; list?: ListReading };

type PagesProps = {
  pages: (() => HomePage)[];
  /** Shown in the place of the first of `pages`, whose hooks don't run yet. */
  ahead?: HomePage;
};

/** The feeds of the home screen, in the order of its tabs. Each loads when it is first opened. */
export function HomePages({ pages, ahead }: PagesProps) {
  const [selected, setSelected] = useState(0);
  const [opened, setOpened] = useState([selected]);
  const scrolling = useStickyDidScroll({ title: '' });
  const toTopRef = useRef(() => {});
  const reportFullyDrawn = useLifecycleAction('reportFullyDrawn');
  useEffect(() => reportFullyDrawn(), [reportFullyDrawn]);
  useHomeHeader(true, (index) => {
    if (index === selected) return;
    toTopRef.current(); // scrolling up also brings back the whole bar for the next feed
    setSelected(index);
    if (!opened.includes(index)) setOpened([...opened, index]);
  });
  return (
    <AboveKeyboard>
      {pages.map(
        (usePage, index) =>
          opened.includes(index) && (
            <View key={index} style={index === selected ? styles.page : styles.away}>
              <HomeFeedTab
                usePage={usePage}
                ahead={index === 0 ? ahead : undefined}
                isShown={index === selected}
                scrolling={scrolling}
                toTopRef={toTopRef}
              />
            </View>
          ),
      )}
    </AboveKeyboard>
  );
}

/** The feeds have fields, too. While somebody types in a screen above, they needn't be laid out anew. */
const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <MKeyboardAvoidingView enabled={useIsFocused()} style={styles.page}>
    {children}
  </MKeyboardAvoidingView>
);

type Props = {
  usePage: () => HomePage;
  ahead?: HomePage;
  isShown: boolean;
  scrolling: ReturnType<typeof useStickyDidScroll>;
  /** Scrolls the visible feed to its top. */
  toTopRef: RefObject<() => void>;
};

type ReaderProps = { usePage: () => HomePage; onRead: (page: HomePage) => void };

/** Draws nothing. Separate, so that a page can be shown before its hooks run. */
function PageReader({ usePage, onRead }: ReaderProps) {
  const page = usePage();
  useLayoutEffect(() => onRead(page));
  return null;
}

function HomeFeedTab({ usePage, ahead, isShown, scrolling, toTopRef }: Props) {
  const [page, setPage] = useState(ahead);
  if (ahead && ahead !== page) setPage(ahead);
  // Each reading draws this tab again, which must not read the page again: React skips an element that is the same as
  // before. `memo` won't do, since React 19.2 doesn't renew the functions of `useEffectEvent` in it.
  const reader = useMemo(() => <PageReader usePage={usePage} onRead={setPage} />, [usePage]);
  const { yRef, ...onScroll } = scrolling;
  const { ref } = useScrollToBottom(!!page?.list?.isRefreshing, page?.feed.length ?? 0, yRef);
  useScrollToTop(ref);
  useEffect(() => {
    if (isShown) toTopRef.current = () => ref.current?.scrollToOffset({ offset: 0, animated: false });
  }, [ref, isShown, toTopRef]);
  return (
    <>
      {!ahead && reader}
      {page && (
        <SharedFeedList
          {...onScroll}
          {...page}
          ref={ref}
          isHidden={!isShown}
          feedListBackgroundColor="colorBackgroundPagePeachTint"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, away: { display: 'none' } });
