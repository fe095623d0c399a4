import { useRef, type Ref } from 'react';
import {
  FlatList as BasicList,
  ScrollView as Basic,
  type FlatListProps,
  type LayoutChangeEvent,
  type ScrollViewProps,
} from 'react-native';

/**
 * In browsers a page that another screen covers reports that it is scrolled to its top. `onScroll` isn't told, and gets
 * the true position when the page shows again: its last movement may have come too late to be heard.
 */
export function ScrollView({ onScroll, onLayout, ...rest }: ScrollViewProps & { ref?: Ref<Basic> }) {
  const isCovered = useRef(true);
  const follow = (event: LayoutChangeEvent) => {
    const { layout, target }: any = event.nativeEvent; // in browsers it also names the element
    const wasCovered = isCovered.current;
    isCovered.current = !layout.width;
    onLayout?.(event);
    if (wasCovered && layout.width) target.dispatchEvent(new Event('scroll'));
  };
  return (
    <Basic
      {...rest}
      onLayout={follow}
      onScroll={(event) => {
        if (event.nativeEvent.layoutMeasurement.width) onScroll?.(event);
      }}
    />
  );
}

const drawScroller = (props: ScrollViewProps) => <ScrollView {...props} />;

export const FlatList = <Item,>(props: FlatListProps<Item> & { ref?: Ref<BasicList<Item>> }) => (
  <BasicList renderScrollComponent={drawScroller} {...props} />
);
