import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useStickyDidScroll } from '@/headers/useStickyDidScroll';
import { useStickyNavbar } from '@/headers/useStickyNavbar';
import { useMergeNavigation, useSearchFromHome } from '@/navigation/hooks';
import { bhScreenName } from '../parts/screenNames';
import { modules, type ModuleKey } from '../parts/useModuleData';

/** Records each time that the member sees a page. `facts` is null while the page is empty. */
export function useImpression(page_screenname: string, facts: object | null = {}) {
  const { record } = useRecord();
  const isSeen = useIsFocused() && !!facts;
  const report = useEffectEvent(() => record({ event_type: MirravelEvents.BHImpression, page_screenname, ...facts }));
  useEffect(() => {
    if (isSeen) report();
  }, [isSeen, page_screenname]);
}

/** The same, with the exercise's name and id. */
export const useBHImpression = (surveyKey: ModuleKey, page: string, facts: object | null = {}) =>
  useImpression(`${bhScreenName[surveyKey]}_${page}`, facts && { survey_id: surveyKey, ...facts });

/** Sets the bar above an exercise's lessons and results. Pass the returned props to the page's list or scroll view. */
export function useExerciseBar(surveyKey: ModuleKey, hasBack = true, onBackPress?: () => void) {
  const { goBack } = useMergeNavigation();
  const { onSearchIconPressed } = useSearchFromHome();
  useStickyNavbar({
    title: modules[surveyKey].title,
    titleFontSize: 3,
    isTitleShared: true,
    titleAlign: 'center',
    navbarBackgroundColor: 'colorBackgroundHighWhite',
    alwaysShadow: true,
    onBackPress: hasBack ? (onBackPress ?? goBack) : undefined,
    onRightEndPress: onSearchIconPressed,
  });
  return useStickyDidScroll();
}
