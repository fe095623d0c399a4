import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { useOneAtATime } from '@/base/useOneAtATime';
import { SEND_APP_FEEDBACK } from '@/data/app/appDocuments';
import { useToast } from '@/design/ToastProvider';
import { useSpinner } from '@/design/spinner/useSpinner';
import { useAskToDiscard } from '@/headers/useAskToDiscard';
import { useMergeNavigation } from '@/navigation/hooks';

export function useFeedback() {
  const [value, setValue] = useState('');
  useAskToDiscard(!!value);
  const [send] = useMutation(SEND_APP_FEEDBACK);
  const { spinUntilDone } = useSpinner();
  const { busy, run } = useOneAtATime();
  const { goBack, isFocused } = useMergeNavigation();
  const showToast = useToast();

  const submit = async () => {
    await send({ variables: { feedback: { feedback: value } } });
    if (isFocused()) goBack(); // a late answer may find the modal closed
    showToast('Thank you! Your feedback has been submitted!');
  };
  return {
    value,
    onChangeText: setValue,
    disabled: busy || !value.trim(),
    onPress: () => run(() => spinUntilDone(submit, false, 'Feedback')),
  };
}
