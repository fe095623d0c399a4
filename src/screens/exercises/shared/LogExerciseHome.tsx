import { Fragment } from 'react';
import type { BHQuestionKey } from '@/base/enums';
import { useSurveyHome } from '@/data/survey/useSurveySummary';
import type { EIcon } from '@/design/assets';
import { useMergeNavigation } from '@/navigation/hooks';
import type { RouteName } from '@/navigation/routes';
import { BHLandingCard } from '../parts/BHLandingCard';
import { BHProgressTracker } from '../parts/BHProgressTracker';
import type { ModuleKey } from '../parts/useModuleData';
import { ExerciseHome } from './ExerciseHome';
import { useStartLog } from './stack';

type Card = { title: string; body: string; route: RouteName };

export type LogExercise = {
  surveyKey: ModuleKey;
  image: EIcon;
  description: string;
  type: string;
  method: Card;
  log: Card;
  averages: { title: string; tooltip: string; questions: BHQuestionKey[] };
};

type Props = {
  exercise: LogExercise;
  /** Gives the id of an unfinished log, which can be continued. */
  resume?: () => number | undefined;
};

/** The first screen of an exercise with a method and a log. Members who have logged before see the log first. */
export function LogExerciseHome({ exercise, resume }: Props) {
  const { surveyKey, image, description, type, method, log, averages } = exercise;
  const { navigate } = useMergeNavigation();
  const { startLog, loading } = useStartLog(surveyKey, log.route);
  const { home, numberOfUsers, hasLogged } = useSurveyHome(surveyKey);

  const openLog = () => {
    const responseId = resume?.();
    if (responseId) navigate(log.route, { responseId });
    else void startLog();
  };

  const methodCard = (
    <BHLandingCard
      title={method.title}
      body={method.body}
      duration="10 min"
      cardBackgroundColor="colorBackgroundHighOchre"
      borderColor="colorForegroundOchreShade"
      onPress={() => navigate(method.route)}
    />
  );
  const logCard = (
    <BHLandingCard
      title={log.title}
      body={log.body}
      duration="3 min"
      cardBackgroundColor="colorForegroundPeach"
      borderColor="colorForegroundScarletTint"
      loading={loading}
      onPress={openLog}
    />
  );
  const tracker = home && (
    <BHProgressTracker
      title={averages.title}
      description="The lower the number, the better it’s going!"
      tooltip={averages.tooltip}
      ctaText="See more"
      sections={home.overallSummary.question_summary.filter(({ bhkey }) => averages.questions.includes(bhkey))}
      onPress={() => navigate('Insights')}
    />
  );
  const cards = hasLogged ? { logCard, tracker, methodCard } : { methodCard, logCard };
  return (
    <ExerciseHome {...{ surveyKey, image, description, type, numberOfUsers }}>
      {Object.entries(cards).map(([name, card]) => (
        <Fragment key={name}>{card}</Fragment>
      ))}
    </ExerciseHome>
  );
}
