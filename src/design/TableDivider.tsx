import { View } from 'react-native';
import { SvgMarkup } from '@/platform/SvgMarkup';
import { theme, type ColorToken } from './theme';

export type TableDividerKind = keyof typeof shapes;

type Props = { divider: TableDividerKind; tintColor?: ColorToken; waveBackgroundColor?: ColorToken };

/** Joins two parts of a screen with a shaped edge. `tintColor` is the colour of the part that the shape belongs to. */
export function TableDivider({
  divider,
  tintColor = 'colorStaticCream',
  waveBackgroundColor = 'visibilityTransparent',
}: Props) {
  const { height, width, path } = shapes[divider];
  return (
    <View style={{ backgroundColor: theme[waveBackgroundColor] }}>
      <SvgMarkup
        width="100%"
        height={height}
        preserveAspectRatio="xMinYMin slice"
        xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 32"><path d="${path}" fill="${theme[tintColor]}"/></svg>`}
      />
    </View>
  );
}

const shapes = {
  triangle: {
    height: 32,
    width: 375,
    path: 'M0 27 37.5 0 75 27 112.5 0 150 27 187.5 0 225 27 262.5 0 300 27 337.5 0 375 27V32H0Z',
  },
  wave: {
    height: 35,
    width: 375,
    path: 'M0 26.943C0 26.943 55.1887-.909187 109 .022892 162.811.954971 205.036 33.5768 270 29.4998 313.231 26.7867 375 5.38227 375 5.38227V32H0Z',
  },
  wave2: {
    height: 35,
    width: 375,
    path: 'M0 5.05698C0 5.05698 55.1887 32.9092 109 31.9771 162.811 31.045 205.036-1.57682 270 2.50018 313.231 5.21326 375 26.6177 375 26.6177V0H0Z',
  },
  slope: { height: 32, width: 386, path: 'M0 0H162.15L230 32H0ZM0 31H386V32H0Z' },
};
