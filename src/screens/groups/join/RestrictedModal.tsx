/*
 * Shows a small card that explains why joining didn't work, or asks again before a step the user
 * may not want. The reason comes in through the route's params and selects the texts from
 * `restrictedTexts`. Every button here just goes back, and no request is sent.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RestrictedErrorEnum, restrictedTexts } from '@/cards/group/restricted';
import { Button } from '@/design/Button';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { theme } from '@/design/theme';
import { useParams } from '@/navigation/hooks';

/** Says why the user can't join a group, or can't yet. */
export function RestrictedModal() {
  // Opened without a reason, the modal shows the texts for `Invalid`, the same reason that the
  // request form passes for a refused code.
  const { error = RestrictedErrorEnum.Invalid } = useParams<'RestrictedModal'>();
  const { goBack } = useNavigation();
  // Each reason needs an entry in this table, or the destructuring would throw. `message` may be
  // empty, and its text is then left out.
  const { title, message, buttonText } = restrictedTexts[error];
  return (
    <CenteredModal>
      <ModalCard hasCross aria-label={title} color="colorBackgroundPageCreamLite">
        <View style={styles.content}>
          <Text size={5} bold role="heading" alignment="center">
            {title}
          </Text>
          {message && (
            <Text size={3} alignment="center">
              {message}
            </Text>
          )}
          <Button
            buttonText={buttonText}
            buttonType="Shadow"
            buttonBackgroundColor="colorBackgroundPageCreamLite"
            onPress={goBack}
          />
          {error === RestrictedErrorEnum.Cancel && (
            <TextLink size={3} onPress={goBack}>
              No, I still want to be in this group
            </TextLink>
          )}
        </View>
      </ModalCard>
    </CenteredModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer5, paddingTop: 0 },
});
