import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { useLifecycleAction, type Draft } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';
import { useASelector } from '@/store/useASelector';

export const NOTHING: Draft = { text: '', tags: [] };

const isSame = (a: Draft, b: Draft) => a.text === b.text && a.title === b.title && a.postType === b.postType;

/**
 * What the user writes in a place, such as under a post. It waits there until it is sent or discarded, or the user
 * signs out. `start`: what stands there when nothing has been written.
 */
export function useDraft(place: string, start = NOTHING) {
  const store = useStore<RootState>();
  const id = useASelector(({ auth }) => `${auth.signedInUserId} ${place}`);
  const held = useASelector(({ appLifecycle }) => appLifecycle.drafts[id]);
  const keepDraft = useLifecycleAction('keepDraft');

  const actions = useMemo(() => {
    /** As it is now, not when the screen was last drawn. */
    const read = (): Draft => ({ ...start, ...store.getState().appLifecycle.drafts[id] });
    return {
      id,
      read,
      /** Other words than those sent are a new text: they may be on the server in both forms. */
      change(changes: Partial<Draft>) {
        const draft = { ...read(), sameBefore: undefined, ...changes };
        keepDraft({ id, draft: isSame(draft, start) ? undefined : draft });
      },
      drop: () => keepDraft({ id, draft: undefined }),
    };
  }, [id, start, store, keepDraft]);
  return { ...actions, draft: useMemo(() => ({ ...start, ...held }), [start, held]), isChanged: !!held };
}

export type DraftInPlace = ReturnType<typeof useDraft>;
