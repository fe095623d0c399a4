import { PixelRatio, StyleSheet, View } from 'react-native';
import type { PictureProps } from './Picture';

type File = { uri: string; width: number; height: number };

const density = Math.min(3, Math.ceil(PixelRatio.get()));
/** The bundler only gives the address of the smallest of a picture's three files. */
const sharpest = (uri: string) => `url("${density > 1 ? uri.replace('.png', `@${density}x.png`) : uri}")`;

function makeLook({ uri, width, height }: File, tint: string, resizeMode: string) {
  const place = tint ? 'mask' : 'background';
  const look: object = {
    width,
    height,
    ...(tint ? { backgroundColor: tint } : undefined),
    [`${place}Image`]: sharpest(uri),
    [`${place}Size`]: resizeMode === 'stretch' ? '100% 100%' : resizeMode,
    [`${place}Position`]: 'center',
    [`${place}Repeat`]: 'no-repeat',
  };
  return StyleSheet.create({ look }).look;
}

const looks = new Map<string, object>();

/** A single element without state. react-native-web's `Image` has four, and loads each file by script. */
export function Picture({ source, tintColor, resizeMode = 'cover', style, ...rest }: PictureProps) {
  const file: File = Object(source);
  const tint = tintColor ? String(tintColor) : '';
  const key = `${file.uri} ${tint} ${resizeMode}`;
  const look = looks.get(key) ?? makeLook(file, tint, resizeMode);
  looks.set(key, look);
  return <View {...rest} style={[look, style]} />;
}
