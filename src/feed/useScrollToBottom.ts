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
    /** `scroll`: scroll to the end of the feed as soon as it is loaded. */
    CommunityScreen: { scroll?: boolean };
    HomeScreen: { scroll?: boolean };
  }
}

const MIN_ITEMS = 23; // fewer mean that some sections are still loading
const LAYOUT_MS = 1400; // until the items have their final heights
const KEYBOARD_MARGIN = 50; // between a search module and the keyboard

/**
 * The returned `ref` lets the feed scroll to its end (route parameter `scroll`), or to a search module when that is
 * pressed.
 */
export function useScrollToBottom(loading: boolean, numItems: number, yRef: RefObject<ScrollPosition>) {
  const ref = useRef<FeedListRef>(null);
  const { setParams } = useNavigation();
  const { scroll } = useParams<'HomeScreen'>();
  const isDue = scroll && !loading && numItems >= MIN_ITEMS;
  const scrollToEnd = useEffectEvent(() => {
    if (!ref.current) return;
    setParams({ scroll: false });
    setTimeout(() => ref.current?.scrollToEnd({ animated: true }), LAYOUT_MS);
  });
  useEffect(() => {
    if (isDue) scrollToEnd();
  }, [isDue]);

  const pressedAt = useASelector(({ appLifecycle }) => appLifecycle.searchModulePageY);
  const onSearchModuleFocus = useLifecycleAction('onSearchModuleFocus');
  const showSearch = useEffectEvent(() => {
    const { y, innerY } = yRef.current;
    if (!ref.current || pressedAt <= innerY / 2) return;
    const keyboard = Keyboard.metrics?.()?.height || innerY / 2; // browsers don't tell the keyboard's height
    ref.current.scrollToOffset({ offset: y + pressedAt - (innerY - keyboard) - KEYBOARD_MARGIN, animated: true });
    onSearchModuleFocus(0);
  });
  useEffect(() => showSearch(), [pressedAt]);
  return { ref };
}
