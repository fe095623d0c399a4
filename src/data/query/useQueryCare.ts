import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { createContext, useCallback, useContext, useEffect, useEffectEvent, useMemo } from 'react';
import { useToast } from '@/design/ToastProvider';
import { useErrorReport } from './useErrorReport';
import { usePerformance } from './usePerformance';

const MORE_FAILED = 'We’re having trouble loading more content right now, please try again later.';

export type CareOptions<Data> = {
  /** The query's name in the performance log and in error logs. */
  name?: string;
  /** Opens the no-content screen for any error, not only for the server's. */
  handleFullScreenError?: boolean;
  /**
   * Doesn't open the no-content screen for server errors: the page says it in place, or does without. Its "Reload" button
   * then only reloads what has failed.
   */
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
  /** The query was sent: it is neither skipped nor a lazy one still waiting. */
  isRunning: boolean;
  isLazy?: boolean;
};

/** For rows of a list: if one can't load, the page must not give way to an error screen. */
export const QuietContext = createContext(false);

/** Loads again after the user has pressed "Reload" on the no-content screen. */
function useReloadButton(refetch: () => Promise<unknown>, isRunning: boolean, isSpared: boolean) {
  const { setParams } = useNavigation();
  const { params } = useRoute<RouteProp<Record<string, { refetch?: boolean } | undefined>>>();
  const isAsked = params?.refetch === true && !isSpared;
  const reload = useEffectEvent(() => {
    setParams({ refetch: false });
    if (isRunning) refetch().catch(() => {}); // the result holds the error
  });
  useEffect(() => {
    if (isAsked) reload();
  }, [isAsked]);
}

/** Shows a toast if more items can't be loaded; the caller still gets the error. */
export function useWatchPage() {
  const showToast = useToast();
  return useCallback(
    <Page extends Promise<unknown>>(page: Page) => {
      page.catch(() => showToast(MORE_FAILED));
      return page;
    },
    [showToast],
  );
}

export type Care = ReturnType<typeof useQueryCare>;

/** What all query hooks share: timing, error reports and reloading. */
export function useQueryCare<Data>(
  { data, error, loading, networkStatus, refetch }: Watched<Data>,
  { name, handleFullScreenError = false, isQuiet: isQuietItself = false, onCompleted, onError }: CareOptions<Data>,
  { isRunning, isLazy }: Kind,
) {
  const isInRow = useContext(QuietContext);
  const isQuiet = isInRow || isQuietItself;
  const { onStart, ...timing } = usePerformance(name ?? 'N/A', onError, onCompleted);
  // Not when only the log was switched on.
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
  useReloadButton(refetch, isRunning, isQuiet && !error);

  const watchPage = useWatchPage();
  return useMemo(() => ({ onStart, watchPage }), [onStart, watchPage]);
}
