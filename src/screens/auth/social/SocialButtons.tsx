import { Platform, StyleSheet } from 'react-native';
import type { EIcon } from '@/design/assets';
import { ButtonSocial } from '@/design/ButtonSocial';
import { theme } from '@/design/theme';
import type { Connection } from './useSocialAccount';

type Account = { connection: Connection; name: string; iconName: EIcon; hint: string };

const accounts: Account[] = [
  { connection: 'google-oauth2', name: 'Google', iconName: 'google', hint: 'Tap to sign up via Google' },
  { connection: 'facebook', name: 'Facebook', iconName: 'facebook', hint: 'Tap to sign up via Facebook' },
];
if (Platform.OS !== 'android')
  accounts.push({ connection: 'apple', name: 'Apple', iconName: 'apple', hint: 'Tap to sign up via Apple ID' });

type Props = { authenticate: (connection: Connection) => () => void; disabled: boolean; isSignUp?: boolean };

export const SocialButtons = ({ authenticate, disabled, isSignUp }: Props) =>
  accounts.map(({ connection, name, iconName, hint }) => (
    <AuthButton
      key={connection}
      buttonText={`Sign in with ${name}`}
      iconName={iconName}
      accessibilityHint={isSignUp ? hint : undefined}
      disabled={disabled}
      onPress={authenticate(connection)}
    />
  ));

type ButtonProps = Parameters<typeof ButtonSocial>[0];

export const AuthButton = (props: ButtonProps) => (
  <ButtonSocial {...props} style={[styles.button, props.disabled && styles.disabled]} />
);

const styles = StyleSheet.create({
  button: { marginVertical: theme.sizeSpacer2 },
  disabled: { opacity: 0.5 },
});
