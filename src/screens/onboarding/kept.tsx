import { useState } from 'react';
import { createContainer } from '@/base/createContainer';

/** The member's answers by question, kept until the onboarding ends. */
export const KeptAnswers = createContainer(() => useState(() => new Map<string, unknown>())[0]);

/** Like `useState`, but the value is still there when the step is opened again. */
export function useKept<Value>(question: string, initial: Value) {
  const kept = KeptAnswers.useOptionalContainer();
  const [value, setValue] = useState(() => (kept?.has(question) ? (kept.get(question) as Value) : initial));
  const keep = (next: Value) => {
    kept?.set(question, next);
    setValue(next);
  };
  return [value, keep] as const;
}
