import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar, type StickyNavbarOptions } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';

/**
 * Sets the bar above a list of groups, and returns the props that the list needs. The title shows once the list is
 * scrolled.
 */
export function useListNavbar(title: string, look?: StickyNavbarOptions) {
  const { goBack } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    titleAlign: 'center',
    titleFontSize: 3,
    bold: true,
    onBackPress: goBack,
    onRightEndPress: onSearchIconPressed,
    ...look,
  });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title });
  return { onScroll, scrollEventThrottle };
}
