import type { ReactNode } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useOverlay } from '@/platform/overlay';

type Props = { isVisible: boolean; setIsVisible: (isVisible: boolean) => void; children: ReactNode };

/**
 * Shows something to read during a log. A tap beside it doesn't close it: a stray one must not lose the reader's place.
 */
export function BHReferenceModal({ isVisible, setIsVisible, children }: Props) {
  const isStill = useIsReducedMotionEnabled();
  const close = () => setIsVisible(false);
  useOverlay(isVisible, close);
  return (
    <Modal transparent visible={isVisible} animationType={isStill ? 'none' : 'fade'} onRequestClose={close}>
      <ScrollView keyboardShouldPersistTaps="always" style={styles.layer} contentContainerStyle={styles.page}>
        <View style={styles.sheet}>
          <Touchable role="button" aria-label="Close" hitSlop={50} onPress={close} style={styles.close}>
            <Icon icon_style="close" width={11} height={11} tint={theme.colorStaticDarkblue} />
          </Touchable>
          {children}
        </View>
      </ScrollView>
    </Modal>
  );
}

const CLOSE = 44;

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.65)' },
  page: { paddingVertical: 52 },
  sheet: { paddingBottom: 32, borderRadius: 32, backgroundColor: theme.colorBackgroundLiteCreamLite },
  close: {
    width: CLOSE,
    height: CLOSE,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 32 - (CLOSE - 11) / 2,
    marginRight: 32 - (CLOSE - 11) / 2,
  },
});
