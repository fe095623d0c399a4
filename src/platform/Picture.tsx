import { Image, type ImageProps } from 'react-native';

export type PictureProps = Omit<ImageProps, 'source'> & { source: number };

/** One of the app's own pictures. */
export const Picture = (props: PictureProps) => <Image {...props} />;
