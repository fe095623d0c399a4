/*
 * Draws the form that asks for a group's access code, and for answers when the group has
 * questions. All state and the sending lie in `useRequestJoin`; the fields here only show its
 * values and report changes. There is no submit button in the page, since the hook gives that
 * action to the bar, but the keyboard's submit key on the code field does the same.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import type { GroupToJoin } from '@/cards/group/useSubscribeGroup';
import { Input } from '@/design/Input';
import { MKeyboardAvoidingView } from '@/design/MKeyboardAvoidingView';
import { SpokenText } from '@/design/Spoken';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useParams } from '@/navigation/hooks';
import { useRequestJoin } from './RequestJoinHooks';

/**
 * One shared array, so that a missing `questions` doesn't become a new array on each render.
 */
const NONE: string[] = [];

export function RequestJoinScreen() {
  // The default applies when `questions` is missing from the params. Without a group the screen
  // stays empty, and the hook, which reads `group.id`, is never reached.
  const { group, questions = NONE } = useParams<'RequestJoinScreen'>();
  return group ? <RequestJoin group={group} questions={questions} /> : null;
}

/**
 * The text of a question is both its React key and the key of its answer, so the questions of a
 * group must differ: two alike would share one answer. Only the code field is locked during a
 * request, because the code is the one input that is sent.
 */
function RequestJoin({ group, questions }: { group: GroupToJoin; questions: string[] }) {
  const form = useRequestJoin(group, questions);
  // With questions, the code is one of several fields and gets a label of its own; without them,
  // the opening sentence already introduces it.
  const hasQuestions = questions.length > 0;
  return (
    <MKeyboardAvoidingView style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text size={3}>
          {hasQuestions
            ? 'In order to join this group, please provide the following information:'
            : 'To join this group, please provide the access code:'}
        </Text>
        {hasQuestions && (
          <Text size={3} bold>
            The group access code:
          </Text>
        )}
        <Input
          aria-label="Access code"
          multiline={false}
          placeholder="Enter the membership code"
          value={form.text}
          onChangeText={form.setText}
          readOnly={form.subLoading}
          returnKeyType="next"
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          submitBehavior="submit"
          onSubmitEditing={form.onSubmit}
        />
        {form.hasFailed && (
          <SpokenText size={3} style={styles.failed}>
            We couldn’t reach the group just now. Your code is still here: please try again.
          </SpokenText>
        )}
        {questions.map((question) => (
          <View key={question} style={styles.question}>
            <Text size={3} bold>
              {question}
            </Text>
            <Input
              aria-label={question}
              placeholder="Add your response here"
              value={form.inputs[question] ?? ''}
              onChangeText={form.onChangeQuestionText(question)}
            />
          </View>
        ))}
        {form.subLoading && <ActivityIndicator aria-label="Joining" color={theme.colorStaticScarlet} />}
      </ScrollView>
    </MKeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colorBackgroundPageCreamLite },
  content: { gap: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
  question: { gap: theme.sizeSpacer2 },
  failed: { color: theme.colorFeaturesError },
});
