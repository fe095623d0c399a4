import { useMemo, useState, type ReactNode } from 'react';
import { useSpinState } from '@/design/spinner/useSpinner';
import { HomeReadyContext, PromptsContext } from '@/navigation/prompts';
import { useRatingPrompt } from './rating/useRatingPrompt';
import { useUpdatePrompt } from './update/UpdateHooks';

/** Lets screens report good moments for the rating and update prompts. */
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
