import type { TextInput } from 'react-native';

const elementOf = (field: TextInput | null) => field as unknown as HTMLTextAreaElement | null;

export const placeCursor = (field: TextInput | null, at: number) => elementOf(field)?.setSelectionRange(at, at);

export const readCursor = (field: TextInput | null) => elementOf(field)?.selectionEnd;
