import { listSource } from '../query/usePagedList';
import { BH_SURVEY_HISTORY } from './surveyDocuments';
import { cleanBHSurveyHistoryV2, type SurveyAnswers } from './surveyMapper';

/**
 * Past logs, the latest first. `template` holds the answers that a log may lack. Call it outside of the component:
 * `usePagedList(history, { survey_key, limit: HISTORY_LIMIT })` reads what it gives.
 */
export const surveyHistory = <Template extends SurveyAnswers>(template: Template) =>
  listSource({
    name: 'SurveyHistory',
    document: BH_SURVEY_HISTORY,
    page: (data) => data.surveyHistory,
    map: (items) => cleanBHSurveyHistoryV2(template, items),
  });
