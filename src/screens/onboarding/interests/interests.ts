import type { Interest } from '@/base/enums';

export const interests: Record<Interest, string> = {
  ENCOURAGING_CHILD: 'Encouraging Child',
  EXECUTIVE_FUNCTIONING_SKILLS: 'Executive Function Skills',
  HOMEWORK_AND_STUDY_SKILLS: 'Homework And Study Skills',
  LEARNING_AND_THINKING_DIFFERENCES: 'Learning Differences',
  LIFE_AT_HOME: 'Life At Home',
  MANAGING_EMOTIONS: 'Managing Emotions',
  MANAGING_LIFE_DURING_COVID: 'Managing Life During Covid',
  MY_RELATIONSHIPS: 'My Relationships',
  SOCIAL_SITUATIONS: 'Social Situations',
  SUPPORTING_CHILD_AT_SCHOOL: 'Supporting Child At School',
  TECHNOLOGY: 'Technology',
  WINS_AND_SUCCESSES: 'Wins And Successes',
};
