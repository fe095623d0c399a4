import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { Keyboard } from 'react-native';
import type { ScrollPosition } from '@/headers/useStickyDidScroll';
import { useParams } from '@/navigation/hooks';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';
import type { FeedListRef } from './SharedFeedList';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** `scroll`: down to the feed's end, once that is loaded. */
    CommunityScreen: { scroll?: boolean };
    HomeScreen: { scroll?: boolean };
  }
}

const WHOLE = 23; // items of a feed that has all its sections
const DELAY = 1400; // ms: for the items to take their places
const ROOM = 50; // points between a search module and the keyboard

/** Gives the reference for a screen's feed, which then scrolls to its end or to a pressed search module when asked. */
export function useScrollToBottom(loading: boolean, numItems: number, yRef: RefObject<ScrollPosition>) {
  const ref = useRef<FeedListRef>(null);
  const { setParams } = useNavigation();
  const { scroll } = useParams<'HomeScreen'>();
  const isDue = scroll && !loading && numItems >= WHOLE;
  const scrollToEnd = useEffectEvent(() => {
    if (!ref.current) return;
    setParams({ scroll: false });
    setTimeout(() => ref.current?.scrollToEnd({ animated: true }), DELAY);
  });
  useEffect(() => {
    if (isDue) scrollToEnd();
  }, [isDue]);

  const pressedAt = useASelector(({ appLifecycle }) => appLifecycle.searchModulePageY);
  const onSearchModuleFocus = useLifecycleAction('onSearchModuleFocus');
  const showSearch = useEffectEvent(() => {
    const { y, innerY } = yRef.current;
    if (!ref.current || pressedAt <= innerY / 2) return;
    const keyboard = Keyboard.metrics?.()?.height || innerY / 2; // browsers tell nothing of it
    ref.current.scrollToOffset({ offset: y + pressedAt - (innerY - keyboard) - ROOM, animated: true });
    onSearchModuleFocus(0);
  });
  useEffect(() => showSearch(), [pressedAt]);
  return { ref };
}
