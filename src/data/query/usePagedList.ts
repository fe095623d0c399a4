import type { OperationVariables, StoreObject, TypedDocumentNode } from '@apollo/client';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { getArrayWithNoDevReasons, type DevReason } from '@/base/devReasons';
import { listOf } from '@/base/mapper';
import { useMappedQueryArrayV2 } from './mappedQuery';
import type { MappedQueryOptions } from './queryHandlers';
import { useWatchPage } from './useQueryCare';

type Paged = OperationVariables & { skip?: number | null; limit?: number | null };
type Items<Item> = readonly (Item | null)[];

/** A list that the server sends in pages. */
type ListSource<Data, Variables extends Paged, Item, Row> = {
  /** The query's name in logs. */
  name: string;
  document: TypedDocumentNode<Data, Variables>;
  /** Finds the page in an answer. */
  page: (data: Data) => { items?: Items<Item> | null; total?: number | null } | null | undefined;
  /** Turns all items held so far into rows. */
  map: (items: Items<Item>) => readonly (Row | DevReason)[];
  /**
   * What marks the end: normally an empty page. "shortPage" if the server always fills its pages, "total" if that is
   * exact.
   */
  endsAt?: 'shortPage' | 'total';
  /** The items that the server's `skip` and `total` count, if not all. */
  counts?: (item: Item | null) => boolean;
  /** Variables that differ for further pages. */
  further?: Partial<Variables>;
};

/** Only infers the types. Call it outside of components. */
export const listSource = <Data, Variables extends Paged, Item, Row>(source: ListSource<Data, Variables, Item, Row>) =>
  source;

/** What `PagedList` needs besides the rows. */
export type ListReading = {
  /** `stopped`: the last page failed or had nothing to show, so the next one loads only on a press. */
  state?: 'waiting' | 'loading' | 'failed' | 'empty' | 'more' | 'loadingMore' | 'stopped' | 'over';
  isRefreshing?: boolean;
  /** Restarts the list, also if its first page has failed. */
  refresh?: () => void;
  loadMore?: () => void;
};

type Task = { key: string; kind: 'more' | 'refresh' };

/** Allows one request at a time for each list. A refresh cancels a further page, whose answer is then ignored. */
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

/** Gives functions that never change, so that what depends on them needn't redraw. */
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

/** What the last page told, and the list as it was then. */
type Progress = {
  start?: string;
  end?: string;
  length?: number;
  /** The server's place of the next page, further on than the items held if others have written. Infinity: no more. */
  next: number;
  isStopped: boolean;
};
/** Set it as a new object each time, which lets a reader who is at the list's end read on. */
const NOTHING_READ: Progress = { next: 0, isStopped: false };

type Options<Data, Variables extends Paged> = Omit<MappedQueryOptions<Data, Variables>, 'name' | 'variables'> & {
  /** The number of items before these that came from another query. */
  before?: number;
};

