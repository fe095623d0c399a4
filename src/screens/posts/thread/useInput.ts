import { useEffect, useMemo, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useParams } from '@/navigation/hooks';
import { useBlurWithKeyboard } from '@/platform/useBlurWithKeyboard';

/** The comment box's focus: whether it has it, and how to give it. */
export function useInput() {
  const inputRef = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  useBlurWithKeyboard();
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

/** Until a new screen is in the window. Before, Android would give its field the focus, but no keyboard. */
const SHOWS_MS = 100;

/** Focuses the comment box if the route asks for it. */
export function useCommentFocus(takeFocus: () => void) {
  const { focusComment } = useParams<'PostScreen' | 'RepliesScreen'>();
  useEffect(() => {
    if (!focusComment) return;
    const timer = setTimeout(takeFocus, SHOWS_MS);
    return () => clearTimeout(timer);
  }, [focusComment, takeFocus]);
}
