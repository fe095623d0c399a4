import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { FormBar } from './FormBar';
import { profileOptions } from './useProfileNavbar';

/** The bar above the forms of the profile. The route gives its title; `useProfileNavbar` says what it does. */
export const ProfileNavbar = memo(function ProfileNavbar({ title }: { title: string }) {
  const { goBack } = useNavigation();
  const {
    leftIcon = 'back_arrow',
    onBackPress = goBack,
    onRightEndPress,
    valid,
    busy,
    buttonText = 'Save',
  } = profileOptions.useFacts();
  return (
    <FormBar
      icon={leftIcon}
      onBack={onBackPress}
      title={title}
      buttonText={onRightEndPress && buttonText}
      onPress={onRightEndPress}
      isEnabled={valid}
      isBusy={busy}
    />
  );
});
