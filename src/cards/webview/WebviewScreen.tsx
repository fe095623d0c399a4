import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { EIcon } from '@/design/assets';
import { Button } from '@/design/Button';
import { HiddenTitle } from '@/design/HiddenTitle';
import { Icon } from '@/design/Icon';
import { Row, Safe } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useOverlay } from '@/platform/overlay';
import { WebView } from '@/platform/WebView';
import { useWebview, type PageProps } from './WebviewHooks';

/** Shows the web page of the route, or the one given. */
export function WebviewScreen({ onClose, ...page }: PageProps & { onClose?: () => void }) {
  const { goBack, navigate, nav, isLoading, printable, onShare, openPdf, view } = useWebview(page, onClose);
  return (
    <Safe style={styles.screen}>
      <HiddenTitle>Web page</HiddenTitle>
      <Row style={styles.header}>
        <Control icon="close" label="Close" hitSlop={20} onPress={goBack} />
        <View style={styles.gap} />
        {printable && <Control icon="share" label="Share" onPress={onShare} />}
        <Control icon="web_arrow_left" label="Back" disabled={!nav.canGoBack} onPress={navigate.back} />
        <Control icon="web_arrow_right" label="Forward" disabled={!nav.canGoForward} onPress={navigate.forward} />
        <Control icon="web_refresh" label="Reload" onPress={navigate.reload} />
      </Row>
      <View style={styles.page}>
        {view.source && <WebView {...view} />}
        {isLoading && (
          <View role="progressbar" aria-label="Loading" accessible style={styles.loading}>
            <ActivityIndicator aria-hidden size="large" color={theme.colorStaticScarlet} />
          </View>
        )}
        {openPdf && (
          <View style={styles.pdf}>
            <Text size={3} alignment="center">
              Your phone opens this page in another app.
            </Text>
            <Button buttonText="Open" buttonType="Shadow" onPress={openPdf} />
          </View>
        )}
      </View>
    </Safe>
  );
}

type ModalProps = { isVisible: boolean; setIsVisible: (isVisible: boolean) => void; link: string };

/** The same as a modal of the current screen. */
export function WebviewModal({ isVisible, setIsVisible, link }: ModalProps) {
  const isStill = useIsReducedMotionEnabled();
  const close = () => setIsVisible(false);
  useOverlay(isVisible, close);
  return (
    <Modal animationType={isStill ? 'fade' : 'slide'} visible={isVisible} onRequestClose={close}>
      <SafeAreaProvider>
        <WebviewScreen link={link} onClose={close} />
      </SafeAreaProvider>
    </Modal>
  );
}

const Control = ({ icon, label, ...rest }: TouchableProps & { icon: EIcon; label: string }) => (
  <Touchable role="button" aria-label={label} hitSlop={10} {...rest} style={rest.disabled && styles.disabled}>
    <Icon icon_style={icon} tint={theme.colorForegroundDarkblue} width={25} height={25} />
  </Touchable>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.colorBackgroundPageCreamLite },
  header: {
    gap: 20,
    paddingVertical: theme.sizeSpacer3,
    paddingHorizontal: theme.sizeSpacer4,
    borderBottomWidth: 1,
    borderColor: theme.colorStaticGrey3,
  },
  page: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: theme.colorBackgroundPageCreamLite,
  },
  gap: { flex: 1 },
  pdf: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
  disabled: { opacity: 0.3 },
});
