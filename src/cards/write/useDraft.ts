import { useMemo } from 'react';
import { useStore } from 'react-redux';
import { useLifecycleAction, type Draft } from '@/store/appLifecycle/appLifecycle';
import type { RootState } from '@/store/root';
import { useASelector } from '@/store/useASelector';

export const NOTHING: Draft = { text: '', tags: [] };

const isSame = (a: Draft, b: Draft) =>
  a.text === b.text && a.title === b.title && a.postType === b.postType && a.answers === b.answers;

/**
 * The unsent text for a place, such as the comments of a post, or the unsent log of an exercise. `start`: the text
 * before anything is written.
 */
export function useDraft(place: string, start = NOTHING) {
  const store = useStore<RootState>();
  const id = useASelector(({ auth }) => `${auth.signedInUserId} ${place}`);
  const held = useASelector(({ appLifecycle }) => appLifecycle.drafts[id]);
  const keepDraft = useLifecycleAction('keepDraft');

  const actions = useMemo(() => {
    /** The current draft, which may be newer than the last render. */
    const read = (): Draft => ({ ...start, ...store.getState().appLifecycle.drafts[id] });
    return {
      id,
      read,
      /** A changed text is a new one: drop what is known about sending the old one. */
      change(changes: Partial<Draft>) {
        const draft = { ...read(), changedAt: Date.now(), sameBefore: undefined, ...changes };
        keepDraft({ id, draft: isSame(draft, start) ? undefined : draft });
      },
      drop: () => keepDraft({ id, draft: undefined }),
    };
  }, [id, start, store, keepDraft]);
  return { ...actions, draft: useMemo(() => ({ ...start, ...held }), [start, held]), isChanged: !!held };
}

export type DraftInPlace = ReturnType<typeof useDraft>;
