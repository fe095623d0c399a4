import { memo, type ComponentProps } from 'react';
import type { DimensionValue, ImageStyle, StyleProp } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Icons, isKeyOfEIcon, type EIcon } from './assets';

type PictureProps = Omit<ComponentProps<typeof Picture>, 'source' | 'width' | 'height' | 'tintColor' | 'style'> & {
  width?: DimensionValue;
  height?: DimensionValue;
  /** A colour value, not a token's name. */
  tint?: string;
  testId?: string;
  style?: StyleProp<ImageStyle>;
};

/** One of the app's own pictures. Names may come from the server, so an unknown one draws nothing. */
export const AssetPNG = memo(function AssetPNG({
  name,
  width,
  height,
  tint,
  resizeMode,
  style,
  testId,
  ...rest
}: PictureProps & { name: EIcon | (string & {}) }) {
  if (!isKeyOfEIcon(name)) return null;
  const label = rest['aria-label'] ?? rest.accessibilityLabel ?? rest.alt;
  return (
    <Picture
      aria-hidden={!label}
      role="img"
      testID={testId ?? `png-${name}`}
      {...rest}
      source={Icons[name]()}
      tintColor={tint}
      resizeMode={width != null && height != null ? (resizeMode ?? 'contain') : undefined}
      style={sizeOf({ width, height, style })}
    />
  );
});

/** If only one side is given, the other one comes from the picture's file. */
function sizeOf({ width, height, style }: Pick<PictureProps, 'width' | 'height' | 'style'>): StyleProp<ImageStyle> {
  if (width != null && height != null) return [{ width, height }, style];
  if (typeof width === 'number') return [{ width }, style];
  if (typeof height === 'number') return [{ height }, style];
}

type IconProps = PictureProps & { icon_style: EIcon };

export const Icon = memo(({ icon_style, ...rest }: IconProps) => <AssetPNG {...rest} name={icon_style} />);

/** Points up when what it belongs to is open. */
export const Caret = ({ isOpen, tint }: { isOpen: boolean; tint: string }) => (
  <Icon icon_style={isOpen ? 'caret_up' : 'caret_down'} width={20} height={20} tint={tint} />
);
