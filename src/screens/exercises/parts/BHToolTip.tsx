import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import Popover, { Rect } from 'react-native-popover-view';
import { Placement } from 'react-native-popover-view/dist/Types';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { boxShadow } from '@/design/boxShadow';
import { Icon } from '@/design/Icon';
import { BodyF2 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useOverlay } from '@/platform/overlay';

const placement = [Placement.TOP, Placement.LEFT, Placement.RIGHT, Placement.BOTTOM];

/** A question mark that opens an explanation. */
export function BHToolTip({ tipText, isOpen }: { tipText: string; isOpen?: boolean }) {
  const mark = useRef<View>(null);
  const [place, setPlace] = useState<Rect>();
  const [isPressed, setIsPressed] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const isStill = useIsReducedMotionEnabled();
  // The popover could measure the mark by itself, but closed meanwhile it would stay, and take all presses.
  const open = () =>
    mark.current?.measureInWindow((...sides) => {
      setPlace(new Rect(...sides));
      setIsPressed(true);
    });
  const close = () => setIsPressed(false);
  useOverlay(isPressed, close);
  return (
    <>
      <Touchable
        ref={mark}
        role="button"
        aria-label="What does this mean?"
        hitSlop={50}
        onPress={open}
        style={styles.mark}
      >
        <Icon icon_style="question_mark_outline" width={20} height={20} tint={theme.colorStaticDarkblue} />
      </Touchable>
      <Popover
        from={place}
        isVisible={isOpen ?? isPressed}
        onRequestClose={close}
        placement={placement}
        offset={8}
        statusBarTranslucent={false} // the popover would add the bar's height, which the mark's place already has
        arrowSize={{ width: 15, height: 12 }}
        displayAreaInsets={{ left: 20, right: 20, top, bottom }}
        animationConfig={isStill ? { duration: 0 } : undefined}
        backgroundStyle={styles.backdrop}
        popoverStyle={styles.popover}
      >
        {/* A press here must not reach the card below. */}
        <Pressable role="button" aria-label={`${tipText} Close`} onPress={close} style={styles.box}>
          <BodyF2 style={styles.text}>{tipText}</BodyF2>
        </Pressable>
      </Popover>
    </>
  );
}

const styles = StyleSheet.create({
  mark: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  backdrop: { opacity: 0 },
  popover: {
    borderRadius: 4,
    backgroundColor: theme.colorStaticDarkblue,
    boxShadow: boxShadow(4, 4, 0, theme.colorStaticBlack, 0.05),
  },
  // Fixed: the popover is placed by the width it first has, and would grow beyond the screen's edge.
  box: { width: 271 },
  text: { margin: 20, color: theme.colorStaticWhite },
});
