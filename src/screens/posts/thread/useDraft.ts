import { useStore } from 'react-redux';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';
import { useASelector } from '@/store/useASelector';

/** What the user has begun to write under a post or comment. It waits there until it is sent, or the user signs out. */
export function useDraft(parentId: string) {
  const store = useStore<RootState>();
  const id = useASelector(({ auth }) => `${auth.signedInUserId} ${parentId}`);
  const text = useASelector(({ appLifecycle }) => appLifecycle.drafts[id]?.text) ?? '';
  const keepDraft = useLifecycleAction('keepDraft');
  return {
    text,
    setText: (next: string, sameBefore?: string[]) => keepDraft({ id, text: next, sameBefore }),
    /** As it is now, not when the screen was last drawn. */
    readDraft: () => store.getState().appLifecycle.drafts[id],
  };
}
