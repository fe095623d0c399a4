/*
 * Lets an educator pick the struggles of their students, then writes the list to the store and to
 * analytics and goes on. The picks are kept under 'students' and use the same struggle texts as
 * the screen about the member or child.
 */
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { Struggle } from '@/base/enums';
import { Text } from '@/design/Text';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { SomeOf } from '../Choices';
import { useKept } from '../kept';
import { Step } from '../Step';
import { useStep } from '../steps';
import { struggle } from './challenges';

export function StudentChallengesScreen() {
  const [selected, setSelected] = useKept<Struggle[]>('students', []);
  const merge = useOnboardingAction('merge');
  const { record } = useRecord();
  const { goOn } = useStep();

  const onNext = () => {
    merge({ type: 'educator', educator: { students_challenges: selected } });
    record({
      event_type: MirravelEvents.OnboardingQuestionare,
      student_challenges: selected,
      unit_variation: 'student_challenges',
    });
    goOn();
  };
  // No valid is passed, so Step's default of true keeps the button enabled and an empty list can
  // be submitted.
  return (
    <Step title="Tell us about your students’ challenges." onNext={onNext}>
      <Text size={4} bold>
        My students struggle with...
      </Text>
      <SomeOf options={struggle} values={selected} onChange={setSelected} />
    </Step>
  );
}
