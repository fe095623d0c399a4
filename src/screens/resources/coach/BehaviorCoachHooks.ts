/*
 * Runs the form that finds tips for a child's grade and behavior. One query brings the choices for
 * both pickers, and useChoice turns each list into the props of a Select and the value that the
 * server expects. Once both are chosen, onPress records the search and starts the second, lazy
 * query, whose answer comes back as tips and links.
 */
import { useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useMappedLazyQueryV2, useMappedQueryV2 } from '@/data/query/mappedQuery';
import { cleanBehaviorCoachTipsV2, cleanBehaviorCoachV2, type PickerChoice } from '@/data/resource/behaviorCoachMapper';
import { BEHAVIOR_COACH_DATA, BEHAVIOR_COACH_TIPS } from '@/data/resource/resourceDocuments';
import type { BehaviorCoachDataQuery, BehaviorCoachTipsQuery } from '@/data/types';

const readOptions = ({ data }: { data?: BehaviorCoachDataQuery }) => cleanBehaviorCoachV2(data?.behaviorCoachInitData);
const readAdvice = ({ data }: { data?: BehaviorCoachTipsQuery }) => cleanBehaviorCoachTipsV2(data?.behaviorCoachTips);

/** A question with the server's choices. `chosen` is the server's value for the selected one. */
function useChoice(choices: PickerChoice[] = [], label: string, placeholder: string, chosenLabel: string) {
  const [value, onChange] = useState<string>();
  // The state holds the label, so the server's value is looked up on each render. Nothing
  // selected, or a label that is no longer among the choices, gives undefined; if two choices
  // share a label, the first wins.
  const chosen = choices.find((one) => one.label === value)?.value;
  const spoken = chosen ? `${chosenLabel} ${chosen}` : label;
  // Uses the labels as keys: objects list numeric keys first, which would change the order.
  const options = Object.fromEntries(choices.map((one) => [one.label, one.label]));
  return { chosen, select: { label, spoken, placeholder, options, value, onChange } };
}

export function useBehaviorCoach() {
  const { record } = useRecord();
  const offer = useMappedQueryV2(readOptions, BEHAVIOR_COACH_DATA, { name: 'BehaviorCoachData' });
  const [findTips, advice] = useMappedLazyQueryV2(readAdvice, BEHAVIOR_COACH_TIPS, { name: 'BEHAVIOR_COACH_TIPS' });
  // Until the choices arrive both are undefined, and the default in useChoice turns that into an
  // empty list.
  const { ages, behaviors } = offer.mappedData ?? {};
  const grade = useChoice(ages, "Child's grade level", 'My child', "Child's grade Level, Current level is");
  const challenge = useChoice(
    behaviors,
    'Behavioral challenge',
    'has a behavioral challenge',
    'Behavioral challenge, Current selection is',
  );

  const [age, behavior] = [grade.chosen, challenge.chosen];
  const onPress = () => {
    // The button is disabled without both values, but onRetry calls this function too and doesn't
    // pass through the button.
    if (!age || !behavior) return;
    record({ event_type: MirravelEvents.BehaviorTips, grade_level: age, behavior_challenge: behavior });
    void findTips({ variables: { age, behavior } });
  };
  const loadOptions = () => void offer.refetch().catch(() => {}); // the query's `error` shows it
  // For onRetry the choices come first, since no tips can be found without them. Repeating a
  // failed search uses the values selected now, not those of the failed request.
  return {
    tips: advice.mappedData?.tips ?? [],
    links: advice.mappedData?.links ?? [],
    loading: advice.loading,
    grade: grade.select,
    challenge: challenge.select,
    valid: !!age && !!behavior,
    onPress,
    /** Repeats what has failed to load; undefined if nothing has. */
    onRetry: (offer.error && loadOptions) || (advice.error && onPress),
  };
}
