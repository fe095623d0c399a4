import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useReducer,
  type Dispatch,
  type ReactNode,
} from 'react';
import { uuid } from '@/base/uuid';
import { holdBackButton } from '@/platform/backButton';
import { getErrorMessage } from '@/services/graphql/errors';
import { getDataDogClient } from '@/services/monitoring';
import { makeSpinState, spinReducer, type SpinAction, type SpinState } from './spinState';

const LAUNCH_COVER_MS = 250;
const TIMEOUT_MS = 5000;
/** After this time the spinner uncovers the screen, though the work goes on: nobody must be locked out of the app. */
const GIVE_UP_AFTER_MS = 20_000;

// Two contexts, so that screens that only start work don't redraw with every change of the spinner.
const StateContext = createContext<SpinState | undefined>(undefined);
const DispatchContext = createContext<Dispatch<SpinAction> | undefined>(undefined);

/** `snapshotTesting`: starts without the launch cover. */
export function Provider({ snapshotTesting, children }: { snapshotTesting?: boolean; children?: ReactNode }) {
  const [state, dispatch] = useReducer(spinReducer, snapshotTesting, makeSpinState);
  const { spinning } = state;
  const isSpinning = spinning.length > 0;

  useEffect(() => {
    if (snapshotTesting) return;
    const end = () => dispatch({ type: 'end', key: 'app-launch' });
    const timer = setTimeout(() => {
      end();
      end(); // the second one notes that the launch is over, if the app was ready before
    }, LAUNCH_COVER_MS);
    return () => clearTimeout(timer);
  }, [snapshotTesting]);

  const giveUp = useEffectEvent(() => {
    void getDataDogClient().warn('FullScreenSpinner gave up', { reasons: namesOf(spinning) });
    dispatch({ type: 'reset' });
  });
  useEffect(() => {
    if (!isSpinning) return;
    const timers = [
      setTimeout(() => dispatch({ type: 'timeout' }), TIMEOUT_MS),
      setTimeout(() => giveUp(), GIVE_UP_AFTER_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isSpinning]);

  useEffect(() => {
    void getDataDogClient().info('FullScreenSpinner', { reasons: namesOf(spinning) });
  }, [spinning]);

  return (
    <DispatchContext value={dispatch}>
      <StateContext value={state}>{children}</StateContext>
    </DispatchContext>
  );
}

/** Keeps back the failures of what began inside, once that `isOver`. */
export function SpinnerFilter({ isOver, children }: { isOver: () => boolean; children?: ReactNode }) {
  const dispatch = useContext(DispatchContext);
  const pass = useCallback(
    (action: SpinAction) => {
      if (action.type !== 'error' || !isOver()) dispatch?.(action);
    },
    [dispatch, isOver],
  );
  return <DispatchContext value={dispatch && pass}>{children}</DispatchContext>;
}

const namesOf = (spinning: SpinState['spinning']) => spinning.map(({ key, debugName }) => debugName ?? key).join(',');

// Both are undefined outside of a provider.
export const useSpinState = () => useContext(StateContext);
export const useSpinnerError = () => [useContext(StateContext)?.errors[0], useContext(DispatchContext)] as const;

export function useSpinner() {
  const dispatch = useContext(DispatchContext);
  if (!dispatch) throw new Error('useSpinner needs a spinner Provider above.');
  return useMemo(() => ({ dispatch, spinUntilDone: makeSpinUntilDone(dispatch) }), [dispatch]);
}

type SpinFailure = { type: 'error'; error: unknown };

const makeSpinUntilDone = (dispatch: Dispatch<SpinAction>) => {
  /**
   * Covers the screen while `work` runs. A failure is shown to the user and returned, or thrown on with `rethrow`.
   * Back leads nowhere meanwhile, unless `canLeave`.
   */
  async function spinUntilDone<T>(work: () => Promise<T>, rethrow: true, debugName?: string): Promise<T>;
  async function spinUntilDone<T>(
    work: () => Promise<T>,
    rethrow?: boolean,
    debugName?: string,
    canLeave?: boolean,
  ): Promise<T | SpinFailure>;
  async function spinUntilDone<T>(work: () => Promise<T>, rethrow = false, debugName?: string, canLeave = false) {
    const key = uuid();
    dispatch({ type: 'start', key, debugName });
    // A form would close under its cover, and what it then asks or says would come up elsewhere.
    const release = canLeave ? () => {} : holdBackButton();
    const timer = setTimeout(release, GIVE_UP_AFTER_MS);
    try {
      return await work();
    } catch (error) {
      if (rethrow) throw error;
      dispatch({ type: 'error', uuid: uuid(), message: getErrorMessage(error) });
      return { type: 'error', error } satisfies SpinFailure;
    } finally {
      clearTimeout(timer);
      release();
      dispatch({ type: 'end', key });
    }
  }
  return spinUntilDone;
};

/** Covers the screen while `active`, if the calling screen is focused. */
export function useBlockingSpinner(active: boolean, key: string, debugName = 'useSpinner') {
  const { dispatch } = useSpinner();
  const isBlocking = useIsFocused() && active;
  const nameNow = useEffectEvent(() => debugName);
  useEffect(() => dispatch({ type: 'update_debug_name', key, debugName }), [dispatch, key, debugName]);
  useEffect(() => {
    const end = () => dispatch({ type: 'end', key });
    if (!isBlocking) return end();
    dispatch({ type: 'start', key, debugName: nameNow() });
    return end;
  }, [dispatch, key, isBlocking]);
}
