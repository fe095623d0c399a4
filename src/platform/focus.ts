import { AccessibilityInfo, type View } from 'react-native';

/** In browsers, screens below others stay in the page: this makes the Tab key skip them. Call it once. */
export const keepFocusInFront = () => {};

/** Props of a view: pressing it leaves the keyboard focus in the text, as a tap on a phone does. */
export const keepsFocus = {};

/** Moves the screen reader to a view; in browsers, the keyboard focus. */
export const moveReaderTo = (view: View | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/**
 * Moves the screen reader or keyboard focus into a view that has just opened. The Escape key there calls `onEscape`.
 */
export function enter(view: View, _onEscape: () => void): () => void {
  moveReaderTo(view);
  return () => {};
}
