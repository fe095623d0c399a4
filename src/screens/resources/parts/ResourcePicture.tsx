import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MemoizedFastImage } from '@/design/MemoizedFastImage';

/** A picture that comes with the app, or the address of one. */
export type PictureSource = number | string;

type Props = { source: PictureSource; fit?: 'contain' | 'cover'; style: StyleProp<ViewStyle> };

/** Keeps its place while it loads. */
export const ResourcePicture = ({ source, fit = 'cover', style }: Props) => (
  <View style={[styles.frame, style]}>
    {typeof source === 'string' ? (
      <MemoizedFastImage source={source} contentFit={fit} style={styles.picture} />
    ) : (
      <Image source={source} alt="" resizeMode={fit} style={styles.picture} />
    )}
  </View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, picture: { width: '100%', height: '100%' } });
