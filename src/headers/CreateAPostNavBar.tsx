import { useNavigation } from '@react-navigation/native';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useAskBeforeLeaving } from '@/navigation/leaving';
import { FormBar } from './FormBar';
import { createAPostOptions } from './useCreateAPostNavBar';

const makeSheet = (discard: string) => ({
  title: 'If you leave now, you’ll lose these changes.',
  actions: [
    makeMenuAction(discard, true, true),
    makeMenuAction('Keep editing', false),
    makeMenuAction('Cancel', false, false, true),
  ],
});
const sheets = { CREATE: makeSheet('Discard post'), UPDATE: makeSheet('Discard changes') };

/** The bar above a post being written; what is written isn't lost without asking. */
export function CreateAPostNavBar() {
  const { goBack } = useNavigation();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const {
    onPress,
    onPostIsEnabled,
    operation = 'CREATE',
    isChanged = false,
    onDiscard,
  } = createAPostOptions.useFacts();
  const ask = async () => {
    const isToGo = (await showSimpleActionSheet(sheets[operation])) === true;
    if (isToGo) onDiscard?.();
    return isToGo;
  };
  useAskBeforeLeaving(isChanged, ask);
  const onCancel = async () => {
    if (await ask()) goBack();
  };
  return (
    <FormBar
      icon="close"
      label="Close"
      onBack={onCancel}
      buttonText="Post"
      onPress={onPress}
      isEnabled={onPostIsEnabled}
    />
  );
}
