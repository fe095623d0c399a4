/*
 * Supplies the guidelines screen with the community rules and its two actions: opening the privacy
 * policy and agreeing. Agreeing records the agreement and the completed onboarding as separate
 * events, then a milestone, and goes on.
 */
import { useEffect } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { ServiceId } from '@/base/enums';
import { useRules } from '@/data/app/useRules';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { ModalStackEnum } from '@/navigation/routes';
import { settings } from '@/services/settings';
import { useAnalyticsAction } from '@/store/analytics/analytics';
import { useStep } from '../steps';

export function useCommunityGuidelines() {
  const { skippedNotifications } = useParams<'OnboardingStackEnum_CommunityGuidelinesScreen'>();
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const recordMilestone = useAnalyticsAction('recordMilestone');
  const { goOn } = useStep();

  // Opens the notifications alert on top of the guidelines when the route says notifications were
  // skipped. It runs after the first render, and again only if a dependency changes.
  useEffect(() => {
    if (skippedNotifications) navigate(ModalStackEnum.NotificationsAlertScreen);
  }, [skippedNotifications, navigate]);

  return {
    rules: useRules(ServiceId.COMMUNITY),
    // Uses the production site's root whichever stack the app otherwise talks to.
    onPrivacy: () => navigate(ModalStackEnum.WebviewScreen, { uri: `${settings.stacks.prod.siteRoot}/privacy-policy` }),
    onAgree() {
      record({ event_type: MirravelEvents.Agreement, buttonName: 'agree' });
      record({ event_type: MirravelEvents.OnboardingComplete, buttonName: 'agree' });
      recordMilestone('fb_mobile_tutorial_completion');
      goOn();
    },
  };
}
