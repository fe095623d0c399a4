/*
 * Draws the strip between two bands: a divider shape on a background that must match the band
 * below it.
 */
import { View } from 'react-native';
import { TableDivider, type TableDividerKind } from '@/design/TableDivider';
import { theme, type ColorToken } from '@/design/theme';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    border: { divider: TableDividerKind; fromBackgroundColor?: ColorToken; toBackgroundColor?: ColorToken };
  }
}

export const border: FeedKind<'border'> = {
  draw({ divider, fromBackgroundColor, toBackgroundColor, paddingBelow }) {
    // For `wave2` the feed mapper swaps the two colours, so the band below is in
    // `fromBackgroundColor`; for the other shapes it is in `toBackgroundColor`.
    const own = (divider === 'wave2' ? fromBackgroundColor : toBackgroundColor) ?? 'colorStaticWhite';
    return (
      <View style={{ backgroundColor: theme[own], paddingBottom: theme.sizeSpacer5 + theme[paddingBelow] }}>
        <TableDivider divider={divider} tintColor={toBackgroundColor} waveBackgroundColor={fromBackgroundColor} />
      </View>
    );
  },
};
