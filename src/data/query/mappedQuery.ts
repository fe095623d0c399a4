import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback, useEffect, useEffectEvent, useMemo } from 'react';
import {
  getArrayWithNoDevReasons,
  isDevReason,
  isWithDevReasonLogs,
  makeReason,
  withoutTexts,
  type DevReason,
} from '@/base/devReasons';
import { AppServicesContainer } from '@/services/appServices';
import {
  useLazyQueryErrorHandler,
  useQueryErrorHandler,
  type MappedLazyQueryOptions,
  type MappedQueryOptions,
  type QueryResult,
} from './queryHandlers';

/**
 * Turns a query's result into view records. Pass the same function at each render, since a new one maps everything
 * again.
 */
type QueryMapper<Data, Variables extends OperationVariables, Outcome> = (
  result: QueryResult<Data, Variables>,
) => Outcome;

type Mapping<View> = {
  mappedData: View;
  /** Why the mapper refused the data; for a list, the first reason. */
  devReason: DevReason | null;
};

type Document<Data, Variables extends OperationVariables> = TypedDocumentNode<Data, Variables>;
type List<View> = readonly (View | DevReason)[];

/** A mapper may fail on values of a wrong type: that counts as a refusal, and the app goes on. */
function attempt<Result, Outcome>(mapper: (result: Result) => Outcome, result: Result) {
  try {
    return mapper(result);
  } catch (error) {
    return makeReason('useMapping')(String(error), undefined);
  }
}

const readRecord = <Outcome>(outcome: Outcome | DevReason): Mapping<Exclude<Outcome, DevReason> | null> =>
  isDevReason(outcome)
    ? { mappedData: null, devReason: outcome }
    : { mappedData: outcome as Exclude<Outcome, DevReason>, devReason: null };

const readLazyRecord = <Outcome>(outcome: Outcome | DevReason) => readRecord(outcome ?? null);

const readList = <View>(list: List<View> | DevReason): Mapping<Exclude<View, DevReason>[]> => ({
  mappedData: getArrayWithNoDevReasons(list),
  devReason: isDevReason(list) ? list : (list.find(isDevReason) ?? null),
});

function useReasonLog() {
  const services = AppServicesContainer.useOptionalContainer()?.services;
  return useCallback(
    ({ __dev__cleaner, __dev__reason, __dev__data }: DevReason) =>
      void services?.datadog.error(`${__dev__cleaner} : ${__dev__reason}`, { __dev__data: withoutTexts(__dev__data) }),
    [services],
  );
}

/** Maps each new result, and logs a refusal once until its text changes. */
function useMapping<Result extends object, Outcome, View>(
  result: Result,
  mapper: (result: Result) => Outcome,
  read: (outcome: Outcome | DevReason) => Mapping<View>,
) {
  const mapped = useMemo(() => ({ ...result, ...read(attempt(mapper, result)) }), [result, mapper, read]);
  const { devReason } = mapped;
  const log = useReasonLog();
  const logReason = useEffectEvent(() => devReason && log(devReason));
  useEffect(() => void logReason(), [devReason?.__dev__reason]);
  return mapped;
}

export function useMappedQueryV2<Data, Variables extends OperationVariables, Outcome>(
  mapper: QueryMapper<Data, Variables, Outcome>,
  document: Document<Data, Variables>,
  options: MappedQueryOptions<Data, Variables>,
) {
  const mapped = useMapping(useQueryErrorHandler(document, options), mapper, readRecord<Outcome>);
  const log = useReasonLog();
  const logParts = useEffectEvent(() => {
    if (isWithDevReasonLogs(mapped.mappedData)) mapped.mappedData.devReasonLogs.forEach(log);
  });
  useEffect(() => logParts(), [mapped]);
  return mapped;
}

export function useMappedQueryArrayV2<Data, Variables extends OperationVariables, View>(
  mapper: QueryMapper<Data, Variables, List<View>>,
  document: Document<Data, Variables>,
  options: MappedQueryOptions<Data, Variables>,
) {
  return useMapping(useQueryErrorHandler(document, options), mapper, readList<View>);
}

export function useMappedLazyQueryV2<Data, Variables extends OperationVariables, Outcome>(
  mapper: QueryMapper<Data, Variables, Outcome>,
  document: Document<Data, Variables>,
  options: MappedLazyQueryOptions<Data, Variables>,
) {
  const mapped = useMapping(useLazyQueryErrorHandler(document, options), mapper, readLazyRecord<Outcome>);
  return [mapped.runQuery, mapped] as const;
}
