import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useSearchFromHome } from '@/navigation/hooks';

/** Sets the bar of a page of the resources. The title shows once the page's own has scrolled away. */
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
