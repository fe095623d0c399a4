import { Modal, StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { Input } from '@/design/Input';
import { Row } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import type { useDebugMenu } from './useDebugMenu';

type Props = Omit<ReturnType<typeof useDebugMenu>, 'onPressOverride'>;

export const DebugPasswordModal = ({
  showPasswordDialog,
  password,
  setPassword,
  onPressCancel,
  onPressVerify,
}: Props) => (
  <Modal transparent visible={showPasswordDialog} onRequestClose={onPressCancel}>
    <View style={styles.shade} />
    <View style={styles.screen}>
      <View role="dialog" aria-modal aria-label="Debug Features" style={styles.card}>
        <Text size={4} bold role="heading">
          Debug Features
        </Text>
        <Text size={3}>This is a restricted area. Please enter password.</Text>
        <Input
          secureTextEntry
          autoFocus
          multiline={false}
          autoCapitalize="none"
          aria-label="Enter Password"
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={onPressVerify}
        />
        <Row style={styles.buttons}>
          <Button buttonText="Cancel" buttonSize="Small" buttonType="Outline" onPress={onPressCancel} />
          <Button buttonText="Verify" buttonSize="Small" onPress={onPressVerify} />
        </Row>
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: theme.colorStaticBlack, opacity: 0.5 },
  screen: { flex: 1, justifyContent: 'center', padding: theme.sizeSpacer5 },
  card: {
    gap: theme.sizeSpacer4,
    padding: theme.sizeSpacer4,
    borderRadius: theme.borderRadius1,
    backgroundColor: theme.colorStaticWhite,
  },
  buttons: { justifyContent: 'flex-end', gap: theme.sizeSpacer4 },
});
