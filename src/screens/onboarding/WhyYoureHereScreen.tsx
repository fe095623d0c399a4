/*
 * Asks one question with a single answer and one with several, then passes both to the onboarding
 * store and to analytics before going on to the next step. The options come from records keyed by
 * the values that get stored, so the screen handles keys and the choice components show the texts.
 * The selections live in useKept under separate keys, and Step gets its button state from both of
 * them.
 */
import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { HowCanJorivaHelp, WhyJoriva } from '@/base/enums';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { OneOf, SomeOf } from './Choices';
import { useKept } from './kept';
import { Step } from './Step';
import { useStep } from './steps';

const whyJoriva: Record<WhyJoriva, string> = {
  STRUGGLING_AND_NEED_HELP_NOW: 'I’m struggling and I need help now.',
  DOING_OKAY_AND_WANT_TO_PLAN_AHEAD: 'I’m doing OK and I want to plan ahead.',
};

/**
 * Being a Record over the union type, this fails to compile when a value is added there without a
 * text here.
 */
const howCan: Record<HowCanJorivaHelp, string> = {
  HELP_CONNECT_WITH_OTHERS_SAME_THING: 'Help me connect with other people going through the same thing',
  HELP_CONNECT_WITH_OTHERS_NO_JUDGMENT: 'Help me connect in a safe space with other people who won’t judge me',
  REASSURANCE_WITH_DECISIONS: 'Give me reassurance that I’m making the right decisions',
  NEED_NEW_STRATEGIES: 'Give me new strategies to try because I’m out of ideas',
};

export function WhyYoureHereScreen() {
  const [why, setWhy] = useKept<WhyJoriva | undefined>('why', undefined);
  const [how, setHow] = useKept<HowCanJorivaHelp[]>('how', []);
  const merge = useOnboardingAction('merge');
  const { record } = useRecord();
  const { goOn } = useStep();

  const onNext = () => {
    // Step's valid flag means nothing to TypeScript; this check narrows why to a defined value for
    // the calls below.
    if (!why) return;
    merge({ type: 'why_joriva_reason', why_joriva_reason: why });
    // Both questions go out as one flat list with the single reason first, for example
    // ['DOING_OKAY_AND_WANT_TO_PLAN_AHEAD', 'NEED_NEW_STRATEGIES'].
    record({
      event_type: MirravelEvents.OnboardingQuestionare,
      user_reasons: [why, ...how],
      unit_variation: 'why_joriva',
    });
    merge({ type: 'how_joriva_reason', how_joriva_reason: how });
    goOn();
  };
  return (
    <Step title="Tell us about why you’re here." valid={!!why && how.length > 0} onNext={onNext}>
      <Text size={4} bold>
        What brings you to Joriva?
      </Text>
      <OneOf options={whyJoriva} value={why} onChange={setWhy} />
      <View style={styles.line} />
      <Text size={4} bold>
        How can Joriva best help you?
      </Text>
      <Text size={2}>(Select up to two answers.)</Text>
      <SomeOf options={howCan} values={how} onChange={setHow} most={2} />
    </Step>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginVertical: theme.sizeSpacer4, backgroundColor: theme.colorStaticScarletLite },
});
