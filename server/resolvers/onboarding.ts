/*
 * Turns the answers given at sign-up into followed topics and group memberships. `answersOf`
 * gathers the answers and maps them to topic ids; the mutation follows those that exist, joins the
 * fitting groups and then marks onboarding as complete.
 */
import { join } from './group';
import type { Context } from '../community';
import type { Demographic } from '../records';

/** The topic that each onboarding answer stands for. */
const topicsOf: Record<string, string> = {
  ADHD: 'adhd',
  DYSCALCULIA: 'math',
  DYSLEXIA: 'dyslexia',
  LANGUAGE_OR_WRITTEN_EXPRESSION_DISORDER: 'writing',
  FOCUS_ATTENTION: 'adhd',
  MATH: 'math',
  READING: 'dyslexia',
  SPEAKING_LISTENING_OR_WRITING: 'writing',
  ENCOURAGING_CHILD: 'confidence',
  EXECUTIVE_FUNCTIONING_SKILLS: 'executive-function',
  HOMEWORK_AND_STUDY_SKILLS: 'homework',
  LEARNING_AND_THINKING_DIFFERENCES: 'evaluations',
  LIFE_AT_HOME: 'routines',
  MANAGING_EMOTIONS: 'big-feelings',
  MY_RELATIONSHIPS: 'self-care',
  SOCIAL_SITUATIONS: 'friendships',
  SUPPORTING_CHILD_AT_SCHOOL: 'school-plans',
  TECHNOLOGY: 'screens',
  WINS_AND_SUCCESSES: 'wins',
};

/**
 * Several answers can stand for one topic, and the set keeps it once: ADHD and FOCUS_ATTENTION
 * together give just "adhd". A child's challenges take precedence over the member's own.
 */
function answersOf({ role, interests, parent_or_caregiver, educator, here_for_self }: Demographic) {
  const challenges = parent_or_caregiver?.childs_challenges ?? here_for_self?.challenges;
  const named = [challenges?.diagnoses, challenges?.struggles, educator?.students_challenges, interests];
  const topics = named.flatMap((list) => list ?? []).map((answer) => topicsOf[answer]!);
  return new Set(role === 'HERE_FOR_ME' ? [...topics, 'adults'] : topics);
}

export const onboarding = {
  Mutation: {
    /** Follows the topics of the member's answers, and joins open groups on these or near the member. */
    finalizeOnboarding(_: unknown, __: unknown, { world, me }: Context) {
      const topics = me.demographic ? answersOf(me.demographic) : new Set<string>();
      for (const id of topics) if (world.topics.has(id)) me.topics.add(id);
      for (const group of world.groups.values()) {
        // A group with a location is judged by city alone, whatever its topic; for the others the
        // first topic decides.
        const fits = group.location ? group.location.city === me.city : topics.has(group.topicIds[0]!);
        // The introduction group is joined in any case, because `submitIntroduction` posts there.
        // Elsewhere an access code rules out joining, as no code is asked for here.
        if (group.type === 'MEET_THE_COMMUNITY' || (fits && !group.accessCode)) join(group, me);
      }
      me.is_onboarding_complete = true;
      me.agreed_to_terms_at = new Date().toISOString();
      return true;
    },
  },
};
