import { listSource } from '../query/usePagedList';
import { BH_SURVEY_HISTORY } from './surveyDocuments';
import { cleanBHSurveyHistoryV2, type SurveyAnswers } from './surveyMapper';

/**
 * The list of past logs, latest first. `template` fills in answers that a log lacks. Call it outside of the component:
 * `usePagedList(history, { survey_key, limit: HISTORY_LIMIT })` reads the list.
 */
export const surveyHistory = <Template extends SurveyAnswers>(template: Template) =>
  listSource({
    name: 'SurveyHistory',
    document: BH_SURVEY_HISTORY,
    page: (data) => data.surveyHistory,
    map: (items) => cleanBHSurveyHistoryV2(template, items),
  });
