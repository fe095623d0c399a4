import { isDevReason, type Mapped } from '@/base/devReasons';
import type {
  ChildGrade,
  ClassGrade,
  EducationLevel,
  GradeLevel,
  HereForSelfDetailsAge,
  UserNotificationPreferencesEmailFrequency,
} from '@/base/enums';
import { build, optional, refuse } from '@/base/mapper';
import type { AllUserResultFragment, UserClassificationFragment, UserEducatorClassificationFragment } from '../types';

/** The user's answers for one role. */
type ClassificationPart = {
  age?: number;
  diagnoses: string[];
  diagnoses_description?: string;
  ed_level?: EducationLevel;
  /** Only for educators. */
  grade_level?: GradeLevel;
  is_selected: boolean;
};

export type ClassificationData = {
  parent?: ClassificationPart;
  educator?: ClassificationPart;
  individual?: ClassificationPart;
  other?: ClassificationPart;
};

type PartInput = Omit<UserClassificationFragment, '__typename'> &
  Partial<Pick<UserEducatorClassificationFragment, 'grade_level'>>;

const buildPart = (cleaner: string) =>
  build(cleaner, (part: PartInput): ClassificationPart => ({
    age: optional(part.age),
    diagnoses: (part.diagnoses ?? []).flatMap((diagnosis) => diagnosis || []),
    diagnoses_description: optional(part.diagnoses_description),
    ed_level: part.ed_level || undefined,
    grade_level: part.grade_level || undefined,
    is_selected: part.is_selected ?? false,
  }));

const cleanParent = buildPart('cleanCurrentUserParentV2');
const cleanEducator = buildPart('cleanCurrentUserEducatorV2');
const cleanIndividual = buildPart('cleanCurrentUserIndividualV2');
const cleanOther = buildPart('cleanCurrentUserOtherV2');

/** A missing part is fine, but null refuses the user. */
const keep = (part: Mapped<ClassificationPart>) =>
  isDevReason(part) ? refuse('NO data for parent, educator, individual or other') : part;

export const cleanClassificationData = build(
  'cleanCurrentUserV2',
  (data: NonNullable<AllUserResultFragment['classification_data']>): ClassificationData => ({
    parent: keep(cleanParent(data.parent)),
    educator: keep(cleanEducator(data.educator)),
    individual: keep(cleanIndividual(data.individual)),
    other: keep(cleanOther(data.other)),
  }),
  'cleanClassificationData: null',
);

export type Demographic =
  | { role: 'EDUCATOR'; class_grade: ClassGrade }
  | { role: 'HERE_FOR_ME'; age: HereForSelfDetailsAge }
  | { role: 'PARENT_OR_CAREGIVER'; childs_grade: ChildGrade };

/** The role with its age or grade; undefined without that. */
export function cleanDemographic(input?: AllUserResultFragment['demographic']): Demographic | undefined {
  const { role, educator, here_for_self, parent_or_caregiver } = input ?? {};
  if (role === 'EDUCATOR' && educator?.class_grade) return { role, class_grade: educator.class_grade };
  if (role === 'HERE_FOR_ME' && here_for_self?.age) return { role, age: here_for_self.age };
  if (role === 'PARENT_OR_CAREGIVER' && parent_or_caregiver?.childs_grade)
    return { role, childs_grade: parent_or_caregiver.childs_grade };
}

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null } | null;

/** Fills in the defaults for missing fields. */
function withDefaults<Fields extends object>(defaults: Fields, sent?: Sent<Fields>): Fields {
  const record = { ...defaults };
  for (const name in defaults) record[name] = sent?.[name] ?? defaults[name];
  return record;
}

const PREFERENCES = {
  email: false,
  push: false,
  email_frequency: 'WEEKLY' as UserNotificationPreferencesEmailFrequency,
  show_expert_activity: false,
  show_comments_and_replies: false,
  show_group_activity: false,
  show_announcements: false,
};
export type NotificationPreferences = typeof PREFERENCES;

export const cleanNotificationPreferences = (sent?: Sent<NotificationPreferences>) => withDefaults(PREFERENCES, sent);

const PROGRESS = {
  post_created: false,
  comment_created: false,
  reaction_created: false,
  core_progress_viewed: false,
  resource_center_viewed: false,
};
/** Which core actions the user has done at least once. */
export type CoreActionProgress = typeof PROGRESS;

export const cleanCoreActionProgress = (sent?: Sent<CoreActionProgress>) => withDefaults(PROGRESS, sent);
