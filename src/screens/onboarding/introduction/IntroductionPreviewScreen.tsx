import { StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { theme } from '@/design/theme';
import { useOnboardingAction } from '@/store/newOnboarding/newOnboarding';
import { useASelector } from '@/store/useASelector';
import { Choice, toggle } from '../Choices';
import { useKept } from '../kept';
import { Step } from '../Step';
import { useStep } from '../steps';
import { IntroductionPreview } from './IntroductionPreview';
import { makePills } from './pills';

/** Analytics gets this text too. */
export const CONSENT = "Yes, I'm okay with Joriva including the interests I've selected when I share my introduction.";

function useIntroductionPreview() {
  const answers = useASelector(({ newOnboarding }) => newOnboarding);
  // Stores the deselected tags, so that interests added later start selected.
  const [{ checked, left }, keep] = useKept('tags', { checked: true, left: [] as string[] });
  const setIntroductionTopics = useOnboardingAction('setIntroductionTopics');
  const { record } = useRecord();
  const { goOn } = useStep();
  const topics = makePills(answers);
  const chosen = checked ? topics.filter(({ id }) => !left.includes(id)) : [];
  const allBut = (one: string) => topics.map(({ id }) => id).filter((id) => id !== one);

  return {
    body: answers.introduction ?? '',
    topicsList: {
      topics,
      selected: Object.fromEntries(chosen.map(({ id }) => [id, true])),
      onSelect: (id: string) => keep({ checked: true, left: checked ? toggle(left, id) : allBut(id) }),
    },
    checked,
    onCheck: () => keep({ checked: !checked, left: [] }),
    onNext() {
      setIntroductionTopics(chosen);
      if (checked) record({ event_type: MirravelEvents.OnboardingShare, submittedText: CONSENT });
      goOn();
    },
  };
}

export function IntroductionPreviewScreen() {
  const { body, topicsList, checked, onCheck, onNext } = useIntroductionPreview();
  return (
    <Step
      title="Share your introduction."
      text="Preview how your introduction will appear on the home screen. Tap to unselect tags you don’t want displayed publicly."
      onNext={onNext}
    >
      <IntroductionPreview body={body} topicsList={topicsList} />
      <View style={styles.consent}>
        <Choice
          kind="checkbox"
          label="Yes, I’m OK with Joriva including the interests I’ve selected when I share my introduction."
          isOn={checked}
          onPress={onCheck}
        />
      </View>
    </Step>
  );
}

const styles = StyleSheet.create({ consent: { marginTop: theme.sizeSpacer4 } });
