import { useMemo, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

/** The handle by which a screen follows its comment box and puts the user into it. */
export function useInput() {
  const inputRef = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  const actions = useMemo(
    () => ({
      takeFocus: () => inputRef.current?.focus(),
      onFocus: () => setFocused(true),
      onBlur: () => setFocused(false),
    }),
    [],
  );
  return { inputRef, focused, ...actions };
}
