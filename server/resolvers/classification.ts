/*
 * Translates what a member told at onboarding into the classification the app reads. Each part
 * combines a level from a grade, diagnoses from the named challenges, and a selected flag. The
 * flag comes from the member's `classifications`, not from the presence of answers, so a part can
 * be selected and still have empty details.
 */
import type { Demographic, Member } from '../records';

/** The age, education level and grade level that the app's onboarding answers stand for. */
const levels: Record<string, [age: number, ed_level: string, grade_level: string]> = {
  INFANT_OR_TODDLER: [2, 'PRESCHOOL', 'INFANT_TODDLER'],
  INFANT_OR_TODDLER_FROM_0_TO_2: [2, 'PRESCHOOL', 'INFANT_TODDLER'],
  PRESCHOOL: [4, 'PRESCHOOL', 'PRESCHOOL'],
  KINDERGARTEN: [5, 'GRADE_SCHOOL', 'GRADE_SCHOOL'],
  GRADE_SCHOOL: [8, 'GRADE_SCHOOL', 'GRADE_SCHOOL'],
  MIDDLE_SCHOOL: [12, 'GRADE_SCHOOL', 'MIDDLE_SCHOOL'],
  HIGH_SCHOOL: [16, 'HIGH_SCHOOL', 'HIGH_SCHOOL'],
  FINISHED_HIGH_SCHOOL: [18, 'HIGH_SCHOOL_GRAD', 'HIGH_SCHOOL'],
  COLLEGE: [20, 'COLLEGE', 'COLLEGE'],
  GRADUATE_SCHOOL: [24, 'GRAD_SCHOOL', 'GRAD_SCHOOL'],
  PROFESSIONAL_SCHOOL: [24, 'GRAD_SCHOOL', 'GRAD_SCHOOL'],
  TRADE_OR_OTHER: [19, 'HIGH_SCHOOL_GRAD', 'TRADE_SCHOOL'],
};
/**
 * Grades up to 5 are grade school, 6 to 8 middle school, and 9 and above high school.
 */
const schoolOf = (grade: number) => (grade < 6 ? 'GRADE_SCHOOL' : grade < 9 ? 'MIDDLE_SCHOOL' : 'HIGH_SCHOOL');

/**
 * A numbered grade borrows the levels of its school but has its own age: GRADE_7 gives
 * MIDDLE_SCHOOL levels and 7 + 5 = 12. A missing or unknown grade leaves all three values
 * undefined.
 */
function levelOf(grade = '') {
  const year = /^GRADE_(\d+)$/.exec(grade)?.[1];
  const [age, ed_level, grade_level] = levels[year ? schoolOf(Number(year)) : grade] ?? [];
  return { age: year ? Number(year) + 5 : age, ed_level, grade_level };
}

/**
 * Names outside the three known ones become OTHER, but the description keeps them: ADHD and
 * SLOW_READING give [ADHD, OTHER] and "adhd, slow reading". With no names the description is null,
 * not an empty text.
 */
const diagnosesOf = (challenges: string[]) => ({
  diagnoses: challenges.map((name) => (['ADHD', 'DYSCALCULIA', 'DYSLEXIA'].includes(name) ? name : 'OTHER')),
  diagnoses_description: challenges.join(', ').toLowerCase().replaceAll('_', ' ') || null,
});
/**
 * The default covers only undefined; an answer of null gets past it, which is why the fields are
 * read with `?.`.
 */
const challenges = (answer: { diagnoses?: string[] | null; struggles?: string[] | null } | null = {}) =>
  diagnosesOf([...(answer?.diagnoses ?? []), ...(answer?.struggles ?? [])]);

/** Every account has all four parts: without them the app rejects the user. */
export function classificationData({ classifications, demographic }: Member) {
  // A member without demographic data gets undefined for all three answers, and the helpers turn
  // these into empty details.
  const { parent_or_caregiver: child, educator, here_for_self: self } = demographic ?? {};
  const is_selected = (name: string) => classifications.includes(name);
  // An individual has an age but no school levels. The age is the first number in the answer, so
  // "25-34" would give 25.
  return {
    parent: {
      ...levelOf(child?.childs_grade),
      ...challenges(child?.childs_challenges),
      is_selected: is_selected('PARENT'),
    },
    educator: {
      ...levelOf(educator?.class_grade),
      ...diagnosesOf(educator?.students_challenges ?? []),
      is_selected: is_selected('EDUCATOR'),
    },
    individual: {
      age: self?.age && Number(/\d+/.exec(self.age)),
      ...challenges(self?.challenges),
      is_selected: is_selected('INDIVIDUAL'),
    },
    other: { ...diagnosesOf([]), is_selected: is_selected('OTHER') },
  };
}

const roles: Record<string, { classifications: string[]; headline: string }> = {
  PARENT_OR_CAREGIVER: { classifications: ['PARENT'], headline: 'parent' },
  EDUCATOR: { classifications: ['EDUCATOR'], headline: 'educator' },
  HERE_FOR_ME: { classifications: ['INDIVIDUAL'], headline: 'adult who learns differently' },
};
/**
 * Gives undefined for a role that is not in the table.
 */
export const classificationOf = ({ role }: Demographic) => roles[role];