/** Reads a list page by page. The hook sets `skip`; other variables make another list. */
export function usePagedList<Data, Variables extends Paged, Item, Row>(
  source: ListSource<Data, Variables, Item, Row>,
  variables: Omit<NoInfer<Variables>, 'skip'>,
  options?: Options<Data, Variables>,
) {
  const { name, document, page: pageOf, map } = source;
  const { before = 0, ...queryOptions } = options ?? {};
  const key = JSON.stringify(variables);
  const first = useMemo(() => ({ ...JSON.parse(key), skip: 0 }) as Variables, [key]);
  const mapData = useCallback(({ data }: { data?: Data }) => map(listOf(data && pageOf(data)?.items)), [map, pageOf]);
  const result = useMappedQueryArrayV2(mapData, document, {
    isQuiet: true, // the list says itself that it couldn't load
    ...queryOptions,
    name,
    variables: first,
  } as MappedQueryOptions<Data, Variables>);
  const { client, data, mappedData: rows, error, loading, refetch } = result;

  const watchPage = useWatchPage();
  const { runs, run, drop } = useRequests(key);
  const [progress, setProgress] = useState(NOTHING_READ);

  /** The items of an answer: the first, the last, how many there are, and how many of them the server counts. */
  const read = (answer: Data | null | undefined) => {
    const items = listOf(answer && pageOf(answer)?.items);
    const [start, end] = [items[0], items.at(-1)].map((item) => {
      const id = item && client.cache.identify(item as StoreObject);
      return `${key} ${id ?? JSON.stringify(item)}`;
    });
    return { start, end, length: items.length, count: items.filter(source.counts ?? (() => true)).length };
  };
  const held = read(data);
  /** How to go on from these items. After any change of them, `progress.next` could leave rows out. */
  const followUp = ({ start, end, length, count }: typeof held) => {
    const isSame = progress.start === start && progress.length === length;
    const isKnown = progress.end === end && (isSame || progress.next === Infinity);
    return isKnown ? progress : { next: before + count, isStopped: false };
  };
  const { next: skip, isStopped } = followUp(held);
  const total = source.endsAt === 'total' && data ? (pageOf(data)?.total ?? 0) : Infinity;
  const hasMore = skip > 0 && skip < total;

  /** Not through the query itself, whose error would replace the list on the screen. */
  const ask = (asked: Variables) =>
    watchPage(client.query<Data, OperationVariables>({ query: document, variables: asked, fetchPolicy: 'no-cache' }));
  const write = (asked: Variables, answer: Data, overwrite: boolean) =>
    client.writeQuery<Data, OperationVariables>({ query: document, variables: asked, data: answer, overwrite });

  /** How many rows there were when the list last told that the reader is at its end. It tells that only once. */
  const rowsAtEnd = useRef<number>(undefined);

  /** Returns whether a page was added. */
  const loadMore = async () => {
    rowsAtEnd.current = rows.length;
    if (!hasMore) return false;
    const asked = { ...first, ...source.further, skip };
    const stop = () => setProgress({ ...held, next: skip, isStopped: true });
    const readHeld = () => read(client.readQuery<Data, OperationVariables>({ query: document, variables: first }));
    const land = ({ data: page }: { data?: Data }) => {
      const kept = readHeld();
      const { length } = kept;
      if (kept.end !== held.end || followUp(kept).next < skip) {
        // The list was cut back meanwhile: rows would be left out.
        if (!length) void reload().catch(() => {}); // the cache has lost all of it
        return stop(); // unless other rows show now, it would be asked for ever
      }
      write(asked, page!, false);
      const now = readHeld();
      const sent = read(page).count;
      const isOver = !sent || (source.endsAt === 'shortPage' && sent < (asked.limit ?? 1));
      const isEmpty = !getArrayWithNoDevReasons(mapData({ data: page })).length;
      setProgress({
        ...now,
        next: isOver ? Infinity : skip + sent,
        // A server that sends again all that the list holds would be asked for ever.
        isStopped: !isOver && (isEmpty || (now.length === length && skip >= 2 * (before + held.count))),
      });
    };
    return run('more', () => ask(asked), land).catch(() => {
      stop();
      return false; // `watchPage` has shown a toast
    });
  };

  const refresh = async () => {
    if (!data) return refetch().catch(() => {}); // the query's `error` shows it
    const land = ({ data: page }: { data?: Data }) => {
      write(first, page!, true);
      setProgress({ ...NOTHING_READ });
    };
    return run('refresh', () => ask(first), land).catch(() => {}); // `watchPage` has shown a toast
  };

  /**
   * Loads the newest rows without a sign of it. Older rows stay; if it fails, it rejects and the list stays as it is.
   */
  const reload = async () => {
    const asked = { query: document, variables: first, fetchPolicy: 'network-only' as const };
    return getArrayWithNoDevReasons(mapData(await client.query<Data, OperationVariables>(asked)));
  };

  /** For callers that remove the items from the cache: restarts the paging. */
  const forget = () => {
    drop();
    setProgress({ ...NOTHING_READ });
  };

  const readState = (): ListReading['state'] => {
    if (runs === 'more') return 'loadingMore';
    if (!data && !skip) return loading ? 'loading' : error ? 'failed' : 'waiting';
    if (hasMore) return isStopped || !rows.length ? 'stopped' : 'more';
    if (rows.length) return 'over';
    return loading ? 'loading' : 'empty';
  };
  const state = readState();
  const isRefreshing = runs === 'refresh' || (loading && !!data);

  // Loads on for a reader who came to the end during a refresh, or before the server had more, or whose last page had
  // nothing new.
  const readOn = useEffectEvent(() => {
    if (rowsAtEnd.current === rows.length) void loadMore();
  });
  const canReadOn = state === 'more' && !runs;
  useEffect(() => {
    if (canReadOn) readOn();
  }, [canReadOn, progress]);
  return { data, error, rows, state, isRefreshing, ...useActions({ loadMore, refresh, reload, forget }) };
}
