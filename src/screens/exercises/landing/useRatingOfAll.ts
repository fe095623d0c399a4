import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StatsigGates, useGate } from '@/analytics/gates';
import { useOneAtATime } from '@/base/useOneAtATime';
import { startedResponse, useInitializeSurvey } from '@/data/survey/useInitializeSurvey';
import { useOverallSurveySummary } from '@/data/survey/useSurveySummary';
import type { TBHHomeFeedItem } from '@/data/tip/tipMapper';
import { useMergeNavigation } from '@/navigation/hooks';
import { useLifecycleAction } from '@/store/appLifecycle/appLifecycle';
import { useASelector } from '@/store/useASelector';
import { countRatings } from '../parts/useModuleRating';

const NUMBER_OF_EXERCISES = 4;

/** After a log, asks members who have tried every exercise to rate them all, until they have done so. */
export function useRatingOfAll(feed: TBHHomeFeedItem[]) {
  const isOn = useGate(StatsigGates.BHRatings);
  const { mappedData: ratings } = useOverallSurveySummary('RATING_AND_REVIEW');
  const { initializeSurvey } = useInitializeSurvey();
  const { navigate, isFocused } = useMergeNavigation();
  const { run } = useOneAtATime();
  const logs = useASelector(({ appLifecycle }) => appLifecycle.moduleCompletedCounter);
  const resetModuleCounter = useLifecycleAction('resetModuleCounter');
  const used = feed.find((item) => item.type === 'WELCOME_BACK')?.modules.length ?? 0;
  const isInFront = useIsFocused();

  const isDue = isOn && logs > 0 && used >= NUMBER_OF_EXERCISES && !countRatings(ratings, 'ALL_EXERCISES');

  const ask = useEffectEvent(async () => {
    const { data } = await initializeSurvey('RATING_AND_REVIEW');
    const responseId = startedResponse(data).response_id;
    if (!isFocused()) return; // asks again after the next log
    resetModuleCounter();
    navigate('BehavioralHealthModals', { modal: 'RatingModalAll', responseId });
  });
  useEffect(() => {
    if (isInFront && isDue) run(() => ask()).catch(() => {}); // asks again another time
  }, [isInFront, isDue, logs, run]);
}
