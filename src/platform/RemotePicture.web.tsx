import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RemotePictureProps } from './RemotePicture';

/** Two elements without state. expo-image has eight and renders three times. */
export const RemotePicture = ({
  source,
  alt = '',
  contentFit = 'cover',
  onError,
  style,
  testID,
}: RemotePictureProps) => (
  <View testID={testID} style={[styles.frame, style]}>
    <img key={source} src={source} alt={alt} onError={onError} style={fits[contentFit]} />
  </View>
);

const fill: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };
const fits = { contain: { ...fill, objectFit: 'contain' }, cover: { ...fill, objectFit: 'cover' } } as const;

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
