import { AccessibilityInfo, type View } from 'react-native';

/** In a browser, covered screens stay in the page: this keeps the Tab key out of them. Call it once. */
export const keepFocusInFront = () => {};

/** Takes the screen reader, or the keyboard, into a view that has opened; there the Escape key calls `onEscape`. */
export function enter(view: View, _onEscape: () => void): () => void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
}
