import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { getArrayWithNoDevReasons, type DevReason } from '@/base/devReasons';
import { useMappedQueryArrayV2 } from './mappedQuery';
import type { MappedQueryOptions } from './queryHandlers';
import { useWatchPage } from './useQueryCare';

type Paged = OperationVariables & { skip?: number | null; limit?: number | null };
type Items<Item> = readonly (Item | null)[];

/** A list that the server sends in pages. */
export type ListSource<Data, Variables extends Paged, Item, Row> = {
  /** Names the query in the logs. */
  name: string;
  document: TypedDocumentNode<Data, Variables>;
  /** Where an answer holds the page. */
  page: (data: Data) => { items?: Items<Item> | null; total?: number | null } | null | undefined;
  /** Makes the rows, of all items that are held. */
  map: (items: Items<Item>) => readonly (Row | DevReason)[];
  /** What shows that there is no more: an empty page, unless the server fills its pages or its `total` is exact. */
  endsAt?: 'shortPage' | 'total';
  /** Which items the server's `skip` and `total` count, where these are not all. */
  counts?: (item: Item | null) => boolean;
  /** What further pages ask for otherwise than the first. */
  further?: Partial<Variables>;
};

/** Gives the source as it is, with its types inferred. Call it outside of components. */
export const listSource = <Data, Variables extends Paged, Item, Row>(source: ListSource<Data, Variables, Item, Row>) =>
  source;

/** What `PagedList` shows around the rows. */
export type ListReading = {
  /** `stopped`: a further page has failed, or brought nothing to show. The next one waits for a press. */
  state?: 'waiting' | 'loading' | 'failed' | 'empty' | 'more' | 'loadingMore' | 'stopped' | 'over';
  isRefreshing?: boolean;
  /** Starts the list afresh, also when its first page has failed. */
  refresh?: () => void;
  loadMore?: () => void;
};

type Task = { key: string; kind: 'more' | 'refresh' };

/** One request at a time for each list. A refresh overtakes a further page, whose answer then counts no more. */
function useRequests(key: string) {
  const latest = useRef<Task>(null);
  const [running, setRunning] = useState<Task | null>(null);
  const start = useCallback((task: Task | null) => {
    latest.current = task;
    setRunning(task);
  }, []);
  const run = useCallback(
    async <Answer>(kind: Task['kind'], request: () => Promise<Answer>, land: (answer: Answer) => void) => {
      const { current } = latest;
      if (current?.key === key && (kind === 'more' || kind === current.kind)) return false;
      const task = { key, kind };
      start(task);
      try {
        const answer = await request();
        if (latest.current !== task) return false;
        land(answer);
        return true;
      } finally {
        if (latest.current === task) start(null);
      }
    },
    [key, start],
  );
  return { runs: running?.key === key ? running.kind : null, run, drop: useCallback(() => start(null), [start]) };
}

type Actions = Record<string, () => unknown>;

/** The same functions for the component's whole life: what is made with them need not be made again. */
function useActions<Own extends Actions>(actions: Own) {
  const latest = useRef(actions);
  useLayoutEffect(() => {
    latest.current = actions;
  });
  const [lasting] = useState(() => {
    const names = Object.keys(actions) as (keyof Own)[];
    return Object.fromEntries(names.map((name) => [name, () => latest.current[name]!()])) as Own;
  });
  return lasting;
}

// `doubles`: how many items the server has sent that were held already.
const START = { doubles: 0, isOver: false, isStopped: false };

type Options<Data, Variables extends Paged> = Omit<MappedQueryOptions<Data, Variables>, 'name' | 'variables'> & {
  /** How many items another query has brought that stand before these. */
  before?: number;
};

