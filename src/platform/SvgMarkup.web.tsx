import { useMemo, type CSSProperties } from 'react';
import { View } from 'react-native';
import type { SvgMarkupProps } from './SvgMarkup';

/** Drawn as an image: scripts in it don't run, and it is one element instead of hundreds. */
export function SvgMarkup({
  xml,
  width,
  height,
  preserveAspectRatio = 'xMidYMid meet',
  style,
  ...rest
}: SvgMarkupProps) {
  const address = useMemo(() => `data:image/svg+xml,${encodeURIComponent(xml)}`, [xml]);
  const label = rest['aria-label'] ?? rest.accessibilityLabel ?? '';
  return (
    <View testID={rest.testID} style={[{ width, height } as object, style]}>
      <img src={address} alt={label} style={{ ...fill, ...fit(preserveAspectRatio) }} />
    </View>
  );
}

const fill: CSSProperties = { width: '100%', height: '100%' };
const sides: Record<string, string> = { Min: '0%', Mid: '50%', Max: '100%' };

function fit(aspect: string): CSSProperties {
  const [, x = 'Mid', y = 'Mid', how = 'meet'] = /^x(M..)Y(M..) ?(\w*)/.exec(aspect) ?? [];
  if (aspect === 'none') return { objectFit: 'fill' };
  return { objectFit: how === 'slice' ? 'cover' : 'contain', objectPosition: `${sides[x]} ${sides[y]}` };
}
