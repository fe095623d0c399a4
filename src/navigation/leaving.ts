import { useEffect, useEffectEvent } from 'react';

/** Asks whether what has been typed may go. */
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

/** Closes what is open, unless a form in writing is to stay. */
export async function leaveFor(open: () => void) {
  for (const ask of [...asking].reverse()) if (!(await ask())) return;
  open();
}
