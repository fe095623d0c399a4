import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useReducer,
  type Dispatch,
  type ReactNode,
} from 'react';
import { uuid } from '@/base/uuid';
import { getErrorMessage } from '@/services/graphql/errors';
import { getDataDogClient } from '@/services/monitoring';
import { makeSpinState, spinReducer, type SpinAction, type SpinState } from './spinState';

const LAUNCH_TIME = 250;
const TIME_OUT = 5000;
/** The spinner's cover goes after this time, so that the screen can be used again. The work goes on, and its end tells how it ended. */
const GIVE_UP_AFTER_MS = 20_000;

// Two contexts, so that a screen that starts work is not drawn again whenever a spinner turns.
const StateContext = createContext<SpinState | undefined>(undefined);
const DispatchContext = createContext<Dispatch<SpinAction> | undefined>(undefined);

/** `snapshotTesting`: starts without the launch's cover. */
export function Provider({ snapshotTesting, children }: { snapshotTesting?: boolean; children?: ReactNode }) {
  const [state, dispatch] = useReducer(spinReducer, snapshotTesting, makeSpinState);
  const { spinning } = state;
  const isSpinning = spinning.length > 0;

  useEffect(() => {
    if (snapshotTesting) return;
    const timer = setTimeout(() => dispatch({ type: 'end', key: 'app-launch' }), LAUNCH_TIME);
    return () => clearTimeout(timer);
  }, [snapshotTesting]);

  const giveUp = useEffectEvent(() => {
    void getDataDogClient().warn('FullScreenSpinner gave up', { reasons: namesOf(spinning) });
    dispatch({ type: 'reset' });
  });
  useEffect(() => {
    if (!isSpinning) return;
    const timers = [
      setTimeout(() => dispatch({ type: 'timeout' }), TIME_OUT),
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

const namesOf = (spinning: SpinState['spinning']) => spinning.map(({ key, debugName }) => debugName ?? key).join(',');

// Both give nothing outside of a provider.
export const useSpinState = () => useContext(StateContext);
export const useSpinnerError = () => [useContext(StateContext)?.errors[0], useContext(DispatchContext)] as const;

export function useSpinner() {
  const dispatch = useContext(DispatchContext);
  if (!dispatch) throw new Error('useSpinner needs a spinner Provider above.');
  return useMemo(() => ({ dispatch, spinUntilDone: makeSpinUntilDone(dispatch) }), [dispatch]);
}

export type SpinFailure = { type: 'error'; error: unknown };

const makeSpinUntilDone = (dispatch: Dispatch<SpinAction>) => {
  /** Covers the screen while `work` runs. A failure is shown to the user and returned, or thrown on with `rethrow`. */
  async function spinUntilDone<T>(work: () => Promise<T>, rethrow: true, debugName?: string): Promise<T>;
  async function spinUntilDone<T>(
    work: () => Promise<T>,
    rethrow?: boolean,
    debugName?: string,
  ): Promise<T | SpinFailure>;
  async function spinUntilDone<T>(work: () => Promise<T>, rethrow = false, debugName?: string) {
    const key = uuid();
    dispatch({ type: 'start', key, debugName });
    try {
      return await work();
    } catch (error) {
      if (rethrow) throw error;
      dispatch({ type: 'error', uuid: uuid(), message: getErrorMessage(error) });
      return { type: 'error', error } satisfies SpinFailure;
    } finally {
      dispatch({ type: 'end', key });
    }
  }
  return spinUntilDone;
};

/** Covers the screen while the calling screen is in front and `active`. */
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
