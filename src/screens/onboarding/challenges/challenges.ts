/*
 * Maps the diagnosis and struggle values to the texts shown for them, shared by the challenge
 * screens; the keys are what gets stored.
 */
import type { Diagnosis, Struggle } from '@/base/enums';

export const diagnosis: Record<Diagnosis, string> = {
  ADHD: 'ADHD',
  DYSLEXIA: 'Dyslexia',
  DYSCALCULIA: 'Dyscalculia',
  LANGUAGE_OR_WRITTEN_EXPRESSION_DISORDER: 'Language or written expression disorder',
};

export const struggle: Record<Struggle, string> = {
  FOCUS_ATTENTION: 'Focus and attention',
  READING: 'Reading',
  MATH: 'Math',
  SPEAKING_LISTENING_OR_WRITING: 'Speaking, listening, or writing',
};
