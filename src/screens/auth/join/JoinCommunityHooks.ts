import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { useToast } from '@/design/ToastProvider';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useMergeNavigation } from '@/navigation/hooks';
import { AuthStackEnum, ModalStackEnum } from '@/navigation/routes';
import { useFinishSignup } from '../finishSignup';
import { site } from '@/services/settings';
import { useSocialAccount } from '../social/useSocialAccount';

export function useJoinCommunity() {
  const { navigate } = useMergeNavigation();
  const { record } = useRecord();
  const finishSignup = useFinishSignup();
  const showToast = useToast();

  const { authenticate, busy } = useSocialAccount({
    debugName: 'useJoinCommunity',
    async letIn(connection, credentials, { givenName, familyName }) {
      await finishSignup(credentials, connection);
      record({
        event_type: MirravelEvents.AccountCreation,
        signup_type: connection,
        submit_success: true,
        first_name: givenName,
        last_name: familyName,
      });
    },
    onFailure(connection, error) {
      record({ event_type: MirravelEvents.AccountCreation, signup_type: connection, submit_success: false });
      showToast(`Sorry, an error occurred: ${error instanceof Error ? error.message : 'Unknown error'}`);
    },
  });
  return { authenticate, isSignupRunning: busy, toEmail: () => navigate(AuthStackEnum.SignUpFirstScreen) };
}

const pages = {
  openTermsOfService: '/terms-of-use',
  openPrivacyPolicy: '/privacy-policy',
  openCommunityGuidelines: '/en/community-member-guidelines',
};

const legalLinks = [
  makeMenuAction('Open terms of service', 'openTermsOfService' as const),
  makeMenuAction('Open privacy policy', 'openPrivacyPolicy' as const),
  makeMenuAction('Open community guidelines', 'openCommunityGuidelines' as const),
  makeMenuAction('Cancel', undefined, false, true),
];

export function useLegalLinks() {
  const { navigate } = useMergeNavigation();
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const open = (page: keyof typeof pages) => () => navigate(ModalStackEnum.WebviewScreen, { uri: site + pages[page] });
  return {
    openTermsOfService: open('openTermsOfService'),
    openPrivacyPolicy: open('openPrivacyPolicy'),
    openCommunityGuidelines: open('openCommunityGuidelines'),
    openMenu: async () => {
      const page = await showSimpleActionSheet({ title: 'Legal Links', actions: legalLinks });
      if (page) open(page)();
    },
  };
}
