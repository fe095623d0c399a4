import { useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { makeBarStore } from './barStore';
import type { StickyNavbarScrollOptions } from './useStickyNavbar';

/** How far a list is scrolled, and how high its visible part is. */
export type ScrollPosition = { y: number; innerY: number };

export const scrolledLook = makeBarStore<StickyNavbarScrollOptions>({});

type ScrollState = { scrolled: boolean; direction: 'up' | 'down' };
const scrollState = makeBarStore<ScrollState>({ scrolled: false, direction: 'down' });

/** Call it only in the component that changes on scroll: the list then isn't redrawn. */
export const useScrollState = scrollState.useFacts;

const THRESHOLD = 40;
/** Scrolling back by less is not a change of direction. */
const MIN_TURN = 5;

/**
 * Makes the bar follow a list or the `ScrollView` of `platform/`: `<ScrollView {...useStickyDidScroll({ title: 'Settings'
 * })}>`. The options replace parts of the bar's look while the page is scrolled. `yRef` holds the page's position.
 */
export function useStickyDidScroll(options: StickyNavbarScrollOptions = {}) {
  scrolledLook.useTell(options);
  const state = scrollState.useStore();
  useLayoutEffect(() => state.tell({ scrolled: false, direction: 'down' }), [state]); // an earlier list may have been scrolled
  const yRef = useRef<ScrollPosition>({ y: 0, innerY: 0 });
  const farthest = useRef(0);
  const { name, params } = useRoute();
  const { threshold = 0 }: { threshold?: number } = name === 'GroupScreen' ? (params ?? {}) : { threshold: THRESHOLD };

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      const { height } = nativeEvent.layoutMeasurement;
      yRef.current = { y, innerY: height };
      const scrolled = y >= threshold;

      // iOS lists bounce back at their end, which is not scrolling up.
      if (y + 1.2 * height > nativeEvent.contentSize.height) {
        farthest.current = y;
        if (!scrolled) state.tell({ scrolled });
        return;
      }
      const { direction } = state.read();
      const isDown = direction === 'down';
      farthest.current = isDown ? Math.max(farthest.current, y) : Math.min(farthest.current, y);
      const hasTurned = Math.abs(y - farthest.current) >= MIN_TURN;
      if (hasTurned) farthest.current = y;
      state.tell({ scrolled, direction: isDown === hasTurned ? 'up' : 'down' });
    },
    [state, threshold],
  );
  return { onScroll, scrollEventThrottle: 16, yRef };
}
