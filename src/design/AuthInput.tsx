import { useState, type Ref } from 'react';
import { Pressable, StyleSheet, View, type TextInputProps } from 'react-native';
import { Picture } from '@/platform/Picture';
import { TextInput } from '@/platform/TextInput';
import { Icon } from './Icon';
import { makeLook, Text } from './Text';
import { theme } from './theme';

type Kind = Pick<TextInputProps, 'keyboardType' | 'autoCapitalize' | 'autoComplete' | 'maxLength'> & {
  label: string;
  hint: string;
};

const kinds = {
  password: {
    label: 'password',
    hint: 'Enter your password',
    maxLength: 32,
    keyboardType: 'ascii-capable', // or iPhones put curly quotes into a password that is shown
  },
  first_name: {
    label: 'first name',
    hint: 'Enter your first name',
    autoCapitalize: 'words',
    autoComplete: 'given-name',
  },
  last_name: {
    label: 'last name',
    hint: 'Enter your last name. Only the first initial will be public',
    autoCapitalize: 'words',
    autoComplete: 'family-name',
  },
  email: {
    label: 'email',
    hint: 'Enter your email address used to sign in, required',
    keyboardType: 'email-address',
    autoComplete: 'email',
  },
  code: { label: 'Zip code', hint: 'Please enter a five digit zip code', keyboardType: 'phone-pad' },
  other: { label: 'other', hint: 'Enter text' },
} satisfies Record<string, Kind>;

type AuthInputType = keyof typeof kinds;

export type AuthInputProps = Omit<TextInputProps, 'multiline' | 'secureTextEntry' | 'maxLength'> & {
  type?: AuthInputType;
  /** Hidden until the field has held text, so that an untouched form shows no errors. */
  errorMessage?: string | null;
  inputRef?: Ref<TextInput>;
  /** Shows the password even if the eye button hides it. */
  unSecuredTextEntry?: boolean;
};

/** A form field. Its type sets the keyboard, autofill and what screen readers say. */
export function AuthInput({
  type,
  value = '',
  errorMessage,
  inputRef,
  unSecuredTextEntry,
  'aria-label': ownLabel,
  accessibilityHint,
  returnKeyType = 'next',
  style,
  onChangeText,
  ...rest
}: AuthInputProps) {
  const { label: typeLabel, hint, ...kind }: Partial<Kind> = type ? kinds[type] : {};
  const label = ownLabel ?? typeLabel;
  const isPassword = type === 'password';
  // iPhones put a blank behind an address that is chosen above the keyboard. Browsers take it away by themselves.
  const change = type === 'email' ? (text: string) => onChangeText?.(text.trim()) : onChangeText;
  const [isHidden, setIsHidden] = useState(isPassword);
  const [isTouched, setIsTouched] = useState(false);
  if (value && !isTouched) setIsTouched(true);
  const error = (isTouched && errorMessage?.trim()) || undefined;

  return (
    <View style={error && styles.withError}>
      <View style={styles.box}>
        <TextInput
          {...kind}
          {...rest}
          ref={inputRef}
          value={value}
          onChangeText={change}
          keyboardType={kind.keyboardType}
          autoCapitalize={kind.autoCapitalize ?? 'none'}
          maxLength={kind.maxLength ?? 50}
          autoCorrect={false}
          allowFontScaling={false}
          placeholderTextColor={theme.colorForegroundSlate}
          returnKeyType={returnKeyType}
          submitBehavior={rest.onSubmitEditing ? 'submit' : 'blurAndSubmit'} // a key that leads nowhere closes the keyboard
          blurOnSubmit={false} // the older prop, which react-native-web needs
          secureTextEntry={isHidden && !unSecuredTextEntry}
          aria-label={error && !isPassword ? `${error}, ${label}` : label}
          accessibilityHint={accessibilityHint || hint}
          style={[styles.field, isPassword && styles.besideEye, error && styles.wrong, style]}
        />
        {error && (
          <Icon
            icon_style="error_outline"
            width={20}
            height={20}
            tint={theme.colorFeaturesError}
            style={styles.errorIcon}
          />
        )}
        {isPassword && <Eye isHidden={isHidden} onPress={() => setIsHidden(!isHidden)} />}
      </View>
      {error && (
        <Text size={2} accessible={false} style={styles.message}>
          {error}
        </Text>
      )}
    </View>
  );
}

/** On phones screen readers skip it: the field itself can offer them to show the password. */
const Eye = ({ isHidden, onPress }: { isHidden: boolean; onPress: () => void }) => (
  <Pressable
    accessible={false}
    role="button"
    aria-label={isHidden ? 'Show password' : 'Hide password'}
    onPress={onPress}
    style={styles.eye}
  >
    <Picture
      source={isHidden ? require('@assets/images/eye_blocked.png') : require('@assets/images/eye_clear.png')}
      tintColor={theme.colorStaticDarkblueTint}
    />
  </Pressable>
);

const height = theme.sizeSpacer6;

const styles = StyleSheet.create({
  withError: { marginBottom: theme.sizeSpacer3 },
  box: { minHeight: height, justifyContent: 'center' },
  field: {
    ...makeLook(4, false, { lineHeight: undefined }),
    height,
    minWidth: 200,
    paddingVertical: 0,
    paddingHorizontal: theme.sizeSpacer4,
    borderWidth: theme.borderWidth1,
    borderRadius: theme.borderRadius1,
    borderColor: theme.colorStaticGrey4,
    backgroundColor: theme.colorStaticWhite,
    outlineOffset: 2, // keeps the browser's focus ring off the border
  },
  besideEye: { paddingRight: height },
  wrong: {
    paddingLeft: height - 4,
    borderWidth: theme.borderWidth3,
    borderColor: theme.colorFeaturesError,
  },
  message: { marginTop: theme.sizeSpacer1 },
  errorIcon: { position: 'absolute', left: theme.sizeSpacer4 },
  eye: {
    position: 'absolute',
    right: 0,
    width: height,
    height,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
