import type { ReactElement } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View, type FlatListProps } from 'react-native';
import { sideBySide } from './layout';
import { theme } from './theme';

type Set = 'horizontal' | 'renderItem' | 'contentContainerStyle' | 'showsHorizontalScrollIndicator';
type Props<Item> = Omit<FlatListProps<Item>, Set> & {
  draw: (item: Item) => ReactElement;
  /** The width of a card; narrow phones make it smaller. */
  width: number | ((item: Item) => number);
  height: number;
};

/** Cards side by side. Draws few at first, since a list may have many such rows. */
export function CardStrip<Item>({ draw, width, height, ...rest }: Props<Item>) {
  const room = useWindowDimensions().width - 2 * theme.sizeSpacer4;
  const widthOf = (item: Item) => Math.min(room, typeof width === 'number' ? width : width(item));
  return (
    <FlatList
      initialNumToRender={2}
      maxToRenderPerBatch={3}
      windowSize={3}
      {...rest}
      {...sideBySide}
      renderItem={({ item }) => <View style={{ width: widthOf(item) }}>{draw(item)}</View>}
      contentContainerStyle={[styles.cards, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  // The bottom padding keeps the cards' shadows from being cut off.
  cards: { gap: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer1 },
});
