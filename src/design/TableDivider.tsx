import { View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { theme, type ColorToken } from './theme';

const shapes = {
  triangle: { height: 32, picture: () => require('@assets/images/divider_triangle.png') },
  wave: { height: 35, picture: () => require('@assets/images/divider_wave.png') },
  wave2: { height: 35, picture: () => require('@assets/images/divider_wave2.png') },
  slope: { height: 32, picture: () => require('@assets/images/divider_slope.png') },
};

export type TableDividerKind = keyof typeof shapes;

type Props = { divider: TableDividerKind; tintColor?: ColorToken; waveBackgroundColor?: ColorToken };

/** Joins two parts of a screen with a shaped edge. `tintColor` is the colour of the part that the shape belongs to. */
export function TableDivider({
  divider,
  tintColor = 'colorStaticCream',
  waveBackgroundColor = 'visibilityTransparent',
}: Props) {
  const { height, picture } = shapes[divider];
  return (
    <View style={{ backgroundColor: theme[waveBackgroundColor] }}>
      <Picture source={picture()} tintColor={theme[tintColor]} resizeMode="stretch" style={{ width: '100%', height }} />
    </View>
  );
}
