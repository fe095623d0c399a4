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
});
