import type { Ref } from 'react';
import { TextInput as Field, type TextInputProps, type TextStyle } from 'react-native';

/** Grows with its lines, as fields do on phones. */
export const TextInput = ({ style, ...rest }: TextInputProps & { ref?: Ref<Field> }) => (
  <Field {...rest} style={[rest.multiline && growing, style]} />
);

const growing = { fieldSizing: 'content' } as TextStyle; // React Native's types don't know it
