import { AccessibilityInfo, type View } from 'react-native';
import { waitForReader } from './accessibility';
import { isWriting } from './writing';

/** In browsers, screens below others stay in the page: this makes the Tab key skip them. Call it once. */
export const keepFocusInFront = () => {};

/** Props of a view: pressing it leaves the keyboard focus in the text, as a tap on a phone does. */
export const keepsFocus = {};

/** Moves the screen reader to a view; in browsers, the keyboard focus. */
export function moveReaderTo(view: View | null) {
  if (!view) return;
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  waitForReader();
}

/** Gives a check for later, whether the focus may still be moved: a field, the screen or the member may have taken it. */
export const watchFocus = () => () => !isWriting();

/** Names the screen after its heading, and moves the screen reader there if it is free. */
export const greet = (heading: View, isFree: boolean) => {
  if (isFree) moveReaderTo(heading);
};

/** Gives the browser's window the name of its screen. */
export const nameWindow = (_name?: string) => {};

/**
 * In browsers, moves the keyboard focus into a dialog that has just opened; the Escape key there calls `onEscape`. On
 * phones the reader goes to the dialog's title, as on every screen.
 */
export const enter = (_dialog: View, _onEscape: () => void) => () => {};
