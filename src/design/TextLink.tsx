import { Text, type TextProps } from './Text';

/** A link within a sentence. */
export const TextLink = (props: TextProps & { onPress: () => void }) => <Text role="link" bold underline {...props} />;
