import { Text, type TextProps } from './Text';

/** The heading of a part of a page. */
export const SectionHeading = ({ size = 6, ...rest }: TextProps) => <Text role="heading" size={size} bold {...rest} />;
