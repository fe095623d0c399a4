import { Image, type ImageProps } from 'expo-image';

/** Drawings of emoji, by code point, for exercises and their summaries. Each is loaded when it is first drawn. */
export const EmojiArt = {
  emoji1f303: () => require('@assets/emoji/emoji1f303.svg'),
  emoji1f307: () => require('@assets/emoji/emoji1f307.svg'),
  emoji1f37d: () => require('@assets/emoji/emoji1f37d.svg'),
  emoji1f388: () => require('@assets/emoji/emoji1f388.svg'),
  emoji1f39f: () => require('@assets/emoji/emoji1f39f.svg'),
  emoji1f3d9: () => require('@assets/emoji/emoji1f3d9.svg'),
  emoji1f3e1: () => require('@assets/emoji/emoji1f3e1.svg'),
  emoji1f3eb: () => require('@assets/emoji/emoji1f3eb.svg'),
  emoji1f3f7: () => require('@assets/emoji/emoji1f3f7.svg'),
  emoji1f436: () => require('@assets/emoji/emoji1f436.svg'),
  emoji1f442: () => require('@assets/emoji/emoji1f442.svg'),
  emoji1f44b: () => require('@assets/emoji/emoji1f44b.svg'),
  emoji1f46f: () => require('@assets/emoji/emoji1f46f.svg'),
  emoji1f476: () => require('@assets/emoji/emoji1f476.svg'),
  emoji1f493: () => require('@assets/emoji/emoji1f493.svg'),
  emoji1f49e: () => require('@assets/emoji/emoji1f49e.svg'),
  emoji1f4a5: () => require('@assets/emoji/emoji1f4a5.svg'),
  emoji1f4d2: () => require('@assets/emoji/emoji1f4d2.svg'),
  emoji1f4e2: () => require('@assets/emoji/emoji1f4e2.svg'),
  emoji1f4fa: () => require('@assets/emoji/emoji1f4fa.svg'),
  emoji1f526: () => require('@assets/emoji/emoji1f526.svg'),
  emoji1f5e8: () => require('@assets/emoji/emoji1f5e8.svg'),
  emoji1f613: () => require('@assets/emoji/emoji1f613.svg'),
  emoji1f62c: () => require('@assets/emoji/emoji1f62c.svg'),
  emoji1f62d: () => require('@assets/emoji/emoji1f62d.svg'),
  emoji1f645: () => require('@assets/emoji/emoji1f645.svg'),
  emoji1f64b: () => require('@assets/emoji/emoji1f64b.svg'),
  emoji1f690: () => require('@assets/emoji/emoji1f690.svg'),
  emoji1f6d1: () => require('@assets/emoji/emoji1f6d1.svg'),
  emoji1f6dd: () => require('@assets/emoji/emoji1f6dd.svg'),
  emoji1f92a: () => require('@assets/emoji/emoji1f92a.svg'),
  emoji1f92c: () => require('@assets/emoji/emoji1f92c.svg'),
  emoji1f932: () => require('@assets/emoji/emoji1f932.svg'),
  emoji1f9d1200d1f3eb: () => require('@assets/emoji/emoji1f9d1200d1f3eb.svg'),
  emoji1f9d1200d1f9b1: () => require('@assets/emoji/emoji1f9d1200d1f9b1.svg'),
  emoji1fae5: () => require('@assets/emoji/emoji1fae5.svg'),
  emoji2194: () => require('@assets/emoji/emoji2194.svg'),
  emoji23f0: () => require('@assets/emoji/emoji23f0.svg'),
  emoji26bd: () => require('@assets/emoji/emoji26bd.svg'),
  emoji270f: () => require('@assets/emoji/emoji270f.svg'),
  emoji2753: () => require('@assets/emoji/emoji2753.svg'),
} satisfies Record<string, () => number>;

type Props = Omit<ImageProps, 'source'> & { name: string; size: number };

/** Hidden from screen readers without a label: the words beside it say the same. */
export function EmojiDrawing({ name, size, style, ...rest }: Props) {
  const source = Object.hasOwn(EmojiArt, name) && EmojiArt[name as keyof typeof EmojiArt]();
  if (!source) return null;
  return (
    <Image
      aria-hidden={!rest.accessibilityLabel}
      alt=""
      {...rest}
      source={source}
      style={[{ width: size, height: size }, style]}
    />
  );
}
