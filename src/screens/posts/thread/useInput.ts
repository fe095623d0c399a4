import { useEffect, useMemo, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useParams } from '@/navigation/hooks';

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

/** Puts the user into the comment box where that is what they came for. */
export function useCommentFocus(takeFocus: () => void) {
  const { focusComment } = useParams<'PostScreen' | 'RepliesScreen'>();
  useEffect(() => {
    if (focusComment) takeFocus();
  }, [focusComment, takeFocus]);
}
