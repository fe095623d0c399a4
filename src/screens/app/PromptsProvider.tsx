import { useMemo, type ReactNode } from 'react';
import { PromptsContext } from '@/navigation/prompts';
import { useRatingPrompt } from './rating/useRatingPrompt';
import { useUpdatePrompt } from './update/UpdateHooks';

/** Lets the screens below tell of good moments to ask the member something. */
export function PromptsProvider({ children }: { children: ReactNode }) {
  const onUserAction = useRatingPrompt();
  const setIsHomeReady = useUpdatePrompt();
  const prompts = useMemo(() => ({ onUserAction, setIsHomeReady }), [onUserAction, setIsHomeReady]);
  return <PromptsContext value={prompts}>{children}</PromptsContext>;
}
