import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { BHSurveyKey } from '@/base/enums';
import type { TBHSurveyOverallSummary } from '@/data/survey/surveyMapper';
import { useResponseSummary } from '@/data/survey/useSurveySummary';
import type { TBHTip } from '@/data/tip/tipMapper';
import { bhScreenName } from './screenNames';
import { tipMapper, type TBHTipCard, type TipWhyMapper } from './tipCardMapper';
import { bhTipTextMap } from './tipTexts';
import { useModuleData, type ModuleKey } from './useModuleData';

type Tip = TBHSurveyOverallSummary['tips'][number];

/** Skip tips that this version has no text for: their cards would be empty. */
const isKnown = (tip: Tip): tip is Tip & TBHTip => tip.id !== null && Object.hasOwn(bhTipTextMap, tip.tip_key ?? '');

/** Puts the tip with a reason last, and doesn't repeat a headline. */
function arrange([first, second]: TBHTipCard[]): TBHTipCard[] {
  if (!first || !second) return first ? [first] : [];
  if (first.why && !second.why) return [second, first];
  const isRepeated = second.why && second.why.response === first.why?.response;
  return [first, isRepeated ? { ...second, why: { ...second.why!, response: '' } } : second];
}

/** Records the tips once, when they are loaded and visible. */
function useTipsImpression(summary: TBHSurveyOverallSummary | null | undefined, page_screenname: string, tips: Tip[]) {
  const { record } = useRecord();
  const isRecorded = useRef(false);
  const isSeen = useIsFocused() && !!summary;
  const report = useEffectEvent(() => {
    if (isRecorded.current || !summary) return;
    isRecorded.current = true;
    const { survey_key } = summary;
    record({
      event_type: MirravelEvents.BHImpression,
      page_screenname,
      survey_id: survey_key,
      impression_object: { tip_ids: tips.map(({ id }) => id), survey_key },
    });
  });
  useEffect(() => {
    if (isSeen) report();
  }, [isSeen]);
}

export function useTipsForNextTime(
  surveyKey: BHSurveyKey,
  screenName: string,
  responseId: number | undefined,
  tipWhyMapper: TipWhyMapper,
) {
  const { mappedData: summary } = useResponseSummary(surveyKey, responseId);
  const { record } = useRecord();
  const { moduleData } = useModuleData();
  const tips = (summary?.tips ?? []).filter(isKnown).slice(0, 2);
  useTipsImpression(summary, screenName, tips);
  const [tipOne, tipTwo] = arrange(tips.map((tip) => tipMapper(tip, tipWhyMapper)));

  const data = moduleData(summary?.resource);
  const onPressModule = () => {
    const survey_key = summary!.resource as ModuleKey;
    record({
      event_type: MirravelEvents.Click,
      page_screenname: `${bhScreenName[survey_key]}_lp`,
      unit_variation: survey_key,
      unit_name: 'recommendation',
      unit_location: 'inline',
      category: 'recommendation',
      survey_key,
      prior_survey_key: summary!.survey_key,
    });
    data?.onPressDispatch();
  };
  return { tipOne, tipTwo, data, onPressModule };
}
