import type { ChildGrade, ClassGrade, DemographicRole, HereForSelfDetailsAge } from '@/base/enums';

const CHILD_GRADE: Record<ChildGrade, string> = {
  INFANT_OR_TODDLER: 'Infant/Toddler',
  PRESCHOOL: 'Preschool',
  KINDERGARTEN: 'Kindergarten',
  GRADE_1: '1st grade',
  GRADE_2: '2nd grade',
  GRADE_3: '3rd grade',
  GRADE_4: '4th grade',
  GRADE_5: '5th grade',
  GRADE_6: '6th grade',
  GRADE_7: '7th grade',
  GRADE_8: '8th grade',
  GRADE_9: '9th grade',
  GRADE_10: '10th grade',
  GRADE_11: '11th grade',
  GRADE_12: '12th grade',
  FINISHED_HIGH_SCHOOL: 'Finished high school',
};

const GRADE_LEVEL: Record<ClassGrade, string> = {
  INFANT_OR_TODDLER_FROM_0_TO_2: 'Infant/toddler (0-2)',
  PRESCHOOL: 'Preschool',
  GRADE_SCHOOL: 'Grade school',
  MIDDLE_SCHOOL: 'Middle school',
  HIGH_SCHOOL: 'High school',
  COLLEGE: 'College',
  TRADE_OR_OTHER: 'Trade or other',
  PROFESSIONAL_SCHOOL: 'Professional school',
  GRADUATE_SCHOOL: 'Graduate school',
  PREFER_NOT_TO_SAY: 'Prefer not to say',
};

const HERE_FOR_SELF_DETAILS_AGE: Record<HereForSelfDetailsAge, string> = {
  FROM_13_TO_17: '13-17',
  FROM_18_TO_25: '18-25',
  FROM_26_TO_35: '26-35',
  FROM_36_TO_50: '36-50',
  FROM_51_TO_64: '51-64',
  FROM_65_AND_ABOVE: '65+',
};

export const roleNames: Record<DemographicRole, string> = {
  PARENT_OR_CAREGIVER: 'a parent or caregiver',
  EDUCATOR: 'an educator',
  HERE_FOR_ME: 'here for me',
};

/** The question for each role, and the names of its answer in the store and in analytics. */
export const details = {
  PARENT_OR_CAREGIVER: {
    question: 'Child’s grade',
    options: CHILD_GRADE,
    record: 'parent_or_caregiver',
    field: 'childs_grade',
    attribute: 'childs_age',
    audience: 'Parent',
  },
  EDUCATOR: {
    question: 'Class grade',
    options: GRADE_LEVEL,
    record: 'educator',
    field: 'class_grade',
    attribute: 'class_grade_level',
    audience: 'Educator',
  },
  HERE_FOR_ME: {
    question: 'My Age',
    options: HERE_FOR_SELF_DETAILS_AGE,
    record: 'here_for_self',
    field: 'age',
    attribute: 'age',
    audience: 'Individual',
  },
} as const satisfies Record<DemographicRole, object>;
