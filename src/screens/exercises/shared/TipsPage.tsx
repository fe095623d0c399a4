import { useMergeNavigation, useParams } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/routes';
import { BHWavyNavigator } from '../parts/BHWavyNavigator';
import { bhScreenName } from '../parts/screenNames';
import type { TipWhyMapper } from '../parts/tipCardMapper';
import { TipsForNextTimeComponent } from '../parts/TipsForNextTime';
import { modules, type ModuleKey } from '../parts/useModuleData';
import { useModuleRating } from '../parts/useModuleRating';
import { ExercisePage } from './ExercisePage';

type Props = { surveyKey: ModuleKey; tipWhyMapper: TipWhyMapper; home: RouteName };

/** Tips after a log. */
export function TipsPage({ surveyKey, tipWhyMapper, home }: Props) {
  const { responseId } = useParams<'CalmingTips'>();
  const { navigate } = useMergeNavigation();
  useModuleRating(surveyKey);
  return (
    <ExercisePage
      surveyKey={surveyKey}
      footer={<BHWavyNavigator onPress={() => navigate(home)}>{modules[surveyKey].title}</BHWavyNavigator>}
    >
      <TipsForNextTimeComponent
        responseId={responseId}
        surveyKey={surveyKey}
        tipWhyMapper={tipWhyMapper}
        screenName={`${bhScreenName[surveyKey]}_tips`}
      />
    </ExercisePage>
  );
}
