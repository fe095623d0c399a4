/*
 * Keeps the state of the form for joining a group with a code, and sends the request. The bar's
 * button and the keyboard both go through `onSubmit`, which runs `join` one at a time. A success
 * closes the form with a toast, a refused code leads to `RestrictedModal`, and other failures keep
 * the form open with its text.
 */
import { useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useOneAtATime } from '@/base/useOneAtATime';
import { RestrictedErrorEnum } from '@/cards/group/restricted';
import { SubscribeError, useSubscribeGroup, type GroupToJoin } from '@/cards/group/useSubscribeGroup';
import { useToast } from '@/design/ToastProvider';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useRequestNavbar } from '@/headers/useRequestNavbar';
import { useCloseScreen, useMergeNavigation } from '@/navigation/hooks';

/** The questions only make the user think: their answers aren't sent. */
export function useRequestJoin(group: GroupToJoin, questions: string[]) {
  const [text, setText] = useState('');
  const [inputs, setInputs] = useState<Record<string, string>>({});
  const [hasFailed, setHasFailed] = useState(false);
  // Anything typed counts here, even a space, whereas `isComplete` trims first.
  useAskToDiscard([text, ...Object.values(inputs)].some(Boolean));
  const { busy, run } = useOneAtATime();
  const { onSubscribe } = useSubscribeGroup();
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const showToast = useToast();
  const close = useCloseScreen();

  const join = async () => {
    record({ event_type: MirravelEvents.GroupRequest, groupId: group.id });
    setHasFailed(false);
    try {
      if (!(await onSubscribe(group, { code: text }))) return; // an earlier press is still on its way, and will tell
    } catch (error) {
      if (!(error instanceof SubscribeError)) return setHasFailed(true); // the server hasn't checked the code
      record({ event_type: MirravelEvents.GroupError, groupId: group.id });
      // The form closes first, so that going back from the modal doesn't return to it. If `close`
      // reports false, no modal opens.
      if (close()) navigate('RestrictedModal', { error: RestrictedErrorEnum.Invalid });
      return;
    }
    close();
    showToast('Group joined');
  };

  // Goes through the questions rather than the values of `inputs`, because a question that was
  // never touched has no entry there and must still count as unanswered.
  const isComplete = [text, ...questions.map((question) => inputs[question] ?? '')].every((answer) => answer.trim());
  // Checks again, because the keyboard's submit key gets here without passing the bar's `enabled`.
  const onSubmit = () => {
    if (isComplete) void run(join);
  };
  useRequestNavbar({ enabled: isComplete, loading: busy, onPress: onSubmit });
  return {
    text,
    setText,
    inputs,
    // Merges into the latest state, so the answers to other questions are kept.
    onChangeQuestionText: (question: string) => (answer: string) =>
      setInputs((others) => ({ ...others, [question]: answer })),
    onSubmit,
    subLoading: busy,
    hasFailed,
  };
}
