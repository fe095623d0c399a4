/*
 * Shows a modal card that asks the user to update, with one button that runs the update.
 * UpdateModal takes the handler from useUpdate and hands it to Update, which uses no hook itself
 * and so can be rendered with just a callback.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useUpdate } from './UpdateHooks';

/**
 * Serves as both the visible heading and the card's label, so the two can't drift apart.
 */
const TITLE = 'Update Joriva to the latest version to access new features!';

export const UpdateModal = () => <Update {...useUpdate()} />;

export const Update = ({ onUpdate }: { onUpdate: () => void }) => (
  <CenteredModal>
    <ModalCard aria-label={TITLE} style={styles.card}>
      <Text size={5} bold role="heading" alignment="center">
        {TITLE}
      </Text>
      <Button
        buttonText="Update now"
        buttonType="Shadow"
        buttonBackgroundColor="colorBackgroundHighPeachTint"
        onPress={onUpdate}
      />
    </ModalCard>
  </CenteredModal>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: theme.sizeSpacer5,
    paddingVertical: theme.sizeSpacer6,
    paddingHorizontal: theme.sizeSpacer4,
  },
});
