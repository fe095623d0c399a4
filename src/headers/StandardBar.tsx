import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDeepEqual } from '@/base/isDeepEqual';
import { NewTag } from '@/design/NewTag';
import { theme } from '@/design/theme';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { BarTitle } from './BarTitle';
import type { StickyLook } from './useStickyLook';

/** Keeps the title clear of the buttons. */
function titlePadding({ isSpecial, onBackPress, onRightPress, onRightEndPress }: StickyLook) {
  const side = theme.sizeSpacer4;
  if (!onBackPress && !onRightPress && !onRightEndPress) return { paddingLeft: side, paddingRight: side };
  const room = 2 * side + theme.sizeSpacer3;
  return {
    paddingLeft: isSpecial ? side : room,
    paddingRight: onRightPress && onRightEndPress ? room + 2 * side : room,
  };
}

type Props = StickyLook & { isAway: boolean };

export const StandardBar = memo(
  function StandardBar(look: Props) {
    const { title, titleAlign, titleFontSize, isTitleShared, bold, height, badge } = look;
    const { onBackPress, onRightPress, onRightEndPress } = look;
    return (
      <View style={[styles.bar, { height }]}>
        <View style={[styles.title, titleAlign === 'center' && styles.centred, titlePadding(look)]}>
          {title ? (
            <BarTitle isShared={isTitleShared} size={titleFontSize} bold={bold} style={styles.titleText}>
              {title}
            </BarTitle>
          ) : null}
          {look.isBeta && !look.scrolled && <NewTag />}
        </View>
        {onBackPress && <BarButton icon={look.leftIcon} label="Back" onPress={onBackPress} />}
        <View style={styles.space} />
        {onRightPress && <BarButton icon={look.rightIcon} badge={badge} onPress={onRightPress} />}
        {onRightEndPress && <BarButton icon={look.rightEndIcon} onPress={onRightEndPress} />}
      </View>
    );
  },
  // Don't redraw a bar that fades out: the look of the scrolled page would flash up.
  (before, after) => after.isAway || isDeepEqual({ ...before, isAway: false }, after),
);

const styles = StyleSheet.create({
  bar: { top: 5, flexDirection: 'row', alignItems: 'center', paddingHorizontal: theme.sizeSpacer4 - BUTTON_MARGIN },
  title: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer3 },
  centred: { justifyContent: 'center' },
  titleText: { flexShrink: 1 },
  space: { flex: 1 },
});
