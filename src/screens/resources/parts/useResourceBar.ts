import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useSearchFromHome } from '@/navigation/hooks';

/** The bar of a page of the resources: its title shows once the page's own is scrolled away. */
export function useResourceBar(title: string, onBackPress: () => void) {
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    titleAlign: 'center',
    titleFontSize: 3,
    navbarBackgroundColor: 'colorBackgroundHighPeachTint',
    onBackPress,
    onRightEndPress: onSearchIconPressed,
  });
  const { onScroll, scrollEventThrottle } = useStickyDidScroll({ title });
  return { onScroll, scrollEventThrottle };
}
