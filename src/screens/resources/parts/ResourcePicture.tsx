import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MemoizedFastImage } from '@/design/MemoizedFastImage';

/** One of the app's own pictures, or a web address. */
export type PictureSource = number | string;

type Props = { source: PictureSource; fit?: 'contain' | 'cover'; style: StyleProp<ViewStyle> };

/** Keeps its room while it loads. */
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
