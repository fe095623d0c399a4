import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Modal,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  type AlertButton,
  type View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Question } from '@/platform/alert';
import { moveReaderTo } from '@/platform/focus';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable } from './Touchable';
import { useIsReducedMotionEnabled } from './useIsReducedMotionEnabled';

const MOVES_MS = 200;

/** Slides away before it answers. */
export function OptionSheet({ title, buttons, answer }: Question) {
  const isStill = useIsReducedMotionEnabled();
  /** 0: away, 1: in place. */
  const [place] = useState(() => new Animated.Value(0));
  const [isLeaving, setIsLeaving] = useState(false);
  const move = (toValue: number, then?: () => void) =>
    Animated.timing(place, { toValue, duration: MOVES_MS, useNativeDriver: Platform.OS !== 'web' }).start(then);
  const sheet = useRef<View>(null);
  const name = title || 'Options';
  const open = useEffectEvent(() => {
    moveReaderTo(sheet.current);
    move(1);
  });
  useEffect(() => open(), []);

  const choose = (button?: AlertButton) => {
    if (isLeaving) return;
    setIsLeaving(true);
    move(0, () => answer(button));
  };
  const dismiss = () => choose(buttons.find(({ style }) => style === 'cancel'));
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [isStill ? 0 : 300, 0] });
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent visible aria-label={name} onRequestClose={dismiss}>
      <Animated.View style={[styles.screen, { opacity: place }]}>
        <Pressable accessible={false} tabIndex={-1} onPress={dismiss} style={StyleSheet.absoluteFill} />
        <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
          <SafeAreaView ref={sheet} edges={['bottom']} role="group" aria-label={name} tabIndex={-1} style={styles.list}>
            <ScrollView keyboardShouldPersistTaps="always">
              {!!title && (
                <Text size={2} style={styles.title}>
                  {title}
                </Text>
              )}
              {buttons.map((button, index) => (
                <Touchable key={index} role="button" onPress={() => choose(button)} style={styles.option}>
                  <Text size={3} style={button.style && styles[button.style]}>
                    {button.text}
                  </Text>
                </Touchable>
              ))}
            </ScrollView>
          </SafeAreaView>
        </Animated.View>
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: `${theme.colorStaticBlack}52` },
  sheet: {
    maxHeight: '100%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.colorStaticWhite,
  },
  list: { outlineWidth: 0, outlineStyle: 'solid' },
  title: { padding: theme.sizeSpacer4, color: theme.colorForegroundSlate },
  option: {
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: theme.sizeSpacer2,
    paddingHorizontal: theme.sizeSpacer4,
    borderTopWidth: 1,
    borderColor: theme.colorStaticGrey2,
  },
  default: {},
  destructive: { color: theme.colorFeaturesError },
  cancel: { color: theme.colorForegroundSlate },
});
