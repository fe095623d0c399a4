import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { Interest } from '@/base/enums';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { SomeOf } from '../Choices';
import { useKept } from '../kept';
import { Step } from '../Step';
import { useStep } from '../steps';
import { interests } from './interests';

const MIN_TOPICS = 3;

export function TopicsSelectionScreen() {
  const [selected, setSelected] = useKept<Interest[]>('interests', []);
  const onSelectInterests = useOnboardingAction('onSelectInterests');
  const { record } = useRecord();
  const { goOn } = useStep();

  const onNext = () => {
    onSelectInterests(selected);
    record({ event_type: MirravelEvents.AccountPreferencesOnboardingTopics, interest: selected });
    goOn();
  };
  return (
    <Step
      title="Tell us what interests you."
      text="Select at least three answers"
      valid={selected.length >= MIN_TOPICS}
      onNext={onNext}
    >
      <SomeOf options={interests} values={selected} onChange={setSelected} />
    </Step>
  );
}
