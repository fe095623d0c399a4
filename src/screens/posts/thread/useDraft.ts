import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';

/** What the user has begun to write under a post or comment. It waits there until it is sent, or the user signs out. */
export function useDraft(id: string) {
  const text = useASelector(({ appLifecycle }) => appLifecycle.drafts[id]) ?? '';
  const keepDraft = useLifecycleAction('keepDraft');
  return { text, setText: (next: string) => keepDraft({ id, text: next }) };
}
