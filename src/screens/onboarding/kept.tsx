import { useState } from 'react';
import { createContainer } from '@/base/createContainer';

/** What the member has chosen and written so far, by question. It lasts as long as the onboarding. */
export const KeptAnswers = createContainer(() => useState(() => new Map<string, unknown>())[0]);

/** State that outlives its step: one that was left and is opened again shows what was chosen there. */
export function useKept<Value>(question: string, initial: Value) {
  const kept = KeptAnswers.useOptionalContainer();
  const [value, setValue] = useState(() => (kept?.has(question) ? (kept.get(question) as Value) : initial));
  const keep = (next: Value) => {
    kept?.set(question, next);
    setValue(next);
  };
  return [value, keep] as const;
}
