import type { Method } from '../shared/method';
import shift from './shift.json';

export const shiftMethod = {
  ...shift,
  surveyKey: 'CALM_DOWN',
  pages: { landing: 'shift_lp', step: 'shift_screen' },
  log: { label: 'Log a reaction', intro: 'ReactionLogIntro' },
} as Method;
