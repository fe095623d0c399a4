import { useEffect, useMemo, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useParams } from '@/navigation/hooks';

/** The comment box's focus: whether it has it, and how to give it. */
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

/** Focuses the comment box if the route asks for it. */
export function useCommentFocus(takeFocus: () => void) {
  const { focusComment } = useParams<'PostScreen' | 'RepliesScreen'>();
  useEffect(() => {
    if (focusComment) takeFocus();
  }, [focusComment, takeFocus]);
}
