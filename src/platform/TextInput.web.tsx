import type { Ref } from 'react';
import { TextInput as Field, type TextInputProps, type TextStyle } from 'react-native';

/**
 * Makes multiline fields grow with their text, as on phones. The Enter key leaves the focus in the field, which phones
 * take away to close their keyboard.
 */
export const TextInput = ({ style, ...rest }: TextInputProps & { ref?: Ref<Field> }) => (
  <Field blurOnSubmit={false} {...rest} style={[rest.multiline && growing, style]} />
);

const growing = { fieldSizing: 'content' } as TextStyle; // missing in React Native's types
