import type { SharedFeedItem } from '@/feed/feedItems';
import { SharedFeedList } from '@/feed/SharedFeedList';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';
import { useVerticalCurated } from './useVerticalCurated';

const TITLE = 'What parents are talking about';

const header: SharedFeedItem[] = [
  { type: 'section_name', title: TITLE, isPage: true, paddingBelow: 'sizeSpacer0' },
  {
    type: 'border',
    id: 'conversations',
    divider: 'wave',
    fromBackgroundColor: 'colorBackgroundPageCreamLite',
    toBackgroundColor: 'colorBackgroundHighPeachTint',
    paddingBelow: 'sizeSpacer0',
  },
];

function useCuratedHeader() {
  const { goBack } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    titleAlign: 'center',
    titleFontSize: 3,
    onBackPress: goBack,
    onRightEndPress: onSearchIconPressed,
  });
  return useStickyDidScroll({ title: TITLE, navbarBackgroundColor: 'colorBackgroundHighWhite' });
}

export function CuratedConversationScreen() {
  const { onScroll, scrollEventThrottle } = useCuratedHeader();
  return (
    <SharedFeedList {...useVerticalCurated(header)} onScroll={onScroll} scrollEventThrottle={scrollEventThrottle} />
  );
}
