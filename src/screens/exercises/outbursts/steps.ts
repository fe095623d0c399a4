import type { Method } from '../shared/method';
import pause from './pause.json';

export const pauseMethod = {
  ...pause,
  surveyKey: 'MANAGING_OUTBURSTS',
  pages: { landing: 'pause_lp', step: 'pause' },
  log: { label: 'Log an outburst', intro: 'LogAnOutburstIntro' },
} as Method;

// The server's names for the method's steps, in the same order.
const values = [
  'PROJECT_CALM',
  'ASK_FOR_SPACE',
  'READY_TO_TALK_CLUES',
  'START_THE_CONVERSATION',
  'ENCOURAGE_WITH_PRAISE',
];

export const pauseSteps = values.map((value, index) => ({
  value,
  number: index + 1,
  name: pauseMethod.steps[index]!.name,
}));
