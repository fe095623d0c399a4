import { StyleSheet, View } from 'react-native';
import { AuthTop } from '@/design/AuthTop';
import { FormScreen } from '@/design/FormScreen';
import { ProfileUpload } from '@/design/ProfileUpload';
import { RequiredField } from '@/design/RequiredField';
import { RequiredLabel } from '@/design/RequiredLabel';
import { SignUpFooter } from '@/design/SignUpFooter';
import { theme } from '@/design/theme';
import { PasswordField } from '../PasswordField';
import { PasswordRules, sayUnmetRules } from '../PasswordRules';
import { RequiredNote } from '@/design/RequiredNote';
import { useSignUpFirst } from './SignUpFirstHooks';

const PUBLIC =
  'Your first name, last initial, and photo will be public. You can update this information in the Profile menu at any time.';

export function SignUpFirstScreen() {
  const { user, onChangeText, image, setImage, valid, isSignupRunning, onNext, ...form } = useSignUpFirst();
  const canSend = valid && !isSignupRunning;
  return (
    <FormScreen
      color="colorBackgroundPagePeachTint"
      footer={
        <View style={styles.footer}>
          <SignUpFooter pageIndex={2} pages={4} nextButtonEnabled={canSend} onPress={onNext} />
        </View>
      }
    >
      <AuthTop title="Let’s get started." accessibilityHint="Sign up step two of two" />
      <View style={styles.form}>
        <RequiredNote style={styles.note} />
        <RequiredField
          title="Email"
          type="email"
          autoComplete="username" // so that password managers store it with the password
          value={user.email}
          onChangeText={onChangeText('email')}
          errorMessage={form.emailErrorMessage}
          inputRef={form.emailFieldRef}
          onSubmitEditing={form.emailSubmit}
        />
        <RequiredField
          title="First Name"
          type="first_name"
          value={user.first_name}
          onChangeText={onChangeText('first_name')}
          errorMessage={form.firstNameErrorMessage}
          inputRef={form.firstNameRef}
          onSubmitEditing={form.firstNameSubmit}
        />
        <RequiredField
          title="Last Name"
          type="last_name"
          value={user.last_name}
          onChangeText={onChangeText('last_name')}
          errorMessage={form.lastNameErrorMessage}
          inputRef={form.lastNameRef}
          onSubmitEditing={form.lastNameSubmit}
        />
        <View style={styles.picture}>
          <ProfileUpload
            ref={form.imageRef}
            title="Choose a profile picture (optional)"
            image={image}
            setImage={setImage}
          />
        </View>
        <RequiredLabel isRequired accessible={false}>
          Create a password
        </RequiredLabel>
        <PasswordField
          note={sayUnmetRules(user.password)}
          autoComplete="new-password"
          returnKeyType="go"
          value={user.password}
          onChangeText={onChangeText('password')}
          inputRef={form.passwordRef}
          onSubmitEditing={canSend ? onNext : undefined}
        />
        <View style={styles.rules}>
          <PasswordRules title="Password must:" password={user.password} info={PUBLIC} />
        </View>
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  form: {
    paddingTop: theme.sizeSpacer4,
    paddingHorizontal: theme.sizeSpacer5,
    paddingBottom: theme.sizeSpacer5,
  },
  note: { marginBottom: theme.sizeSpacer4 },
  picture: { marginBottom: theme.sizeSpacer4 },
  rules: { marginTop: theme.sizeSpacer4 },
  footer: { paddingHorizontal: theme.sizeSpacer5 },
});
