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
