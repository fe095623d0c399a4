import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { HasIEP } from '@/base/enums';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { OneOf } from './Choices';
import { useKept } from './kept';
import { Step } from './Step';
import { useStep } from './steps';

const IEP: Record<HasIEP, string> = {
  YES: 'Yes.',
  NO_BUT_WANT_TO_LEARN_MORE: 'No, but I want to learn more.',
  NO_CHILD_DOES_NOT_QUALIFY: 'No, my child does not qualify.',
};

/** Asks about an IEP, the education plan that a school makes for a child. */
export function IEPScreen() {
  const [plan, setPlan] = useKept<HasIEP | undefined>('plan', undefined);
  const merge = useOnboardingAction('merge');
  const { record } = useRecord();
  const { goOn } = useStep();

  const onNext = () => {
    record({
      event_type: MirravelEvents.OnboardingQuestionare,
      child_plan: plan === 'YES' ? 'IEP_or_504' : plan,
      unit_variation: 'child_plan',
    });
    merge({ type: 'parent_or_caregiver', parent_or_caregiver: { has_iep: plan } });
    goOn();
  };
  return (
    <Step title="Does your child have an IEP or a 504 plan?" valid={!!plan} onNext={onNext}>
      <OneOf options={IEP} value={plan} onChange={setPlan} />
    </Step>
  );
}
