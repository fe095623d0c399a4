import { Image, type ImageProps } from 'expo-image';

export type RemotePictureProps = Pick<ImageProps, 'alt' | 'style' | 'testID'> & {
  source: string;
  contentFit?: 'contain' | 'cover';
  onError?: () => void;
};

/** A picture from the web, cached. */
export const RemotePicture = ({ alt = '', ...rest }: RemotePictureProps) => (
  <Image accessibilityLabel={alt} {...rest} />
);
