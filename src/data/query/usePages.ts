import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { useCallback, useState } from 'react';
import { useOneAtATime } from '@/base/useOneAtATime';
import type { QueryResult } from './queryHandlers';
import { useWatchPage } from './useQueryCare';

type Paged = OperationVariables & { skip?: number | null };

/**
 * Reads a query's list on, page by page, and afresh. A page starts behind what the server has sent, not behind
 * what is held: doubles are missing there. `list` tells apart the lists that the query may show.
 */
export function usePages<Data, Variables extends Paged>(
  document: TypedDocumentNode<Data, Variables>,
  { client, data, variables, networkStatus, refetch, fetchMore }: QueryResult<Data, Variables>,
  countItems: (data: Data | undefined) => number,
  list = '',
) {
  const { busy, run } = useOneAtATime();
  const watchPage = useWatchPage();
  const [progress, setProgress] = useState({ list, sent: 0, isOver: false });
  const { sent, isOver } = progress.list === list ? progress : { sent: 0, isOver: false };
  const skip = sent || countItems(data);

  const loadMore = useCallback(() => {
    const load = async () => {
      const page = await fetchMore({ variables: { skip } as Partial<Variables> });
      const count = countItems(page.data);
      setProgress({ list, sent: skip + count, isOver: !count });
    };
    if (skip && !isOver) run(load).catch(() => {}); // the user has been told
  }, [list, skip, isOver, fetchMore, countItems, run]);

  const hasData = !!data;
  const refresh = useCallback(() => {
    // Apart from the query: should it fail, the user reads on in what is there.
    const load = async () => {
      const asked = { query: document, variables };
      const page = await watchPage(client.query<Data, OperationVariables>({ ...asked, fetchPolicy: 'no-cache' }));
      client.writeQuery<Data, OperationVariables>({ ...asked, data: page.data!, overwrite: true });
      setProgress({ list, sent: 0, isOver: false });
    };
    run(hasData ? load : refetch).catch(() => {}); // the user has been told, or the query's error tells
  }, [client, document, variables, list, hasData, refetch, watchPage, run]);

  const isLoadingMore = networkStatus === NetworkStatus.fetchMore;
  return { loadMore, refresh, isLoadingMore, isRefreshing: busy && !isLoadingMore, isOver };
}
