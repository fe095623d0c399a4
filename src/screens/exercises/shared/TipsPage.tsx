import { BHWavyNavigator } from '@/cards/exercise/BHWavyNavigator';
import type { TipWhyMapper } from '@/cards/exercise/tipCardMapper';
import { TipsForNextTimeComponent } from '@/cards/exercise/TipsForNextTime';
import { bhScreenName } from '@/cards/exercise/screenNames';
import { modules, type ModuleKey } from '@/cards/exercise/useModuleData';
import { useModuleRating } from '@/cards/exercise/useModuleRating';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/routes';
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
