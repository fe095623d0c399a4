import { useCallback, useLayoutEffect, useRef, useState, type RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { dropMention, findTyped, putMention, type Written } from '@/base/mentions';
import { nameOfSuggestion, type TagSuggestion } from '@/data/group/tagSearchMapper';
import { placeCursor, readCursor } from '@/platform/cursor';

type Handlers = Required<Pick<TextInputProps, 'onChangeText' | 'onKeyPress' | 'onSelectionChange'>>;
type Target = {
  inputRef: RefObject<TextInput | null>;
  written: Written;
  write: (written: Written) => void;
};

/** How long after a mention was chosen an iPhone may still put right the word that was typed for it. */
const CORRECTS_MS = 300;

/** Lets the user mention members and groups. `MentionInput` draws the text, `MentionSuggestions` the matches. */
export function useTag({ inputRef, written, write }: Target) {
  const { text, tags } = written;
  // The cursor is at the end until the user moves it.
  const [selection, setSelection] = useState({ start: Infinity, end: Infinity });
  const select = (start: number, end: number) =>
    setSelection((held) => (held.start === start && held.end === end ? held : { start, end }));
  const cursor = Math.min(selection.end, text.length);
  const typed = findTyped(text, cursor);

  /** The text without the mention that Backspace removes, applied when the field reports one letter less. */
  const afterBackspace = useRef<ReturnType<typeof dropMention>>(undefined);
  const chosenAt = useRef(0);
  const goTo = useRef<number>(undefined);
  useLayoutEffect(() => {
    if (goTo.current === undefined) return;
    placeCursor(inputRef.current, goTo.current);
    goTo.current = undefined;
  });
  const change = (next: Written, at: number) => {
    goTo.current = at;
    select(at, at);
    write(next);
  };

  const handlers: Handlers = {
    onSelectionChange: ({ nativeEvent }) => select(nativeEvent.selection.start, nativeEvent.selection.end),
    onKeyPress({ nativeEvent }) {
      const isBehind = nativeEvent.key === 'Backspace' && Math.min(selection.start, text.length) === cursor;
      afterBackspace.current = isBehind ? dropMention(written, cursor) : undefined;
    },
    onChangeText(next) {
      const left = afterBackspace.current;
      afterBackspace.current = undefined;
      if (left && next.length === text.length - 1) return change(left, left.cursor);
      if (Date.now() < chosenAt.current + CORRECTS_MS && !next.startsWith(text.slice(0, cursor))) return;
      const at = readCursor(inputRef.current);
      if (at !== undefined) select(at, at);
      write({ text: next, tags: next ? tags : [] });
    },
  };

  const insert = (suggestion: TagSuggestion) => {
    if (!typed) return;
    const content = nameOfSuggestion(suggestion);
    const type = suggestion.type === 'Group' ? 'GROUP' : 'USER';
    const tag = { content, tagged_object: { id: suggestion.item.id, type } } as const;
    change(putMention(written, typed, tag), typed.start + content.length);
    chosenAt.current = Date.now();
    inputRef.current?.focus(); // in browsers, pressing a suggestion takes the focus from the field
  };
  const latest = useRef(insert);
  useLayoutEffect(() => {
    latest.current = insert;
  });
  const onAutoCompletePress = useCallback((suggestion: TagSuggestion) => latest.current(suggestion), []);

  return {
    inputRef,
    written,
    handlers,
    typed,
    /** Whether the cursor is at the end of the text. */
    isAtEnd: cursor === text.length,
    onAutoCompletePress,
  };
}

export type Tagging = ReturnType<typeof useTag>;
