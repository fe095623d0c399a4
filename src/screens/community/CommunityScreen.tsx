import { useScrollToTop } from '@react-navigation/native';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { useScrollToBottom } from '@/feed/useScrollToBottom';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useSearchFromHome } from '@/navigation/hooks';
import { useCommunityFeed } from './CommunityHooks';

const TITLE = 'Community';

export function CommunityScreen() {
  const { feed, list } = useCommunityFeed();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    title: TITLE,
    titleFontSize: 8,
    height: 100,
    bold: true,
    titleAlign: 'left',
    onRightEndPress: onSearchIconPressed,
  });
  const { yRef, ...scrolling } = useStickyDidScroll({ titleFontSize: 3, bold: true, titleAlign: 'left' });
  const { ref } = useScrollToBottom(list.isRefreshing, feed.length, yRef);
  useScrollToTop(ref);
  return <SharedFeedList {...scrolling} ref={ref} feed={feed} list={list} />;
}
