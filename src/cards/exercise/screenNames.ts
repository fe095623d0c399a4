/** What the names of an exercise's pages in analytics begin with. */
export const bhScreenName = {
  MANAGING_OUTBURSTS: 'manage_outbursts',
  BEHAVIOR_TRACKER: 'behavior_tracker',
  CALM_DOWN: 'stay_calm',
  DECODING_BEHAVIOR: 'challenging_behavior',
} as const;
