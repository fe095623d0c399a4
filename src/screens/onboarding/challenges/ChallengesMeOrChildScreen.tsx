/*
 * Asks for diagnoses or struggles, either of the member or of the member's child, depending on the
 * route parameter. The parameter picks the texts, the key under which the answers are kept, the
 * analytics fields and the part of the onboarding store that is written. Selections flow from the
 * choice components through keep into one answers object, and onNext turns that object into the
 * store's Challenges shape before going on.
 */
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { Diagnosis, Struggle } from '@/base/enums';
import { useParams } from '@/navigation/hooks';
import { useOnboardingAction, type Challenges } from '@/store/newOnboarding/newOnboarding';
import { OneOf, SomeOf } from '../Choices';
import { useKept } from '../kept';
import { Step } from '../Step';
import { useStep } from '../steps';
import { diagnosis, struggle } from './challenges';

type Kind = Challenges['__typename'];
/**
 * Both lists stay here whichever kind is selected, so switching from diagnoses to struggles and
 * back brings the earlier picks back. kind is absent until the first choice.
 */
type Answers = { kind?: Kind; diagnoses: Diagnosis[]; struggles: Struggle[] };

/**
 * satisfies checks the shape but keeps 'me' and 'child' as the known keys, which a plain
 * Record<string, ...> annotation would widen to any string.
 */
const texts = {
  me: {
    title: 'Tell us about your challenges.',
    kinds: {
      ChallengesDiagnoses: 'I have a diagnosis of...',
      ChallengesStruggles: 'I do not have a diagnosis, but I struggle with....',
    },
  },
  child: {
    title: 'Tell us about your child’s challenges.',
    kinds: {
      ChallengesDiagnoses: 'My child has a diagnosis of...',
      ChallengesStruggles: 'My child does not have a diagnosis, but struggles with...',
    },
  },
} satisfies Record<string, { title: string; kinds: Record<Kind, string> }>;

export function ChallengesMeOrChildScreen() {
  const { isMeOrChild = 'me' } = useParams<'OnboardingStackEnum_ChallengesMeOrChild'>();
  // The parameter is part of the key, so 'challenges of me' and 'challenges of child' don't
  // overwrite each other.
  const [answers, keep] = useKept<Answers>(`challenges of ${isMeOrChild}`, { diagnoses: [], struggles: [] });
  const { kind, diagnoses, struggles } = answers;
  const merge = useOnboardingAction('merge');
  const { record } = useRecord();
  const { goOn } = useStep();
  // Without a kind this falls back to struggles, which is why valid below checks kind as well as
  // the length.
  const chosen = kind === 'ChallengesDiagnoses' ? diagnoses : struggles;

  const onNext = () => {
    const event_type = MirravelEvents.OnboardingQuestionare;
    // Carries the list of the selected kind alone: two diagnoses picked before switching to
    // struggles stay in answers but aren't submitted.
    const challenges: Challenges =
      kind === 'ChallengesDiagnoses'
        ? { __typename: kind, diagnoses }
        : { __typename: 'ChallengesStruggles', struggles };
    if (isMeOrChild === 'me') {
      record({ event_type, user_challenges: chosen, unit_variation: 'user_challenges' });
      merge({ type: 'here_for_self', here_for_self: { challenges } });
    } else {
      record({ event_type, child_challenges: chosen, unit_variation: 'child_challenges' });
      merge({ type: 'parent_or_caregiver', parent_or_caregiver: { childs_challenges: challenges } });
    }
    goOn();
  };
  const { title, kinds } = texts[isMeOrChild];
  return (
    <Step title={title} valid={!!kind && chosen.length > 0} onNext={onNext}>
      <OneOf options={kinds} value={kind} onChange={(next) => keep({ ...answers, kind: next })}>
        {kind === 'ChallengesDiagnoses' ? (
          <SomeOf options={diagnosis} values={diagnoses} onChange={(next) => keep({ ...answers, diagnoses: next })} />
        ) : (
          <SomeOf options={struggle} values={struggles} onChange={(next) => keep({ ...answers, struggles: next })} />
        )}
      </OneOf>
    </Step>
  );
}
