import { useApolloClient } from '@apollo/client/react';
import { useDraft } from '@/cards/write/useDraft';
import { useSending } from '@/cards/write/useSendOnce';
import { SEND_APP_FEEDBACK } from '@/data/app/appDocuments';
import { mutateOnce } from '@/data/change/changeRecord';
import { useToast } from '@/design/ToastProvider';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useCloseScreen } from '@/navigation/hooks';

export function useFeedback() {
  const { id: place, draft, change, drop } = useDraft('feedback');
  const { sending, run } = useSending(place);
  const value = draft.text;
  useAskToDiscard(!!value && !sending, undefined, drop);
  const client = useApolloClient();
  const { spinUntilDone } = useSpinner();
  const close = useCloseScreen();
  const showToast = useToast();

  const submit = async () => {
    await mutateOnce(client, SEND_APP_FEEDBACK, { feedback: { feedback: value } });
    drop();
    close();
    showToast('Thank you! Your feedback has been submitted!');
  };
  return {
    value,
    onChangeText: (text: string) => change({ text }),
    disabled: sending || !value.trim(),
    onPress: () => run(() => spinUntilDone(submit, false, 'Feedback')),
  };
}
