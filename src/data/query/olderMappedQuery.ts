import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMemo } from 'react';
import {
  useLazyQueryErrorHandler,
  useQueryErrorHandler,
  type MappedLazyQueryOptions,
  type MappedQueryOptions,
  type QueryResult,
} from './queryHandlers';

type Mapping<Data, Variables, Context, Outcome> = {
  mapper: (result: QueryResult<Data, Variables> & { mapperContext?: Context }) => Outcome;
  /** Passed on to the mapper. */
  mapperContext?: Context;
};

const useOutcome = <Data, Variables, Context, Outcome, Result extends QueryResult<Data, Variables>>(
  result: Result,
  { mapper, mapperContext }: Mapping<Data, Variables, Context, Outcome>,
) => useMemo(() => ({ ...result, mappedData: mapper({ ...result, mapperContext }) }), [result, mapper, mapperContext]);

/** Like `useMappedQueryV2`, but returns the mapper's result unchanged, and logs no refusals. */
export function useMappedQuery<Data, Variables extends OperationVariables, Outcome, Context = undefined>(
  document: TypedDocumentNode<Data, Variables>,
  {
    mapper,
    mapperContext,
    ...options
  }: MappedQueryOptions<Data, Variables> & Mapping<Data, Variables, Context, Outcome>,
) {
  return useOutcome(useQueryErrorHandler(document, options), { mapper, mapperContext });
}

/** The same for a lazy query. Errors of the server don't open the no-content screen. */
export function useMappedLazyQuery<Data, Variables extends OperationVariables, Outcome, Context = undefined>(
  document: TypedDocumentNode<Data, Variables>,
  {
    mapper,
    mapperContext,
    ...options
  }: MappedLazyQueryOptions<Data, Variables> & Mapping<Data, Variables, Context, Outcome>,
) {
  const mapped = useOutcome(useLazyQueryErrorHandler(document, { ...options, isQuiet: true }), {
    mapper,
    mapperContext,
  });
  return [mapped.runQuery, mapped] as const;
}
