import { NavigationContext } from '@react-navigation/native';
import { useContext, type Ref } from 'react';
import { TextInput as Field, type TextInputProps } from 'react-native';

export type TextInput = Field;

type Props = TextInputProps & {
  ref?: Ref<Field>;
  /** For a text that waits unsent when its page is left: what is put right then still counts. */
  isKept?: boolean;
};

/**
 * Takes no more changes once it is read-only or its page has been left. iPhones put the last word right only as the
 * field loses the focus: by then its text may have been sent, and would count as a new one.
 */
export function TextInput({ onChangeText, maxLength, isKept, ...rest }: Props) {
  const page = useContext(NavigationContext);
  const { value = '', readOnly } = rest;
  const isOpen = () => !readOnly && ((isKept && !!value) || page?.isFocused() !== false);
  return (
    <Field
      {...rest}
      onChangeText={(text) => isOpen() && onChangeText?.(text)}
      // In a text that is too long, such as one with a mention, iPhones wouldn't let Backspace take off a letter.
      maxLength={maxLength && Math.max(maxLength, value.length)}
    />
  );
}
