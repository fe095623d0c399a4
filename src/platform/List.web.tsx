import { startTransition, type Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import { FlashList } from '@shopify/flash-list/dist/FlashList';
import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import './listMends';
import { ScrollView } from './ScrollView';

type Layout = ReturnType<typeof measures.measureParentSize>;
type Measure = (view: object, other: never) => Layout;

/**
 * In browsers a list covered by another screen measures 0 by 0 and would lose its scroll position. Return its last
 * size.
 */
function rememberSize(measure: Measure): Measure {
  const known = new WeakMap<object, Layout>();
  return (view, other) => {
    const layout = measure(view, other);
    if (!layout.width) return known.get(view) ?? layout;
    known.set(view, layout);
    return layout;
  };
}

// Remove when the list library keeps the position itself.
const methods = measures as unknown as Record<string, Measure>;
for (const name of ['measureParentSize', 'measureFirstChildLayout', 'measureItemLayout'])
  methods[name] = rememberSize(methods[name]!);

/** How far beyond the screen's edges rows are drawn, in points: browsers scroll by larger steps. */
export const DRAWN_AHEAD = 500;

/** Rows that come near are drawn in small steps: the page goes on scrolling meanwhile. */
const Scroller = ({ onScroll, ...rest }: ScrollViewProps) => (
  <ScrollView {...rest} onScroll={(event) => startTransition(() => onScroll?.(event))} />
);

export const List = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <FlashList renderScrollComponent={Scroller} {...props} />
);
