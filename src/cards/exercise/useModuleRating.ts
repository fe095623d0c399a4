import { useEffect, useEffectEvent } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import type { BHSurveyKey } from '@/base/enums';
import type { TBHSurveyOverallSummary } from '@/data/survey/surveyMapper';
import { startedResponse, useInitializeSurvey } from '@/data/survey/useInitializeSurvey';
import { useOverallSurveySummary } from '@/data/survey/useSurveySummary';
import { useMergeNavigation } from '@/navigation/hooks';
import { BHModalsEnum, ModalStackEnum } from '@/navigation/routes';

/** ms for which the tips are left to be read first. */
const READING_TIME = 3000;

/** How often the member has rated an exercise, or "ALL_EXERCISES" together. */
export const countRatings = (ratings: TBHSurveyOverallSummary | null | undefined, reviewOf: string) =>
  ratings?.question_summary
    .find(({ bhkey }) => bhkey === 'REVIEW_OF')
    ?.aggregate_list.find(({ value }) => value === reviewOf)?.count ?? 0;

/** Asks once, on the tips of an exercise that the member has not rated yet, how useful it was. */
export function useModuleRating(reviewOf: BHSurveyKey) {
  const isOn = useGate(StatsigGates.BHRatings);
  const { mappedData: ratings } = useOverallSurveySummary('RATING_AND_REVIEW');
  const { initializeSurvey } = useInitializeSurvey();
  const { navigate } = useMergeNavigation();

  const ask = useEffectEvent(async () => {
    if (!isOn || countRatings(ratings, reviewOf)) return;
    const wait = new Promise((resolve) => setTimeout(resolve, READING_TIME));
    const [{ data }] = await Promise.all([initializeSurvey('RATING_AND_REVIEW'), wait]);
    const responseId = startedResponse(data).response_id;
    navigate(ModalStackEnum.BehavioralHealthModals, { modal: BHModalsEnum.BHRatingModal, reviewOf, responseId });
  });
  useEffect(() => {
    ask().catch(() => {}); // it can be asked another time
  }, []);
}
