import { useNavigation } from '@react-navigation/native';
import { FormBar } from './FormBar';
import { useAskToDiscard } from './useAskToDiscard';
import { createAPostOptions } from './useCreateAPostNavBar';

const discards = { CREATE: 'Discard post', UPDATE: 'Discard changes' };
const names = { CREATE: 'New post', UPDATE: 'Edit' };

/** The bar above a post being written; what is written isn't lost without asking. */
export function CreateAPostNavBar() {
  const { goBack } = useNavigation();
  const {
    onPress,
    isBusy,
    onPostIsEnabled,
    operation = 'CREATE',
    isChanged = false,
    onDiscard,
  } = createAPostOptions.useFacts();
  const ask = useAskToDiscard(isChanged, discards[operation], onDiscard);
  const onCancel = async () => {
    if (isBusy || (await ask())) goBack();
  };
  return (
    <FormBar
      icon="close"
      label="Close"
      spokenTitle={names[operation]}
      onBack={onCancel}
      buttonText="Post"
      onPress={onPress}
      isEnabled={onPostIsEnabled}
      isBusy={isBusy}
    />
  );
}
