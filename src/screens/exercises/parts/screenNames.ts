/** The start of the exercises' screen names in analytics. */
export const bhScreenName = {
  MANAGING_OUTBURSTS: 'manage_outbursts',
  BEHAVIOR_TRACKER: 'behavior_tracker',
  CALM_DOWN: 'stay_calm',
  DECODING_BEHAVIOR: 'challenging_behavior',
} as const;
