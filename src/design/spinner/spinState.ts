/**
 * Keeps the list of work that the user waits for, the errors to show, and whether the app is still
 * launching. The reducer is pure: timers and keys come from its callers. Where an action would
 * change nothing, some cases return the same state object, which spares React a redraw.
 */
type Spin = { key: string; debugName?: string };
type SpinError = { uuid: string; message: string };

export type SpinState = {
  /** The spinner then starts with the launch animation. */
  isInitialAppLaunch: boolean;
  /** Work that the user must wait for, oldest first. The spinner shows while there is any. */
  spinning: Spin[];
  /**
   * Oldest first. Each stays until `clear_error` names its uuid; ending or resetting the work
   * leaves it here.
   */
  errors: SpinError[];
  hasTimedOut: boolean;
};

export type SpinAction =
  | ({ type: 'start' | 'update_debug_name' } & Spin)
  | { type: 'end'; key: string }
  | { type: 'reset' | 'timeout' }
  | ({ type: 'error' } & SpinError)
  | { type: 'clear_error'; uuid: string };

export const makeSpinState = (snapshotTesting?: boolean): SpinState => ({
  isInitialAppLaunch: true,
  spinning: snapshotTesting ? [] : [{ key: 'app-launch' }],
  errors: [],
  hasTimedOut: false,
});

export function spinReducer(state: SpinState, action: SpinAction): SpinState {
  const { spinning, errors } = state;
  const without = (key: string) => spinning.filter((spin) => spin.key !== key);
  switch (action.type) {
    case 'start':
      // A key is listed once: starting `a` again in [a, b] gives [b, a].
      return { ...state, spinning: [...without(action.key), { key: action.key, debugName: action.debugName }] };
    case 'end': {
      // Screens end their key twice. The launch is over when a key ends while nothing is spinning.
      const wasOpen = spinning.length > 0;
      // At launch the first end empties the list but keeps `isInitialAppLaunch`; the second finds
      // it empty and clears the flag; a third returns here.
      if (!wasOpen && !state.hasTimedOut && !state.isInitialAppLaunch) return state;
      return {
        ...state,
        spinning: without(action.key),
        hasTimedOut: wasOpen && state.hasTimedOut,
        isInitialAppLaunch: wasOpen && state.isInitialAppLaunch,
      };
    }
    case 'reset':
      return { ...state, spinning: [], hasTimedOut: false };
    case 'error':
      return { ...state, errors: [...errors, { uuid: action.uuid, message: action.message }] };
    case 'clear_error':
      return { ...state, errors: errors.filter(({ uuid }) => uuid !== action.uuid) };
    case 'timeout':
      return { ...state, hasTimedOut: true };
    case 'update_debug_name':
      // A name may arrive before its work starts or after it ends, and must not add an entry.
      if (!spinning.some((spin) => spin.key === action.key)) return state;
      return {
        ...state,
        spinning: spinning.map((spin) => (spin.key === action.key ? { ...spin, debugName: action.debugName } : spin)),
      };
    default:
      return state;
  }
}
