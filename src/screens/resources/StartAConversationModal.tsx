import { StyleSheet, View } from 'react-native';
import { BlurView } from '@/design/BlurView';
import { Button } from '@/design/Button';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useDeepLink } from '@/navigation/deepLinksContainer';

const TITLE = 'Join a group to start a conversation!';
const GROUPS = '/community-app/community/all-groups';

/** Tells members without a group to join one before posting. */
export function StartAConversationModal() {
  const { onDeepLink } = useDeepLink();
  return (
    <BlurView blurType="dark" reducedTransparencyFallbackColor="#565656" style={styles.screen}>
      <ModalCard hasCross aria-label={TITLE} color="colorBackgroundPageCreamLite" style={styles.sheet}>
        <View style={styles.content}>
          <Text role="heading" size={6} bold>
            {TITLE}
          </Text>
          <Text size={4}>You must be a group member to post.</Text>
          <Button
            buttonText="Find a group"
            buttonType="Shadow"
            onPress={() => onDeepLink(GROUPS)}
            style={styles.button}
          />
        </View>
      </ModalCard>
    </BlurView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: { borderRadius: 0, borderTopLeftRadius: 32, borderTopRightRadius: 32, padding: 10, overflow: 'hidden' },
  content: { gap: theme.sizeSpacer4, paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer5 },
  button: { alignSelf: 'center' },
});
