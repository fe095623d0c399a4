import type { DemographicRole } from '@/base/enums';
import { colors } from '@/cards/post/introductionTopics';
import type { IntroductionTopicPill, NewOnboardingState } from '@/store/newOnboarding/newOnboarding';
import { diagnosis, struggle } from '../challenges/challenges';
import { interests } from '../interests/interests';

const roles: Record<DemographicRole, string> = {
  EDUCATOR: 'educator',
  PARENT_OR_CAREGIVER: 'parent',
  HERE_FOR_ME: 'here for me',
};

const challengeNames: Record<string, string> = { ...diagnosis, ...struggle };

/** For use within a sentence: lower case, except for abbreviations. */
const inText = (name: string) => (name === name.toUpperCase() ? name : name.toLowerCase());

function challengesOf({ role, parent_or_caregiver, here_for_self, educator }: NewOnboardingState): string[] {
  if (role === 'EDUCATOR') return educator?.students_challenges ?? [];
  const challenges = role === 'HERE_FOR_ME' ? here_for_self?.challenges : parent_or_caregiver?.childs_challenges;
  if (!challenges) return [];
  return challenges.__typename === 'ChallengesDiagnoses' ? challenges.diagnoses : challenges.struggles;
}

/** Turns the member's answers into tags for their introduction. */
export function makePills(answers: NewOnboardingState): IntroductionTopicPill[] {
  const { role, interests: chosen = [] } = answers;
  const make = (introType: 'classification' | 'ltd' | 'topic', color: string, id: string, name: string) => ({
    id,
    name,
    color,
    introType,
    is_ltd: introType !== 'classification',
    is_user_subscribed: true,
  });
  return [
    ...(role ? [make('classification', colors.classifications, roles[role], roles[role])] : []),
    ...challengesOf(answers)
      .map((challenge) => inText(challengeNames[challenge]!))
      .map((name) => make('ltd', colors.ltds, name, name)),
    ...chosen.map((interest) => make('topic', colors.topics, interest, inText(interests[interest]))),
  ];
}
