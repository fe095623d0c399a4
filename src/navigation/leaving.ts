import { useEffect, useEffectEvent } from 'react';
import { closeUpperOverlays } from '@/platform/overlay';

/** Asks whether a typed text may be lost. */
type Ask = () => Promise<boolean>;
const asking = new Set<Ask>();

/** For a form: while `isActive`, a link or push that would close it asks first. */
export function useAskBeforeLeaving(isActive: boolean, ask: Ask) {
  const askNow = useEffectEvent(() => ask());
  useEffect(() => {
    if (!isActive) return;
    const entry = () => askNow();
    asking.add(entry);
    return () => void asking.delete(entry);
  }, [isActive]);
}

/** Calls `open`, which closes the current screens, unless the user wants to keep a form. */
export async function leaveFor(open: () => void) {
  for (const ask of [...asking].reverse()) if (!(await ask())) return;
  await closeUpperOverlays();
  open();
}
