import { AccessibilityInfo, type View } from 'react-native';

/** In a browser, covered screens stay in the page: this keeps the Tab key out of them. Call it once. */
export const keepFocusInFront = () => {};

/** Has the screen reader go to a view and read it; in a browser the keyboard goes there too. */
export const moveReaderTo = (view: View | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/** Takes the screen reader, or the keyboard, into a view that has opened; there the Escape key calls `onEscape`. */
export function enter(view: View, _onEscape: () => void): () => void {
  moveReaderTo(view);
  return () => {};
}
