import type { ApolloClient } from '@apollo/client';
import { refresh } from '../query/refresh';
import { listSource } from '../query/usePagedList';
import { BH_GET_SAVED_TIPS } from './tipDocuments';
import { cleanBHTipsV2 } from './tipMapper';

/** The page size of the saved tips. */
export const SAVED_TIPS_LIMIT = 3;

/** `usePagedList(savedTips, { limit: SAVED_TIPS_LIMIT })` */
export const savedTips = listSource({
  name: 'GetSavedTipsQuery',
  document: BH_GET_SAVED_TIPS,
  page: (data) => data.getSavedTips,
  map: cleanBHTipsV2,
  counts: (tip) => tip?.saved !== false, // a tip that was just unsaved stays on the screen, but the server no longer counts it
});

/** Puts a saved tip on top of the list. One that is there already keeps its place: the member may be looking at it. */
export function addToSavedTips(client: ApolloClient, id: number) {
  const first = { skip: 0, limit: SAVED_TIPS_LIMIT };
  const held = client.readQuery({ query: BH_GET_SAVED_TIPS, variables: first })?.getSavedTips?.items;
  if (held && !held.some((tip) => tip?.id === id)) void refresh(client, BH_GET_SAVED_TIPS, first);
}
