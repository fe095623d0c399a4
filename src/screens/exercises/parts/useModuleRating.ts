import { useEffect, useEffectEvent } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import type { BHSurveyKey } from '@/base/enums';
import type { TBHSurveyOverallSummary } from '@/data/survey/surveyMapper';
import { startedResponse, useInitializeSurvey } from '@/data/survey/useInitializeSurvey';
import { useOverallSurveySummary } from '@/data/survey/useSurveySummary';
import { useMergeNavigation } from '@/navigation/hooks';
import { BHModalsEnum, ModalStackEnum } from '@/navigation/routes';

/** Lets the member read the tips first. */
const READING_MS = 3000;

/** How often the member has rated an exercise, or all of them ("ALL_EXERCISES"). */
export const countRatings = (ratings: TBHSurveyOverallSummary | null | undefined, reviewOf: string) =>
  ratings?.question_summary
    .find(({ bhkey }) => bhkey === 'REVIEW_OF')
    ?.aggregate_list.find(({ value }) => value === reviewOf)?.count ?? 0;

/** Asks for a rating, if the member has never rated this exercise. */
export function useModuleRating(reviewOf: BHSurveyKey) {
  const isOn = useGate(StatsigGates.BHRatings);
  const { mappedData: ratings } = useOverallSurveySummary('RATING_AND_REVIEW');
  const { initializeSurvey } = useInitializeSurvey();
  const { navigate, isFocused } = useMergeNavigation();

  const ask = useEffectEvent(async () => {
    if (!isOn || countRatings(ratings, reviewOf)) return;
    const wait = new Promise((resolve) => setTimeout(resolve, READING_MS));
    const [{ data }] = await Promise.all([initializeSurvey('RATING_AND_REVIEW'), wait]);
    const responseId = startedResponse(data).response_id;
    if (!isFocused()) return; // the sheet would cover or replace what the member does by now
    navigate(ModalStackEnum.BehavioralHealthModals, { modal: BHModalsEnum.BHRatingModal, reviewOf, responseId });
  });
  useEffect(() => {
    ask().catch(() => {}); // the next log asks again
  }, []);
}
