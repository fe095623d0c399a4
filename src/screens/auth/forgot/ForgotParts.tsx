/*
 * Gives the screens for a forgotten password a common look: a peach page with a title, a line of
 * text and the step's own content, and a button to match.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthTop } from '@/design/AuthTop';
import { Button, type ButtonProps } from '@/design/Button';
import { FormScreen } from '@/design/FormScreen';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';

/** The frame of the screens for a forgotten password. */
export const ForgotStep = ({ title, text, children }: { title: string; text: string; children: ReactNode }) => (
  <FormScreen color="colorBackgroundHighPeachTint">
    <AuthTop title={title} />
    <View style={styles.area}>
      <Text size={5} style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  </FormScreen>
);

/**
 * The spread comes first, so the type, colour and style set here win over those of a caller.
 * Position is the exception: align moves the button from the left edge to the centre.
 */
export const ForgotButton = ({ align = 'flex-start', ...rest }: ButtonProps & { align?: 'flex-start' | 'center' }) => (
  <Button
    {...rest}
    buttonType="Shadow"
    buttonBackgroundColor="colorBackgroundHighPeachTint"
    style={[styles.button, { alignSelf: align }]}
  />
);

const styles = StyleSheet.create({
  area: { flex: 1, paddingVertical: 25, paddingHorizontal: theme.sizeSpacer5 },
  text: { marginTop: 15, marginBottom: 25, lineHeight: 32 },
  button: { marginTop: 25 },
});
