import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useAskBeforeLeaving } from '@/navigation/leaving';

/**
 * For a form that keeps nothing of what is typed: gives what asks whether it may go. While `isChanged`, a link or push
 * that would close the form asks too.
 */
export function useAskToDiscard(isChanged: boolean, discard = 'Discard changes', onDiscard?: () => void) {
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const ask = async () => {
    const isToGo = await showSimpleActionSheet({
      title: 'If you leave now, you’ll lose these changes.',
      actions: [
        makeMenuAction(discard, true, true),
        makeMenuAction('Keep editing', false),
        makeMenuAction('Cancel', false, false, true),
      ],
    });
    if (isToGo) onDiscard?.();
    return !!isToGo;
  };
  useAskBeforeLeaving(isChanged, ask);
  return ask;
}
