import { Image, type ImageProps } from 'react-native';

export type PictureProps = Omit<ImageProps, 'source' | 'resizeMode'> & {
  source: number;
  resizeMode?: 'cover' | 'contain' | 'stretch';
};

/** One of the app's own pictures. */
export const Picture = (props: PictureProps) => <Image {...props} />;
