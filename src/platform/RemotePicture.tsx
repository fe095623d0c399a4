import { Image, type ImageProps } from 'expo-image';

export type RemotePictureProps = Pick<ImageProps, 'alt' | 'style' | 'testID'> & {
  source: string;
  contentFit?: 'contain' | 'cover';
  onError?: () => void;
};

/** A cached picture from the web. */
export const RemotePicture = ({ alt = '', ...rest }: RemotePictureProps) => (
  <Image accessibilityLabel={alt} {...rest} />
);
