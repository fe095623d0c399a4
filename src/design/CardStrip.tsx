import type { ReactElement } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View, type FlatListProps } from 'react-native';
import { theme } from './theme';

type Set = 'horizontal' | 'renderItem' | 'contentContainerStyle' | 'showsHorizontalScrollIndicator';
type Props<Item> = Omit<FlatListProps<Item>, Set> & {
  draw: (item: Item) => ReactElement;
  /** Of each card, where the phone is wide enough. */
  width: number | ((item: Item) => number);
  height: number;
};

/** Cards side by side. It draws few of them at first: many rows may stand in one list. */
export function CardStrip<Item>({ draw, width, height, ...rest }: Props<Item>) {
  const room = useWindowDimensions().width - 2 * theme.sizeSpacer4;
  const widthOf = (item: Item) => Math.min(room, typeof width === 'number' ? width : width(item));
  return (
    <FlatList
      initialNumToRender={2}
      maxToRenderPerBatch={3}
      windowSize={3}
      {...rest}
      horizontal
      renderItem={({ item }) => <View style={{ width: widthOf(item) }}>{draw(item)}</View>}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.cards, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  // Below the cards there is room for their shadows.
  cards: { gap: theme.sizeSpacer3, paddingHorizontal: theme.sizeSpacer4, paddingBottom: theme.sizeSpacer1 },
});
