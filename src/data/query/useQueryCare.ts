import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { createContext, useCallback, useContext, useEffect, useEffectEvent, useMemo } from 'react';
import { useToast } from '@/design/ToastProvider';
import { SignedOutError } from '@/services/graphql/errors';
import { useErrorReport } from './useErrorReport';
import { usePerformance } from './usePerformance';

const MORE_FAILED = 'We’re having trouble loading more content right now, please try again later.';

export type CareOptions<Data> = {
  /** Names the query in the performance log and in error logs. */
  name?: string;
  /** Opens the no-content screen for errors of every kind, not only the server's. */
  handleFullScreenError?: boolean;
  /** The server's errors and the no-content screen's "Reload" don't concern it. */
  isQuiet?: boolean;
  onCompleted?: (data: Data) => void;
  onError?: (error: ErrorLike) => void;
};

type Watched<Data> = {
  data?: Data;
  error?: ErrorLike;
  loading: boolean;
  networkStatus: NetworkStatus;
  refetch: () => Promise<unknown>;
};

type Kind = {
  /** It has been sent: not skipped, nor lazy and still waiting. */
  isRunning: boolean;
  isLazy?: boolean;
};

/** For the rows of a list: what one of them can't load never puts an error screen in place of the page. */
export const QuietContext = createContext(false);

/** Loads again when the no-content screen's "Reload" has returned to this route. */
function useReload(refetch: () => Promise<unknown>, isRunning: boolean, isQuiet: boolean) {
  const { setParams } = useNavigation();
  const { params } = useRoute<RouteProp<Record<string, { refetch?: boolean } | undefined>>>();
  const isAsked = params?.refetch === true && !isQuiet;
  const reload = useEffectEvent(() => {
    setParams({ refetch: false });
    if (isRunning) refetch().catch(() => {}); // the result carries the error
  });
  useEffect(() => {
    if (isAsked) reload();
  }, [isAsked]);
}

/** Tells the user when more items fail to load; the caller learns it too. */
export function useWatchPage() {
  const showToast = useToast();
  return useCallback(
    <Page extends Promise<unknown>>(page: Page) => {
      page.catch((reason) => {
        if (!(reason instanceof SignedOutError)) showToast(MORE_FAILED);
      });
      return page;
    },
    [showToast],
  );
}

export type Care = ReturnType<typeof useQueryCare>;

/** What every query hook does around the client's query. */
export function useQueryCare<Data>(
  { data, error, loading, networkStatus, refetch }: Watched<Data>,
  { name, handleFullScreenError = false, isQuiet: isQuietItself = false, onCompleted, onError }: CareOptions<Data>,
  { isRunning, isLazy }: Kind,
) {
  const isInRow = useContext(QuietContext);
  const isQuiet = isInRow || isQuietItself;
  const { onStart, ...timing } = usePerformance(name ?? 'N/A', onError, onCompleted);
  // What the log is turned on too late for is not timed.
  const start = useEffectEvent(() => {
    if (loading && !isLazy) onStart();
  });
  useEffect(() => start(), [onStart, isRunning]);

  const settle = useEffectEvent(() => {
    if (networkStatus === NetworkStatus.error && error) timing.onError(error);
    else if (networkStatus === NetworkStatus.ready && data !== undefined) timing.onCompleted(data);
  });
  useEffect(() => settle(), [networkStatus]);

  useErrorReport(error, name, handleFullScreenError, isQuiet);
  useReload(refetch, isRunning, isQuiet);

  const watchPage = useWatchPage();
  return useMemo(() => ({ onStart, watchPage }), [onStart, watchPage]);
}
