/*
 * Holds the rules for a new password and shows which of them are met. One table drives the ticks
 * on screen, the sentence for screen readers and the check that other code uses before it accepts
 * a password, so a change to a rule reaches all three. The component is given the current password
 * and recomputes everything on each render.
 */
import { StyleSheet, View } from 'react-native';
import { getIsValidPassword } from '@/base/validators';
import { Icon } from '@/design/Icon';
import { Label } from '@/design/RequiredLabel';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useSpoken } from '@/design/useSpoken';

/**
 * The texts continue "Password must" and also act as React keys, so each has to be unique. Length
 * is counted without spaces at either end: " abcdef " has 8 characters but counts as 6 and fails.
 */
const passwordRules = [
  { text: 'Be at least eight characters long', isMet: (password: string) => password.trim().length >= 8 },
  {
    text: 'Contain uppercase and lowercase letters',
    // Only the letters a to z count: "abcdefgh" is long enough but fails here for want of an
    // uppercase letter.
    isMet: (password: string) => /[a-z]/.test(password) && /[A-Z]/.test(password),
  },
  { text: 'Include a number and a special character', isMet: getIsValidPassword },
];

export const meetsAllRules = (password: string) => passwordRules.every(({ isMet }) => isMet(password));

/** The rules that a password breaks, as a sentence for screen readers; "" if it breaks none. */
export function sayUnmetRules(password: string) {
  const unmet = passwordRules.filter(({ isMet }) => !isMet(password)).map(({ text }) => text.toLowerCase());
  return unmet.length ? `Password must ${unmet.join(', ')}.` : '';
}

type Props = { title: string; password: string; /** Small print below the rules. */ info?: string };

/** The rules for a new password. Each is ticked as soon as it is met. */
export function PasswordRules({ title, password, info }: Props) {
  const unmet = sayUnmetRules(password);
  // While the field is empty this passes the empty password itself, not the list of rules it
  // breaks.
  useSpoken(password && unmet);
  // The group's label already says the unmet rules and the small print, so the rows inside are
  // hidden from screen readers.
  return (
    <View accessible role="group" aria-label={[unmet, info].filter(Boolean).join(' ')}>
      <View aria-hidden>
        <Label>{title}</Label>
        {passwordRules.map(({ text, isMet }) => (
          <Warning key={text} valid={isMet(password)}>
            {text}
          </Warning>
        ))}
        {info && (
          <Text size={1} style={[styles.text, styles.info]}>
            {info}
          </Text>
        )}
      </View>
    </View>
  );
}

const Warning = ({ valid, children }: { valid: boolean; children: string }) => (
  <View style={styles.row}>
    <Icon
      icon_style={valid ? 'check' : 'cancel'}
      width={12}
      height={12}
      tint={valid ? theme.colorFeaturesSuccess : theme.componentLabelRequiredTextColor}
    />
    <Text size={1} style={styles.text}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer3, minHeight: theme.sizeSpacer4 + 4 },
  text: { flexShrink: 1, lineHeight: theme.lineHeightReset },
  info: { marginTop: theme.sizeSpacer2 },
});
