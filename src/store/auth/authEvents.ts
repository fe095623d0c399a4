import { ReplaySubject } from 'rxjs';
import { getDataDogClient } from '@/services/monitoring';

export type AuthEvent = { title: string; details?: string };

/** Replays the events of this run to listeners that come later. */
export const eventLogO = new ReplaySubject<AuthEvent>();

/** Sends an auth event to the monitoring service, unless its level is "trace". */
export function logAuthEvent(
  level: 'trace' | 'info' | 'warn' | 'error',
  { title, ...details }: AuthEvent & Record<string, unknown>,
) {
  if (level !== 'trace') void getDataDogClient()[level](title, details);
}
