import { listSource } from '../query/usePagedList';
import { BH_GET_SAVED_TIPS } from './tipDocuments';
import { cleanBHTipsV2 } from './tipMapper';

/** Tips on one page of the saved ones. */
export const SAVED_TIPS_LIMIT = 3;

/** `usePagedList(savedTips, { limit: SAVED_TIPS_LIMIT })` */
export const savedTips = listSource({
  name: 'GetSavedTipsQuery',
  document: BH_GET_SAVED_TIPS,
  page: (data) => data.getSavedTips,
  map: cleanBHTipsV2,
  counts: (tip) => tip?.saved !== false, // one that has been taken off the list stays on the screen, to be saved again
});
