import { Text, type TextProps } from './Text';

/** Opens something from within a sentence. */
export const TextLink = (props: TextProps & { onPress: () => void }) => <Text role="link" bold underline {...props} />;
