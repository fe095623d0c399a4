import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar, type StickyNavbarOptions } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';

/** The bar above a list of groups. Gives what the list needs for it; scrolled, it names the list. */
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
