import { Platform } from 'react-native';
import { Text, type TextProps } from './Text';

/** Opens something from within a sentence. */
export const TextLink = ({ onPress, ...rest }: TextProps & { onPress: () => void }) => (
  <Text role="link" bold underline {...rest} onPress={onPress} {...(Platform.OS === 'web' && onEnter(onPress))} />
);

// react-native-web lets the keyboard reach a text, but not press it.
const onEnter = (onPress: () => void) => ({
  onKeyDown: ({ nativeEvent }: { nativeEvent: { key: string } }) => nativeEvent.key === 'Enter' && onPress(),
});
