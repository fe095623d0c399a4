import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { useKept } from '../kept';
import { Step } from '../Step';
import { useStep } from '../steps';
import { IntroductionInput, invitation } from './IntroductionInput';

export function OnboardingIntroductionScreen() {
  const [introduction, setIntroduction] = useKept('introduction', '');
  const merge = useOnboardingAction('merge');
  const { record } = useRecord();
  const { goOn } = useStep();
  const isBlank = !introduction.trim();

  const onNext = () => {
    merge({ type: 'introduction', introduction });
    if (!isBlank) record({ event_type: MirravelEvents.IntroduceYourself, user_introduction: introduction });
    goOn();
  };
  return (
    <Step {...invitation} buttonText={isBlank ? 'Skip' : 'Next'} onNext={onNext}>
      <IntroductionInput value={introduction} onChangeText={setIntroduction} />
    </Step>
  );
}
