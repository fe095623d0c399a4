import type { ApolloClient, ErrorLike, NetworkStatus, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useQuery } from '@apollo/client/react';
import { useCallback, useMemo } from 'react';
import { useQueryCare, type Care, type CareOptions } from './useQueryCare';

export const NO_CACHE_QUERY = 'no-cache';
export const CACHE_AND_NETWORK = 'cache-and-network';

export type MappedQueryOptions<Data, Variables extends OperationVariables> = CareOptions<Data> &
  useQuery.Options<Data, Variables>;
export type MappedLazyQueryOptions<Data, Variables extends OperationVariables> = CareOptions<Data> &
  useLazyQuery.Options<Data, Variables>;

type Answer<Data> = { data?: Data; error?: ErrorLike };

/** The fields of the client's result that this app uses. */
export type QueryResult<Data, Variables> = {
  data: Data | undefined;
  /** The last result before the variables changed. */
  previousData?: Data;
  error?: ErrorLike;
  loading: boolean;
  networkStatus: NetworkStatus;
  variables: Partial<Variables>;
  client: ApolloClient;
  refetch: (variables?: Partial<Variables>) => Promise<Answer<Data>>;
  fetchMore: (options: { variables?: Partial<Variables> }) => Promise<Answer<Data>>;
};

export type RunQuery<Data, Variables extends OperationVariables> = (
  ...options: Parameters<useLazyQuery.ExecFunction<Data, Variables>>
) => Promise<Answer<Data>>;

// The package's overloads differ by their options, which makes no difference here.
type UseWatched = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: useQuery.Base.Options<Data, Variables>,
) => QueryResult<Data, Variables>;
type UseRunnable = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: useLazyQuery.Options<Data, Variables>,
) => [useLazyQuery.ExecFunction<Data, Variables>, QueryResult<Data, Variables> & { called: boolean }];

const ALWAYS = { notifyOnNetworkStatusChange: true };
// So that pull to refresh restarts a paged list instead of merging into it.
const USUALLY = { refetchWritePolicy: 'overwrite' } as const;

/** Adds timing and error messages to the result's own requests. */
const watch = <Data, Variables>(
  result: QueryResult<Data, Variables>,
  { onStart, watchPage }: Care,
): QueryResult<Data, Variables> => ({
  ...result,
  refetch: (variables) => {
    onStart();
    return result.refetch(variables);
  },
  fetchMore: (options) => watchPage(result.fetchMore(options)),
});

export function useQueryErrorHandler<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  {
    name,
    handleFullScreenError,
    isQuiet,
    onCompleted,
    onError,
    ...options
  }: CareOptions<Data> & useQuery.Base.Options<Data, Variables>,
) {
  const result = (useQuery as UseWatched)(document, { ...USUALLY, ...options, ...ALWAYS });
  const isRunning = !options.skip && options.fetchPolicy !== 'cache-only';
  const care = useQueryCare(result, { name, handleFullScreenError, isQuiet, onCompleted, onError }, { isRunning });
  return useMemo(() => watch(result, care), [result, care]);
}

/** The same for a lazy query. `runQuery` never rejects: its answer holds the error. */
export function useLazyQueryErrorHandler<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  { name, handleFullScreenError, isQuiet, onCompleted, onError, ...options }: MappedLazyQueryOptions<Data, Variables>,
) {
  const [execute, result] = (useLazyQuery as UseRunnable)(document, { ...USUALLY, ...options, ...ALWAYS });
  const care = useQueryCare(
    result,
    { name, handleFullScreenError, isQuiet, onCompleted, onError },
    { isRunning: result.called, isLazy: true },
  );
  const { onStart } = care;

  const runQuery = useCallback<RunQuery<Data, Variables>>(
    (...args) => {
      onStart();
      return execute(...args)
        .retain()
        .catch((error) => ({ error }));
    },
    [execute, onStart],
  );
  return useMemo(() => {
    const watched = watch(result, care);
    // Fetching more throws before the first run.
    return { ...watched, runQuery, ...(!result.called && { fetchMore: async () => ({}) }) };
  }, [result, care, runQuery]);
}
