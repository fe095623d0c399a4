import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useCallback, useMemo, useRef, useState } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { optional } from '@/base/mapper';
import { useOneAtATime } from '@/base/useOneAtATime';
import { HOME_FEED_POSTS, HOME_FEED_RESOURCES } from '@/data/feed/feedDocuments';
import { cleanSimplifiedHomeV2, type SectionName } from '@/data/feed/simplifiedHomeMapper';
import { useWatchPage } from '@/data/query/useQueryCare';
import type { HomeFeedPostsQuery, HomeFeedResourcesQuery } from '@/data/types';
import type { MoreButton } from './simplifiedSections';

type Answer = Partial<Omit<HomeFeedPostsQuery & HomeFeedResourcesQuery, '__typename'>>;
type Source = { query: TypedDocumentNode<Answer, OperationVariables>; field: keyof Answer; args: { filter?: string } };

const posts = (filter: string) => ({ query: HOME_FEED_POSTS, field: 'homeFeedPosts', args: { filter } }) as Source;

const sources = {
  EXPERT: posts('EXPERT'),
  COMMUNITY: posts('COMMUNITY'),
  INTRODUCTION: posts('INTRODUCTION'),
  RESOURCES: { query: HOME_FEED_RESOURCES, field: 'homeFeedResources', args: {} } as Source,
} satisfies Partial<Record<SectionName, Source>>;
export type PagedSection = keyof typeof sources;

const PAGE = 3;
const NONE = { sent: 0, isOver: false };

/** What follows a section's first entries, a few at a time. `first`: how many entries the server has sent with the feed. */
export function useFurtherEntries(section: PagedSection, first: number) {
  const { query, field, args } = sources[section];
  const client = useApolloClient();
  const { record } = useRecord();
  const watchPage = useWatchPage();
  const { busy, run } = useOneAtATime();
  // By what the server has sent: of that, doubles and refused entries are not held.
  const [{ sent, isOver }, setProgress] = useState(NONE);
  const drops = useRef(0);
  const { data } = useQuery(query, { variables: args, fetchPolicy: 'cache-only' });
  const items = data?.[field]?.items;
  const entries = useMemo(
    () => optional(cleanSimplifiedHomeV2({ section, items: items ?? [] }))?.items ?? [],
    [section, items],
  );

  const load = useCallback(
    (button?: MoreButton) => {
      const loadPage = async () => {
        const before = drops.current;
        const variables = { ...args, skip: first + sent, limit: PAGE };
        const page = await watchPage(client.query({ query, variables, fetchPolicy: 'no-cache' }));
        if (drops.current !== before) return; // it belongs to what is gone
        client.writeQuery({ query, variables, data: page.data! }); // joins what is held
        const count = page.data?.[field]?.items?.length ?? 0;
        setProgress({ sent: sent + count, isOver: count < PAGE });
        if (button)
          record({
            event_type: MirravelEvents.Click,
            unit_name: button.kind,
            unit_location: 'inline',
            button_name: button.eventName,
          });
      };
      run(loadPage).catch(() => {}); // the user has been told
    },
    [client, query, field, args, first, sent, record, watchPage, run],
  );
  const drop = useCallback(() => {
    drops.current += 1;
    client.cache.evict({ id: 'ROOT_QUERY', fieldName: field, args });
    setProgress(NONE);
  }, [client, field, args]);
  return { entries, busy, isOver, load, drop };
}
