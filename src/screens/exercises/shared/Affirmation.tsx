import { useEffect, useState, type ComponentProps, type ReactNode } from 'react';
import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { PRAISE_MS } from '@/data/survey/useBehavioralHealthSurvey';
import { cover } from '@/design/screenNames';
import { theme } from '@/design/theme';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useBackButton } from '@/headers/useBackButton';
import { useOverlay } from '@/platform/overlay';
import { BHAffirmationScreen } from '../parts/BHAffirmationScreen';

type Props = ComponentProps<typeof BHAffirmationScreen> & {
  isVisible: boolean;
  /** The page below. */
  children: ReactNode;
};

const stay = () => {};

/** How long the praise takes to slide away. Until then nothing below can take the focus. */
export const PRAISE_CLOSES_MS = 600;

/** How long the praise may stand still before it seems stuck. */
const STILL_MS = PRAISE_MS + 1000;

function LateSpinner() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), STILL_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <ActivityIndicator aria-label="Loading" color={theme.colorStaticScarlet} style={styles.spinner} />;
}

/** Covers a page while its results load. The page is blank meanwhile: otherwise it would flash up first. */
export function Affirmation({ isVisible, children, ...texts }: Props) {
  const isStill = useIsReducedMotionEnabled();
  const [isLeft, setIsLeft] = useState(false);
  const isShown = isVisible && !isLeft;
  useOverlay(isShown, () => setIsLeft(true));
  useBackButton(isShown ? stay : undefined);
  useEffect(() => {
    if (!isShown) return;
    const uncover = cover();
    return () => void setTimeout(uncover, PRAISE_CLOSES_MS);
  }, [isShown]);
  return (
    <View style={styles.page}>
      <Modal visible={isShown} animationType={isStill ? 'none' : 'slide'}>
        <BHAffirmationScreen {...texts} />
        <LateSpinner />
      </Modal>
      <View style={[styles.content, isShown && styles.blank]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundLiteCreamLite },
  content: { flex: 1 },
  blank: { opacity: 0 },
  spinner: { position: 'absolute', bottom: 52, alignSelf: 'center' },
});
