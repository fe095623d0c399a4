import { SvgXml, type SvgProps } from 'react-native-svg';

export type SvgMarkupProps = SvgProps & { xml: string };

const ignore = () => {};

/** Draws SVG text from the server; invalid text draws nothing. */
export const SvgMarkup = (props: SvgMarkupProps) => <SvgXml onError={ignore} {...props} />;
