import type { BasicGroup } from '@/data/group/basicGroupMapper';
import { useSearchState } from '@/headers/useSearchState';
import { useStickyNavbar, type StickyNavbarOptions } from '@/headers/useStickyNavbar';
import { useMergeNavigation } from '@/navigation/hooks';
import { useAction } from './useAction';

/** Sets the bar above the screens of a group. */
export function useGroupNavbar(group: BasicGroup, look?: StickyNavbarOptions) {
  const { navigate } = useMergeNavigation();
  const { onBack } = useSearchState();
  const { onOptions } = useAction(group);
  useStickyNavbar({
    titleAlign: 'center',
    titleFontSize: 3,
    rightIcon: 'search',
    rightEndIcon: 'three_dots_small',
    onBackPress: onBack,
    onRightPress: () => navigate('SearchScreen'),
    onRightEndPress: onOptions,
    ...look,
  });
}
