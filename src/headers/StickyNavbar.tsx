import { memo } from 'react';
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

/** Covers the phone's status line while the bar is hidden. */
const STRIP = 51;

/**
 * The bar that most screens have. It hangs into the screen like a sheet, and is pulled up while the user reads on.
 * `useStickyNavbar` says what it shows, `useStickyDidScroll` lets it follow the page.
 */
export const StickyNavbar = memo(function StickyNavbar({ tertiary = false }: { tertiary?: boolean }) {
  const look = useStickyLook(tertiary);
  const isReaderOn = useIsScreenReaderOn();
  const duration = useIsReducedMotionEnabled() ? 0 : 200;
  useBackButton(look.onBackPress);

  const top = useBarTop();
  const isAway = look.isAway && !isReaderOn;
  const full = top + look.fullHeight;
  const shown = isAway ? STRIP : top + look.height;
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
