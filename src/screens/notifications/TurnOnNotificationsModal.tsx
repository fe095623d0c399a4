import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/design/Button';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useTurnOnHooks } from './TurnOnNotificationsHooks';

const TITLE = 'Stay up to date';

/** Now and then asks members who don't allow notifications. */
export function TurnOnNotificationsModal() {
  const { onConfirm, onCancel } = useTurnOnHooks();
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <ModalCard hasCross aria-label={TITLE} color="colorBackgroundPageCreamLite" style={styles.sheet}>
        <ScrollView style={styles.scroll}>
          <SafeAreaView edges={['bottom']} style={styles.content}>
            <Text size={7} bold role="heading" alignment="center" style={styles.title}>
              {TITLE}
            </Text>
            <Text size={3} style={styles.message}>
              Turn on push notifications to stay up to date with new messages and replies on your post!
            </Text>
            <Button
              buttonText="Turn on notifications"
              buttonType="Shadow"
              buttonBackgroundColor="colorBackgroundPageCreamLite"
              onPress={onConfirm}
            />
            <Touchable role="button" hitSlop={12} onPress={onCancel} style={styles.cancel}>
              <Text size={3} bold underline style={styles.cancelText}>
                Not Now
              </Text>
            </Touchable>
          </SafeAreaView>
        </ScrollView>
      </ModalCard>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: { borderRadius: 0, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', paddingBottom: theme.sizeSpacer5 },
  title: { lineHeight: 36 },
  message: { lineHeight: 26, marginTop: theme.sizeSpacer3, margin: theme.sizeSpacer5 },
  cancel: { marginTop: theme.sizeSpacer5 },
  cancelText: { lineHeight: 21 },
});
