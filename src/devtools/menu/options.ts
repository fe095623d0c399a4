/*
 * Builds the two lists of the testers' menu from the current stack and persisted state. Entries
 * that switch something show the opposite of the current state: on 'prod' the list offers QA, and
 * while offline is simulated it offers to stop. Each entry carries an action name, and the menu
 * looks up its handler by that name.
 */
import { makeMenuAction } from '@/design/useSimpleActionSheet';
import type { CloudConfiguration } from '@/services/types';
import type { PersistedState } from '@/store/persisted/persisted';

/**
 * The menu's handler table is a Record over this union, so a new name doesn't compile until it has
 * a handler.
 */
export type DebugMenuAction =
  | 'ACTIVATE_PERFORMANCE_TESTING'
  | 'AUTH_TESTING'
  | 'BEHAVIORAL_HEALTH'
  | 'CANCEL'
  | 'CRASH'
  | 'DISPLAY_ID'
  | 'HIDE_NEW_HOME_FEED_JOURNEY'
  | 'I_AM_A_ROBOT'
  | 'I_AM_A_TESTER'
  | 'LAST_STORYBOOK'
  | 'LOCK_TEST_MODE'
  | 'MORE_ACTIONS'
  | 'OVERRIDES'
  | 'PERFORMANCE_LOG'
  | 'RESET_EXPERIMENTS'
  | 'RESET_FEATURE_INTRO'
  | 'SHOW_NEW_HOME_FEED_JOURNEY'
  | 'SIMULATE_OFFLINE'
  | 'STOP_SIMULATING_OFFLINE'
  | 'STORYBOOK'
  | 'SWITCH_TO_PROD'
  | 'SWITCH_TO_QA';

/**
 * Fixes the result type, so that a misspelled action name is a type error here.
 */
const action = makeMenuAction<DebugMenuAction>;
/**
 * Shared by both lists. The last argument marks it as the cancel button; choosing it yields
 * 'CANCEL' rather than undefined, so it needs a handler too.
 */
const cancel = action('Cancel', 'CANCEL', false, true);

/** What the testers' menu offers. */
export const options = (stack: CloudConfiguration['stack'], { lastStorybook }: PersistedState) => [
  action('Storybook', 'STORYBOOK'),
  ...(lastStorybook ? [action(`Storybook: ${lastStorybook}`, 'LAST_STORYBOOK')] : []),
  stack === 'prod' ? action('Switch to QA', 'SWITCH_TO_QA') : action('Switch to Prod', 'SWITCH_TO_PROD'),
  action('Behavioral Health', 'BEHAVIORAL_HEALTH'),
  action('I Am a Tester', 'I_AM_A_TESTER'),
  action('I Am a Robot', 'I_AM_A_ROBOT'),
  action('Activate Performance Testing', 'ACTIVATE_PERFORMANCE_TESTING'),
  action('Display ID', 'DISPLAY_ID'),
  action('More Actions...', 'MORE_ACTIONS'),
  cancel,
];

/** The entries behind "More Actions...". */
export const moreOptions = ({ showNewHomeFeedJourney, testSimulateOffline }: PersistedState) => [
  action('Performance log...', 'PERFORMANCE_LOG'),
  showNewHomeFeedJourney
    ? action('Hide New Home Feed Info', 'HIDE_NEW_HOME_FEED_JOURNEY')
    : action('Show New Home Feed Info', 'SHOW_NEW_HOME_FEED_JOURNEY'),
  action('Reset Experiments...', 'RESET_EXPERIMENTS'),
  action('Reset BH Feature Intro', 'RESET_FEATURE_INTRO'),
  testSimulateOffline
    ? action('Stop Simulating Offline', 'STOP_SIMULATING_OFFLINE')
    : action('Simulate Offline', 'SIMULATE_OFFLINE'),
  action('Statsig Overrides', 'OVERRIDES'),
  action('Auth...', 'AUTH_TESTING'),
  action('Lock Test Mode', 'LOCK_TEST_MODE'),
  action('Crash', 'CRASH', true),
  cancel,
];
