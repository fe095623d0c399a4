import { SvgXml, type SvgProps } from 'react-native-svg';

export type SvgMarkupProps = SvgProps & { xml: string };

const ignore = () => {};

/** Draws SVG text that came from outside; text that is none draws nothing. */
export const SvgMarkup = (props: SvgMarkupProps) => <SvgXml onError={ignore} {...props} />;
