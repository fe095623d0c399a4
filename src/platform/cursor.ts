import type { TextInput } from 'react-native';

export const placeCursor = (field: TextInput | null, at: number) => field?.setSelection(at, at);

/** The cursor's position after the text has changed. Phones report it before the text, so there is nothing to read. */
export const readCursor = (_field: TextInput | null): number | undefined => undefined;
