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

/** The part of the app that the screens below belong to; the nearest provider counts. */
export const SiteSectionContainer = createContainer((section: SiteSection) => section);
