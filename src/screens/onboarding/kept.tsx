import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { useASelector } from '@/store/useASelector';

/** Like `useState`, but the value is still there when the step is opened again. */
export function useKept<Value>(question: string, initial: Value) {
  const kept = useASelector(({ newOnboarding }) => newOnboarding.kept[question]) as Value | undefined;
  const keep = useOnboardingAction('keep');
  return [kept ?? initial, (value: Value) => keep({ question, value })] as const;
}
