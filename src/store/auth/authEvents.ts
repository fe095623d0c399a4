import { ReplaySubject } from 'rxjs';
import { getDataDogClient } from '@/services/monitoring';

export type AuthEvent = { title: string; details?: string };

/** Every auth event written here is kept for the run, and reaches later listeners too. */
export const eventLogO = new ReplaySubject<AuthEvent>();

/** Reports an auth event to the developers; one at the level "trace" goes nowhere. */
export function logAuthEvent(
  level: 'trace' | 'info' | 'warn' | 'error',
  { title, ...details }: AuthEvent & Record<string, unknown>,
) {
  if (level !== 'trace') void getDataDogClient()[level](title, details);
}
