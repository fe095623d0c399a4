import { useNavigation } from '@react-navigation/native';
import { FormBar } from './FormBar';
import { requestOptions } from './useRequestNavbar';

export function RequestNavbar() {
  const { goBack } = useNavigation();
  const { onPress, enabled, loading } = requestOptions.useFacts();
  return (
    <FormBar
      icon="close"
      label="Close"
      onBack={goBack}
      title="Request to join"
      buttonText="Submit"
      onPress={onPress}
      isEnabled={enabled && !loading}
    />
  );
}
