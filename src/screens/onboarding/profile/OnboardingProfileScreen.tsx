import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { ProfileUpload } from '@/design/ProfileUpload';
import { RequiredField } from '@/design/RequiredField';
import { Step } from '../Step';
import { useOnboardingProfile } from './OnboardingProfileHooks';

export function OnboardingProfileScreen() {
  const { user, setFirstName, setLastName, image, setImage, valid, onNext, ...form } = useOnboardingProfile();
  const lastName = useRef<TextInput>(null);
  return (
    <Step title="Let’s get started." valid={valid} onNext={onNext}>
      <RequiredField
        title="First Name"
        type="first_name"
        value={user.first_name}
        onChangeText={setFirstName}
        errorMessage={form.firstNameErrorMessage}
        onSubmitEditing={() => lastName.current?.focus()}
      />
      <RequiredField
        title="Last Name"
        type="last_name"
        value={user.last_name}
        onChangeText={setLastName}
        errorMessage={form.lastNameErrorMessage}
        inputRef={lastName}
        onSubmitEditing={valid ? onNext : undefined}
      />
      <ProfileUpload title="Choose a profile picture (optional)" image={image} setImage={setImage} />
    </Step>
  );
}
