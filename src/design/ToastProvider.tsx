/*
 * Keeps a queue of short messages above the app's content and lets components add to it or take
 * from it through two contexts. `useToastState` supplies the current toast and the animated value
 * `away`, which the provider turns into a slide from the top or bottom edge. Failures of the
 * spinner join the same queue through `SpinnerErrors`, which uses `show` directly, while
 * components get a version that says nothing once the member has left.
 */
import { createContext, useCallback, useContext, useEffect, type ReactNode } from 'react';
import { Animated, Keyboard, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ACTION_FAILED } from '@/base/failures';
import { catchSecondTap } from '@/platform/DoubleTapCatcher';
import { useHasLeft } from '@/store/auth/AuthHooks';
import { boxShadow } from './boxShadow';
import { Icon } from './Icon';
import { SpinnerFilter, useSpinnerError, useSpinState } from './spinner/useSpinner';
import { Text } from './Text';
import { theme } from './theme';
import { useToastState, type ShowToast } from './useToastState';

/**
 * Serves as the least height of a toast and as part of its distance from the edge.
 */
const HEIGHT = theme.componentToastTouchableOpacityHeight;

/**
 * The defaults do nothing, so a call outside the provider is dropped without an error.
 */
const ToastContext = createContext<ShowToast>(() => {});
const TakeBackContext = createContext<(message: string) => void>(() => {});

/** `useToast()(text)` shows a message, after those that are still waiting. */
export const useToast = () => useContext(ToastContext);

/** Ends a message that is no longer true, whether it shows or still waits. */
export const useTakeBackToast = () => useContext(TakeBackContext);

export function ToastProvider({ children }: { children?: ReactNode }) {
  const { toast, away, show, dismiss, takeBack } = useToastState();
  const hasLeft = useHasLeft();
  // `hasLeft` is asked at each call, not at render, so work that ends after the sign-out is
  // covered too. `||` reaches `show` only while the answer is false.
  const showMember = useCallback<ShowToast>((...words) => hasLeft() || show(...words), [hasLeft, show]);
  const onPress = () => {
    dismiss();
    catchSecondTap();
  };
  const insets = useSafeAreaInsets();
  const position = toast?.position ?? 'bottom';
  // The sign follows the edge: negative moves up, positive down. With a top inset of 47 the
  // distance is -500 - 47 = -547.
  const outside = position === 'top' ? -500 - insets.top : 2 * HEIGHT + insets.bottom + 500;
  const place = position === 'top' ? { top: insets.top + HEIGHT + theme.sizeSpacer4 } : { bottom: HEIGHT };
  // At 0 the toast is in its place, at 1 it is out of sight.
  const translateY = away.interpolate({ inputRange: [0, 1], outputRange: [0, outside] });
  // The live region stays mounted while there is no toast, so that screen readers know it before a
  // text comes in.
  return (
    <ToastContext value={showMember}>
      <TakeBackContext value={takeBack}>
        <SpinnerFilter isOver={hasLeft}>{children}</SpinnerFilter>
      </TakeBackContext>
      <Animated.View aria-live="polite" style={[styles.slide, place, { transform: [{ translateY }] }]}>
        {toast && <Toast title={toast.title} onPress={onPress} />}
      </Animated.View>
      <SpinnerErrors show={show} takeBack={takeBack} />
    </ToastContext>
  );
}

/** The spinner lies above this provider, so its failures are fetched. They are no news any more once it turns again. */
function SpinnerErrors({ show, takeBack }: { show: ShowToast; takeBack: (message: string) => void }) {
  // Reduced to a boolean, so the effect below doesn't run again when more work starts while some
  // is already running.
  const isSpinning = !!useSpinState()?.spinning.length;
  // Must stay above the effect for errors. If both run after the same render, the old message is
  // taken back first and the new failure is kept.
  useEffect(() => {
    if (isSpinning) takeBack(ACTION_FAILED);
  }, [isSpinning, takeBack]);

  const [error, dispatch] = useSpinnerError();
  useEffect(() => {
    if (!error) return;
    // A toast without a position sits at the bottom, where an open keyboard could cover it.
    Keyboard.dismiss();
    show(ACTION_FAILED);
    // Cleared once it is handed to the queue, so that a later run of this effect doesn't tell the
    // same error twice.
    dispatch?.({ type: 'clear_error', uuid: error.uuid });
  }, [error, dispatch, show]);
  return null;
}

export const Toast = ({ title, onPress }: { title: string; onPress?: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.toast, pressed && styles.pressed]}>
    <Text size={4} bold style={styles.text}>
      {title}
    </Text>
    <Icon icon_style={theme.componentToastIconIconStyle} tint={theme.componentToastIconTint} width={20} height={20} />
  </Pressable>
);

/**
 * `text` stops at 80% of the width to leave room for the icon, and `minHeight` lets a toast grow
 * with a long message.
 */
const styles = StyleSheet.create({
  slide: { position: theme.componentToastAnimatedPosition, width: theme.componentToastAnimatedWidth },
  toast: {
    minHeight: HEIGHT,
    flexDirection: theme.componentToastContainerFlexDirection,
    alignItems: theme.componentToastContainerAlignItems,
    justifyContent: theme.componentToastContainerJustifyContent,
    padding: theme.componentToastContainerPadding,
    backgroundColor: theme.componentToastContainerBackgroundColor,
    borderRadius: theme.componentToastContainerBorderRadius,
    marginLeft: theme.componentToastContainerMarginLeft,
    marginRight: theme.componentToastContainerMarginRight,
    boxShadow: boxShadow(
      theme.componentToastContainerShadowOffsetWidth,
      theme.componentToastContainerShadowOffsetHeight,
      theme.componentToastContainerShadowRadius,
      theme.componentToastContainerShadowColor,
      theme.componentToastContainerShadowOpacity,
    ),
  },
  pressed: { opacity: 0.8 },
  text: { flexShrink: 1, maxWidth: '80%', marginRight: 10, letterSpacing: 0, color: theme.componentToastTextColor },
});
