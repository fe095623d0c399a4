/*
 * Reports the introduction post to the collector and the messaging platform, and the end of
 * onboarding to the messaging platform alone. The calls aren't awaited and ignore swallows their
 * rejections, so the handlers return at once and a failed report doesn't reach the caller. The
 * answers given for each role are flattened into one list of challenges and one reason before they
 * are sent.
 */
import type { DemographicRole } from '@/base/enums';
import type { AnalyticsService } from '@/services/types';
import type { Challenges, NewOnboardingState } from '@/store/newOnboarding/newOnboarding';
import { MirravelEvents } from './events';
import { IterableEvents, ignore, type AnalyticsSinks, type Maybe } from './sharedEvents';

type TrackEvent = Pick<AnalyticsSinks, 'trackEvent'>;

/** The introduction is sent in the background, without a screen around it, so the section is set here. */
export function handleIntroPostCreatedEvent(
  facts: Record<'currentUserId' | 'groupName' | 'postId' | 'submittedText' | 'url', Maybe<string>>,
  { analytics, trackEvent }: TrackEvent & { analytics: AnalyticsService },
) {
  analytics
    .record(MirravelEvents.PostCreation, {
      post_id: facts.postId ?? undefined,
      submitted_text: facts.submittedText ?? undefined,
      site_section: 'onboarding',
      page_screenname: 'introduce_yourself',
    })
    .catch(ignore);
  trackEvent(IterableEvents.PostCreated, {
    postUserId: facts.currentUserId,
    postIsExpertGroup: false,
    postGroupName: facts.groupName,
    postLink: facts.url,
    postLinkedUserList: [],
  }).catch(ignore);
}

type RoleData = Pick<NewOnboardingState, 'parent_or_caregiver' | 'educator' | 'here_for_self'>;

/**
 * The key that is present tells the two kinds of answer apart. A missing answer or a null list
 * gives [].
 */
const selectedOf = (challenges?: Challenges): string[] =>
  (challenges && ('diagnoses' in challenges ? challenges.diagnoses : challenges.struggles)) ?? [];

/**
 * The order is educator, parent, self. Duplicates stay: 'ADHD' chosen both for a child and for
 * oneself is listed twice.
 */
export const createSelectedDiagnoses = ({ educator, parent_or_caregiver, here_for_self }: RoleData) => [
  ...(educator?.students_challenges ?? []),
  ...selectedOf(parent_or_caregiver?.childs_challenges),
  ...selectedOf(here_for_self?.challenges),
];

/**
 * The parent's reason goes first; the member's own counts only when that one is null or undefined.
 */
export const getWhyJorivaReason = ({ parent_or_caregiver, here_for_self }: RoleData) =>
  parent_or_caregiver?.why_joriva ?? here_for_self?.why_joriva;

type NewMember = {
  id?: Maybe<string>;
  first_name?: Maybe<string>;
  last_name?: Maybe<string>;
  demographic?: Maybe<{ role?: Maybe<DemographicRole> }>;
};

export function handleOnboardingCompleteEvent(
  { currentUser, roleData }: { currentUser: Maybe<NewMember>; roleData: RoleData },
  { trackEvent }: TrackEvent,
) {
  trackEvent(IterableEvents.OnboardingComplete, {
    onboardingUserId: currentUser?.id ?? null,
    onboardingFirstName: currentUser?.first_name,
    onboardingLastName: currentUser?.last_name,
    onboardingUserRole: currentUser?.demographic?.role,
    onboardingUserSelectedDiagnoses: createSelectedDiagnoses(roleData),
    onboardingUserWhyYoureHere: getWhyJorivaReason(roleData),
  }).catch(ignore);
}