/** Reads a list page by page, and afresh. The hook sets `skip`; with other variables it is another list. */
export function usePagedList<Data, Variables extends Paged, Item, Row>(
  source: ListSource<Data, Variables, Item, Row>,
  variables: Omit<NoInfer<Variables>, 'skip'>,
  options?: Options<Data, Variables>,
) {
  const { name, document, page: pageOf, map } = source;
  const { before = 0, ...queryOptions } = options ?? {};
  const key = JSON.stringify(variables);
  const first = useMemo(() => ({ ...JSON.parse(key), skip: 0 }) as Variables, [key]);
  const mapData = useCallback(({ data }: { data?: Data }) => map((data && pageOf(data)?.items) ?? []), [map, pageOf]);
  const result = useMappedQueryArrayV2(mapData, document, {
    ...queryOptions,
    name,
    variables: first,
  } as MappedQueryOptions<Data, Variables>);
  const { client, data, mappedData: rows, error, loading, refetch } = result;

  const watchPage = useWatchPage();
  const { runs, run, drop } = useRequests(key);
  const [progress, setProgress] = useState({ key, ...START });
  const { doubles, isOver, isStopped } = progress.key === key ? progress : START;

  const count = (answer: Data | null | undefined) =>
    ((answer && pageOf(answer)?.items) ?? []).filter(source.counts ?? (() => true)).length;
  // Behind all that the server has sent: of that, doubles are not held.
  const skip = before + count(data) + doubles;
  const total = source.endsAt === 'total' && data ? (pageOf(data)?.total ?? 0) : Infinity;
  const hasMore = skip > 0 && skip < total && !isOver;

  /** Apart from the query: should it fail, the user reads on in what is there. */
  const ask = (asked: Variables) =>
    watchPage(client.query<Data, OperationVariables>({ query: document, variables: asked, fetchPolicy: 'no-cache' }));
  const write = (asked: Variables, answer: Data, overwrite: boolean) =>
    client.writeQuery<Data, OperationVariables>({ query: document, variables: asked, data: answer, overwrite });

  /** Answers whether a page has come. */
  const loadMore = async () => {
    if (!hasMore) return false;
    const asked = { ...first, ...source.further, skip };
    const land = ({ data: page }: { data?: Data }) => {
      write(asked, page!, false);
      const sent = count(page);
      const held = count(client.readQuery<Data, OperationVariables>({ query: document, variables: first }));
      setProgress({
        key,
        doubles: Math.max(0, skip + sent - before - held),
        isOver: !sent || (source.endsAt === 'shortPage' && sent < (asked.limit ?? 1)),
        isStopped: !getArrayWithNoDevReasons(mapData({ data: page })).length,
      });
    };
    return run('more', () => ask(asked), land).catch(() => {
      setProgress({ key, doubles, isOver, isStopped: true });
      return false; // the user has been told
    });
  };

  const refresh = async () => {
    if (!data) return refetch().catch(() => {}); // `error` tells
    const land = ({ data: page }: { data?: Data }) => {
      write(first, page!, true);
      setProgress({ key, ...START });
    };
    return run('refresh', () => ask(first), land).catch(() => {}); // the user has been told
  };

  /** Gives the newest rows, asked for behind the user's back. Older ones stay, and all do if it fails. */
  const reload = async () => {
    const asked = { query: document, variables: first, fetchPolicy: 'network-only' as const };
    return getArrayWithNoDevReasons(mapData(await client.query<Data, OperationVariables>(asked)));
  };

  /** For who takes the items out of the cache: what was known of the list's end holds no more. */
  const forget = () => {
    drop();
    setProgress({ key, ...START });
  };

  const readState = (): ListReading['state'] => {
    if (runs === 'more') return 'loadingMore';
    if (!data && !skip) return loading ? 'loading' : error ? 'failed' : 'waiting';
    if (hasMore) return isStopped || !rows.length ? 'stopped' : 'more';
    return rows.length ? 'over' : 'empty';
  };
  const isRefreshing = runs === 'refresh' || (loading && !!data);
  return { data, error, rows, state: readState(), isRefreshing, ...useActions({ loadMore, refresh, reload, forget }) };
}
