import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';
import { getArrayWithNoDevReasons, isDevReason } from '@/base/devReasons';
import type { Status } from '@/base/enums';
import { cleanArray } from '@/base/mapper';
import { useOneAtATime } from '@/base/useOneAtATime';
import { useStatusForMod } from '@/cards/content/moderation';
import { cleanSimplifiedCommentV2, type SimplifiedComment } from '@/data/comment/commentMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { SimplifiedCommentFragment } from '@/data/types';

type Page = { total: number | null; items: readonly (SimplifiedCommentFragment | null)[] | null };

const PAGE = 10;
const firstPage = { skip: 0, limit: PAGE };

/** Where a thread's comments come from: one for posts, one for replies, and so on. */
export type CommentSource<Data, Variables extends OperationVariables> = {
  name: string;
  document: TypedDocumentNode<Data, Variables>;
  variables: (parentId: string, page: { skip: number; limit: number }, status: Status[]) => Variables;
  map: (result: { data?: Data }) => ReturnType<typeof mapPage>;
};

/** Newest last, whatever the server's order. What is invalid is logged, and hides nothing else. */
export function mapPage(page: Page | null | undefined, isNewestFirst: boolean) {
  const outcomes = cleanArray(cleanSimplifiedCommentV2, page?.items);
  const comments: SimplifiedComment[] = getArrayWithNoDevReasons(outcomes);
  if (isNewestFirst) comments.reverse();
  const held = page?.items?.length ?? 0;
  return { comments, held, max: page?.total ?? 0, devReasonLogs: outcomes.filter(isDevReason) };
}

export function useComments<Data, Variables extends OperationVariables>(
  { name, document, variables, map }: CommentSource<Data, Variables>,
  parentId: string,
) {
  const status = useStatusForMod();
  const first = variables(parentId, firstPage, status);
  const { data, mappedData, error, networkStatus, client, fetchMore, refetch } = useMappedQueryV2(map, document, {
    name,
    variables: first,
  });
  const { comments, held, max } = mappedData!;

  const reload = async () => {
    const answer = await client.query({ query: document, variables: first, fetchPolicy: 'network-only' });
    return map(answer).comments;
  };
  // What is held shows at once, and stays when the server fails.
  const arrive = useEffectEvent(() => reload().catch(() => {}));
  useEffect(() => void arrive(), [parentId]);

  const { busy: refreshing, run } = useOneAtATime();
  const loadMore = () => fetchMore({ variables: variables(parentId, { skip: held, limit: PAGE }, status) });

  return {
    /** Nothing until the server has once told them. */
    comments: data && comments,
    hasMore: held > 0 && held < max,
    loadingMore: networkStatus === NetworkStatus.fetchMore,
    loadMore: () => void loadMore().catch(() => {}), // the hook has told the user
    failed: !!error && !data,
    retry: () => void refetch().catch(() => {}),
    refreshing,
    onRefresh: () => void run(reload).catch(() => {}), // what is held stays
    /** The newest comments, asked for anew. */
    reload,
  };
}
