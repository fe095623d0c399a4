import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/Button';
import { makeLook } from '@/design/Text';
import { theme } from '@/design/theme';
import { MentionInput } from './MentionInput';
import { MentionSuggestions } from './MentionSuggestions';
import { useCreateAPostForId } from './useCreateAPost';

type Props = {
  groupId: string;
  /** Tells several boxes for the same group apart: each keeps its own text. */
  place: string;
  placeholder: string;
  buttonText: string;
};

/** Posts a question in a group from any screen. An unsent text stays in the box. */
export function QuestionBox({ groupId, place, placeholder, buttonText }: Props) {
  const options = { groupId, postType: 'QUESTION', place, showsLink: false } as const;
  const { tagging, hasText, sending, onCreatePost } = useCreateAPostForId(options);
  return (
    <View style={styles.question}>
      <View style={styles.box}>
        <MentionInput
          tagging={tagging}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={theme.colorStaticSlate}
          readOnly={sending}
          style={letters}
        />
      </View>
      <MentionSuggestions tagging={tagging} scope={{ groupId }} />
      <Button
        buttonText={buttonText}
        buttonType="Shadow"
        buttonSize="Small"
        buttonBackgroundColor="colorStaticPeachTint"
        buttonDisabled={!hasText}
        loading={sending}
        onPress={onCreatePost}
        style={styles.button}
      />
    </View>
  );
}

const letters = makeLook(2, false, { lineHeight: 22, letterSpacing: 0, padding: 20, minHeight: 234 });

const styles = StyleSheet.create({
  question: { gap: theme.sizeSpacer4 },
  box: {
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colorStaticGrey3,
    backgroundColor: theme.colorStaticWhite,
  },
  button: { alignSelf: 'center' },
});
