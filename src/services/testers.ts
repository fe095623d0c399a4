import { settings } from './settings';

/** Testers have addresses at the makers' own mail domains. */
export const getIsTesterEmail = (email?: string) =>
  settings.testerMailDomains.some((domain) => !!email?.endsWith(`@${domain}`));

/** The account that automated tests sign in with. */
export const getIsRoboTest = (email: string) => email === settings.autoTestEmail;

/** Whether the app came from the testers' store or none. */
export const getIsPackageTester = (installSource: string) => ['TestFlight', 'Other'].includes(installSource);
