import type { PayloadAction } from '@reduxjs/toolkit';
import {
  DemographicRole,
  type ChildGrade,
  type ClassGrade,
  type Diagnosis,
  type HasIEP,
  type HereForSelfDetailsAge,
  type HowCanJorivaHelp,
  type Interest,
  type Struggle,
  type WhyJoriva,
} from '@/base/enums';
import { makeSlice } from '../slice';

type ChallengesStruggles = { __typename: 'ChallengesStruggles'; struggles: Struggle[] };
type ChallengesDiagnoses = { __typename: 'ChallengesDiagnoses'; diagnoses: Diagnosis[] };
export type Challenges = ChallengesStruggles | ChallengesDiagnoses;

/** A topic that an introduction post is tagged with. */
export type IntroductionTopicPill = {
  id: string;
  name: string;
  is_ltd: boolean;
  is_user_subscribed: boolean;
  color: string;
  introType?: 'classification' | 'ltd' | 'topic';
};

/** The groups that the member belongs to after onboarding. `members` is a decimal number. */
export type SuccessfulConnections = {
  data: {
    id: string;
    name: string;
    thumbnail_img: string;
    expert_display_name?: string;
    expert_subtitle?: string;
  }[];
  experts: number;
  groups: number;
  members: string;
};

type Reasons = { how_can_joriva_help?: HowCanJorivaHelp[]; why_joriva?: WhyJoriva };

/** Each role's answers, under the server's names. */
type Answers = {
  parent_or_caregiver: Reasons & {
    childs_grade?: ChildGrade;
    zip_code?: string;
    childs_challenges?: Challenges;
    has_iep?: HasIEP;
  };
  educator: { class_grade?: ClassGrade; zip_code?: string; students_challenges?: Struggle[] };
  here_for_self: Reasons & { age?: HereForSelfDetailsAge; zip_code?: string; challenges?: Challenges };
};

export type NewOnboardingState = Partial<Answers> & {
  /** The id of the member who gives the answers. */
  member?: string;
  /** What the steps show, by question. The other fields have it once a step is left by its button. */
  kept: Record<string, unknown>;
  role?: DemographicRole;
  interests?: Interest[];
  introduction?: string;
  introductionTopics: IntroductionTopicPill[];
  successfulConnections?: SuccessfulConnections;
  isFinalizedCount: number;
  /** Saving the answers on the server has begun, and has not succeeded yet. */
  isUnfinished?: boolean;
  /** The member has gone back to an answer since then: nothing is sent before they agree again. */
  isReopened?: boolean;
  /** Saving the answers on the server has failed and can be tried again. */
  hasFailed?: boolean;
};

type Answer =
  | { [Role in keyof Answers]: { type: Role } & Pick<Answers, Role> }[keyof Answers]
  | { type: 'how_joriva_reason'; how_joriva_reason: HowCanJorivaHelp[] }
  | { type: 'why_joriva_reason'; why_joriva_reason: WhyJoriva }
  | { type: 'introduction'; introduction: string }
  | { type: 'successful_connections'; successful_connections: SuccessfulConnections };

export const NO_ANSWERS: NewOnboardingState = { kept: {}, introductionTopics: [], isFinalizedCount: 0 };

/** Adds to the reasons of the chosen role; an educator gives none. */
function mergeReasons(state: NewOnboardingState, reasons: Reasons) {
  if (state.role === DemographicRole.PARENT_OR_CAREGIVER)
    state.parent_or_caregiver = { ...state.parent_or_caregiver, ...reasons };
  if (state.role === DemographicRole.HERE_FOR_ME) state.here_for_self = { ...state.here_for_self, ...reasons };
}

export const {
  actions: newOnboardingActions,
  reducer: newOnboardingReducer,
  useAction: useOnboardingAction,
} = makeSlice({
  name: '@newOnboarding',
  initialState: NO_ANSWERS,
  setters: { onSelectInterests: 'interests', setIntroductionTopics: 'introductionTopics' },
  reducers: {
    merge(state, { payload }: PayloadAction<Answer>) {
      switch (payload.type) {
        case 'parent_or_caregiver':
          state.role = DemographicRole.PARENT_OR_CAREGIVER;
          state.parent_or_caregiver = { ...state.parent_or_caregiver, ...payload.parent_or_caregiver };
          break;
        case 'educator':
          state.role = DemographicRole.EDUCATOR;
          state.educator = { ...state.educator, ...payload.educator };
          break;
        case 'here_for_self':
          state.role = DemographicRole.HERE_FOR_ME;
          state.here_for_self = { ...state.here_for_self, ...payload.here_for_self };
          break;
        case 'how_joriva_reason':
          mergeReasons(state, { how_can_joriva_help: payload.how_joriva_reason });
          break;
        case 'why_joriva_reason':
          mergeReasons(state, { why_joriva: payload.why_joriva_reason });
          break;
        case 'introduction':
          state.introduction = payload.introduction;
          break;
        case 'successful_connections':
          state.successfulConnections = payload.successful_connections;
      }
    },
    keep({ kept }, { payload }: PayloadAction<{ question: string; value: unknown }>) {
      kept[payload.question] = payload.value;
    },
    /** Starts the pipeline that saves the answers on the server. */
    finalizeOnboarding(state) {
      state.isUnfinished = true;
      state.isReopened = false;
      state.hasFailed = false;
    },
    reopen(state) {
      state.isReopened = true;
    },
    failFinalizing(state) {
      state.hasFailed = true;
    },
    incrementFinalizeOnboarding: ({ member, successfulConnections, isFinalizedCount }) => ({
      ...NO_ANSWERS,
      member,
      successfulConnections,
      isFinalizedCount: isFinalizedCount + 1,
    }),
    reset: ({ member }) => ({ ...NO_ANSWERS, member }),
  },
});
