import { createContainer } from '@/base/createContainer';

export type SiteSection =
  | 'app'
  | 'account_login'
  | 'onboarding'
  | 'home_screen'
  | 'community'
  | 'profile'
  | 'resources'
  | 'exercises'
  | 'search';

/** The section of the app that the screens below belong to. */
export const SiteSectionContainer = createContainer((section: SiteSection) => section);
