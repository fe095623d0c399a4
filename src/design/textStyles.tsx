/*
 * Makes a text component for each preset of size, weight and line height. `makePreset` prepares a
 * regular and a bold look once, when the module loads; on each render the component only picks one
 * and hands it to `drawText` with the remaining props.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { drawText, makeLook, type TextProps } from './Text';

type Preset = {
  size: number;
  /** "asked": the `bold` prop decides. */
  bold: boolean | 'asked';
  /**
   * A `textAlign` in here also decides whether callers may align the text.
   */
  own: TextStyle;
};

const left: TextStyle = { textAlign: 'left', letterSpacing: 0 };
const centre: TextStyle = { textAlign: 'center', letterSpacing: 0 };
const free: TextStyle = { letterSpacing: 0 };

/** `fixed` wins over the props of the same name, and the `style` prop over everything. */
function makePreset({ size, bold, own }: Preset, fixed?: TextProps) {
  const looks = StyleSheet.create({
    regular: makeLook(size, bold === true, own),
    bold: makeLook(size, true, own),
  });
  return function PresetText({ size: _size, bold: asked, alignment, ...rest }: TextProps) {
    // A preset with `bold: true` has a bold `regular` look already, so only 'asked' needs the
    // choice.
    const look = bold === 'asked' && asked ? looks.bold : looks.regular;
    // With `left` or `centre` the caller's `alignment` is dropped; with `free` it passes through.
    // `fixed` comes last, so a header stays a header.
    return drawText(look, { ...rest, alignment: own.textAlign ? undefined : alignment, ...fixed });
  };
}

const header = (size: number, own: TextStyle) => makePreset({ size, bold: true, own }, { accessibilityRole: 'header' });
const body = (size: number, bold: Preset['bold'], own: TextStyle) => makePreset({ size, bold, own });

export const HeaderF1 = header(1, { ...left, lineHeight: 19 });
export const HeaderF2 = header(2, { ...left, lineHeight: 18 });
export const HeaderF3 = header(3, { ...left, lineHeight: 21 });
export const HeaderF4 = header(4, { ...left, lineHeight: 23 });
export const HeaderF5 = header(5, { ...centre, lineHeight: 26 });
export const HeaderF6 = header(6, { ...centre, lineHeight: 31 });
export const HeaderF7 = header(7, { ...centre, lineHeight: 36 });
export const HeaderF8 = header(8, { ...free, lineHeight: 42 });
/**
 * Without `free`, the letter spacing is left to `makeLook`.
 */
export const HeaderF10 = header(10, { lineHeight: 55 });
export const HeaderF11 = header(10, { fontSize: 48, lineHeight: 62 });

export const BodyF1 = body(1, false, { ...left, lineHeight: 19 });
export const BodyF2 = body(2, false, { ...left, lineHeight: 22 });
export const BodyF3 = body(3, 'asked', { ...left, lineHeight: 26 });
export const BodyF4 = body(4, 'asked', { ...left, lineHeight: 29 });
export const BodyF5 = body(5, 'asked', { ...left, lineHeight: 32 });
export const BodyF6 = body(5, false, { ...free, fontSize: 24, lineHeight: 38 });

export const NormalW400S14 = body(2, false, { ...left, lineHeight: 18 });
export const BoldW600S16 = body(3, true, { ...left, lineHeight: 26 });
