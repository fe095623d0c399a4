import type { TextInput } from 'react-native';

export const placeCursor = (field: TextInput | null, at: number) => field?.setSelection(at, at);

/** Where a new text has put the cursor; phones have told it before the text. */
export const readCursor = (_field: TextInput | null): number | undefined => undefined;
