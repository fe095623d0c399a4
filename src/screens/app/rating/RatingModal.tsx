import { Pressable, StyleSheet, View } from 'react-native';
import { CenteredModal } from '@/design/CenteredModal';
import { ModalCard } from '@/design/ModalCard';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useRating } from './RatingHooks';

const TITLE = 'Are you enjoying Joriva?';

export const RatingModal = () => <Rating {...useRating()} />;

export const Rating = ({ onAgree, onDisagree }: { onAgree: () => void; onDisagree: () => void }) => (
  <CenteredModal>
    <ModalCard hasCross aria-label={TITLE} color="colorBackgroundPageCreamLite">
      <View style={styles.content}>
        <Text size={5} bold role="heading" alignment="center">
          {TITLE}
        </Text>
        <Answer text="Yes" onPress={onAgree} />
        <Answer text="No" onPress={onDisagree} />
      </View>
    </ModalCard>
  </CenteredModal>
);

const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.answer, pressed && styles.pressed]}>
    <Text size={5} bold alignment="center">
      {text}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  content: { marginTop: -theme.sizeSpacer4, paddingTop: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
  answer: {
    marginTop: theme.sizeSpacer4,
    marginHorizontal: theme.sizeSpacer4,
    paddingVertical: theme.sizeSpacer3,
    borderWidth: 2,
    borderRadius: 9999,
    borderColor: theme.colorStaticScarletLite,
  },
  pressed: { backgroundColor: theme.colorStaticScarletLite },
});
