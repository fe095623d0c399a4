/*
 * Shows the legal text under the sign-up buttons, with a link for each of three documents. On the
 * web the links work one by one; on phones the text is a single element for screen readers, which
 * opens a menu instead.
 */
import { Platform } from 'react-native';
import { Text } from '@/design/Text';
import { TextLink } from '@/design/TextLink';
import { AccessibleView } from '@/platform/AccessibleView';
import { settings } from '@/services/settings';
import { useLegalLinks } from './JoinCommunityHooks';

/**
 * Both pieces go into the visible text and the spoken label. The names of the documents are
 * written out in each, so a change to one has to be made in both.
 */
const AGREE = 'By signing up for an account, you agree to our';
const LEAVE = `, which includes receiving emails from Mirravel. You can opt out of emails or delete your account at any time by contacting ${settings.contactEmail}.`;

/** On phones, screen readers read the text as one element; an action opens a menu with its links. */
const asOne = {
  accessible: true,
  'aria-label': `${AGREE} Community Guidelines, Terms of Service, and Privacy Policy${LEAVE}`,
  accessibilityHint: 'Legal fine print',
  accessibilityActions: [{ name: 'magicTap', label: 'Open menu of legal links' }],
};

export function FinePrint() {
  const { openCommunityGuidelines, openTermsOfService, openPrivacyPolicy, openMenu } = useLegalLinks();
  // On the web the condition is false, and spreading false adds no props.
  return (
    <AccessibleView
      {...(Platform.OS !== 'web' && { ...asOne, onAccessibilityTap: openMenu, onAccessibilityAction: openMenu })}
    >
      <Text size={1}>
        {AGREE}&nbsp;
        <TextLink size={1} onPress={openCommunityGuidelines}>
          Community Guidelines
        </TextLink>
        ,{' '}
        <TextLink size={1} onPress={openTermsOfService}>
          Terms of Service
        </TextLink>
        , and&nbsp;
        <TextLink size={1} onPress={openPrivacyPolicy}>
          Privacy Policy
        </TextLink>
        {LEAVE}
      </Text>
    </AccessibleView>
  );
}
