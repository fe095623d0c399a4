import { useNavigation } from '@react-navigation/native';
import { memo, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { boxShadow } from '@/design/boxShadow';
import { theme } from '@/design/theme';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useIsScreenReaderOn } from '@/design/useIsScreenReaderOn';
import { Glide } from '@/platform/Glide';
import { HomeHeader } from './home/HomeHeader';
import { barHeight, useBarTop } from './Padding';
import { StandardBar } from './StandardBar';
import { useBackButton } from './useBackButton';
import { useStickyLook } from './useStickyLook';

/** What stays of a hidden bar, so that the page doesn't show behind the phone's status line. */
const HIDDEN_BAR_HEIGHT = 51;

/** Gives the bar room of its own, since screen readers find nothing below it. */
function useRoomAbove(isOn: boolean) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (!isOn) return;
    navigation.setOptions({ headerTransparent: false });
    return () => navigation.setOptions({ headerTransparent: true });
  }, [navigation, isOn]);
}

/**
 * The bar of most screens. It lies over the screen, and slides up while the user scrolls down. `useStickyNavbar` sets
 * what it shows, `useStickyDidScroll` makes it follow the page.
 */
export const StickyNavbar = memo(function StickyNavbar({ tertiary = false }: { tertiary?: boolean }) {
  const look = useStickyLook(tertiary);
  const isReaderOn = useIsScreenReaderOn();
  const duration = useIsReducedMotionEnabled() ? 0 : 200;
  useBackButton(look.onBackPress);
  useRoomAbove(isReaderOn);

  const top = useBarTop();
  const isAway = look.isAway && !isReaderOn;
  const full = top + look.fullHeight;
  const shown = isAway ? HIDDEN_BAR_HEIGHT : top + look.height;
  barHeight.useTell({ height: full + look.wave });

  return (
    <View pointerEvents="box-none" style={[styles.place, { height: full }, isReaderOn && styles.inFlow]}>
      <Glide
        y={shown - full}
        duration={duration}
        style={[styles.sheet, { backgroundColor: look.backgroundColor }, look.isRaised && styles.raised]}
      >
        {look.home ? (
          <HomeHeader {...look} {...look.home} />
        ) : (
          <Glide isGone={isAway} duration={duration}>
            <StandardBar {...look} isAway={isAway} />
          </Glide>
        )}
      </Glide>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0 },
  inFlow: { position: 'relative' },
  sheet: { flex: 1, justifyContent: 'flex-end' },
  raised: { boxShadow: boxShadow(0, 2, 0, theme.colorStaticBlack, 0.07) },
});
