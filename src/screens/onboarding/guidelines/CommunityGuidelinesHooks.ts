import { useEffect } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { ServiceId } from '@/base/enums';
import { useRules } from '@/data/app/useRules';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { ModalStackEnum } from '@/navigation/routes';
import { appEvents } from '@/services/appEvents';
import { platformAnalytics } from '@/services/platformAnalytics';
import { settings } from '@/services/settings';
import { useStep } from '../steps';

const COMPLETED = 'fb_mobile_tutorial_completion';

export function useCommunityGuidelines() {
  const { skippedNotifications } = useParams<'OnboardingStackEnum_CommunityGuidelinesScreen'>();
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const { goOn } = useStep();

  useEffect(() => {
    if (skippedNotifications) navigate(ModalStackEnum.NotificationsAlertScreen);
  }, [skippedNotifications, navigate]);

  return {
    rules: useRules(ServiceId.COMMUNITY),
    onPrivacy: () => navigate(ModalStackEnum.WebviewScreen, { uri: `${settings.stacks.prod.siteRoot}/privacy-policy` }),
    onAgree() {
      record({ event_type: MirravelEvents.Agreement, buttonName: 'agree' });
      record({ event_type: MirravelEvents.OnboardingComplete, buttonName: 'agree' });
      appEvents.log(COMPLETED, { fb_currency: 'USD' }).catch(() => {});
      platformAnalytics.log(COMPLETED);
      goOn();
    },
  };
}
