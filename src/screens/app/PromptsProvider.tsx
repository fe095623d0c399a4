import { useMemo, useState, type ReactNode } from 'react';
import { useSpinState } from '@/design/spinner/useSpinner';
import { HomeReadyContext, PromptsContext } from '@/navigation/prompts';
import { useRatingPrompt } from './rating/useRatingPrompt';
import { useUpdatePrompt } from './update/UpdateHooks';

/** Lets the screens below tell of good moments to ask the member something. */
export function PromptsProvider({ children }: { children: ReactNode }) {
  const onUserAction = useRatingPrompt();
  const [isHomeInFront, setIsHomeReady] = useState(false);
  const isCovered = !!useSpinState()?.spinning.length; // a link may be about to open another screen
  const isHomeReady = isHomeInFront && !isCovered;
  useUpdatePrompt(isHomeReady);
  const prompts = useMemo(() => ({ onUserAction, setIsHomeReady }), [onUserAction]);
  return (
    <PromptsContext value={prompts}>
      <HomeReadyContext value={isHomeReady}>{children}</HomeReadyContext>
    </PromptsContext>
  );
}
