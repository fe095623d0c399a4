import { useSurveyHome } from '@/data/survey/useSurveySummary';
import { stickyNavBarDefault, under } from '@/headers/factories';
import { useMergeNavigation } from '@/navigation/hooks';
import { makeStack } from '@/navigation/makeStack';
import { BHLandingCard } from '../parts/BHLandingCard';
import { BHProgressTrackerABCs } from '../parts/BHProgressTracker';
import { ExerciseHome } from '../shared/ExerciseHome';
import { useStartLog } from '../shared/stack';
import { TipsPage } from '../shared/TipsPage';
import { BehaviorLogDynamicComponent, BehaviorLogIntro } from './BehaviorLog';
import { BehaviorOutcomeComponent } from './BehaviorOutcome';
import { bhOutcomeTextMap } from './outcomes';
import * as practice from './Practice';

function UnderstandingBehaviorHomeComponent() {
  const { navigate } = useMergeNavigation();
  const { startLog, loading } = useStartLog('DECODING_BEHAVIOR', 'BehaviorLogIntro');
  const { home, numberOfUsers } = useSurveyHome('DECODING_BEHAVIOR');
  const latest = home?.mostRecentResponse;
  const insights = bhOutcomeTextMap[latest?.result?.result_key ?? ''];
  return (
    <ExerciseHome
      surveyKey="DECODING_BEHAVIOR"
      image="challenging_behavior_main"
      description="If you have a hard time understanding your child’s behavior, the ABC model can help you figure out what your child is trying to tell you with their behavior and the best way for you to respond."
      type="behaviors"
      numberOfUsers={numberOfUsers}
      hasReminder={false}
    >
      <BHLandingCard
        title="What are the ABCs?"
        body="Learn the basics of understanding behavior, and see it in an example scenario."
        duration="10 min"
        cardBackgroundColor="colorBackgroundHighOchre"
        borderColor="colorForegroundOchreShade"
        onPress={() => navigate('PracticeOne')}
      />
      <BHLandingCard
        title="Behavior quiz"
        body="Apply the ABCs to your child’s behavior, and get unique insights."
        duration="3 min"
        cardBackgroundColor="colorForegroundPeach"
        borderColor="colorForegroundScarletTint"
        loading={loading}
        onPress={startLog}
      />
      {insights && (
        <BHProgressTrackerABCs
          {...insights}
          date={latest?.date ?? ''}
          onPress={() => navigate('BehaviorOutcome', { summary: latest })}
        />
      )}
    </ExerciseHome>
  );
}

const noReason = () => undefined;

const BehaviorTipScreen = () => (
  <TipsPage surveyKey="DECODING_BEHAVIOR" tipWhyMapper={noReason} home="UnderstandingBehaviorHome" />
);

const options = under(stickyNavBarDefault);
/** A swipe would go back without removing the answer, as the arrow does. */
const question = { gestureEnabled: false };

/** "Understand challenging behavior": the ABC model, shown on an example and then applied to one’s own child. */
export const UnderstandingBehaviorStack = makeStack({
  UnderstandingBehaviorHome: { getComponent: () => UnderstandingBehaviorHomeComponent, options },
  BehaviorOutcome: { getComponent: () => BehaviorOutcomeComponent, options },
  BehaviorLogIntro: { getComponent: () => BehaviorLogIntro },
  BehaviorLogDynamic: { getComponent: () => BehaviorLogDynamicComponent, options: question },
  PracticeOne: { getComponent: () => practice.PracticeLogOne, options },
  PracticeTwo: { getComponent: () => practice.PracticeLogTwo, options },
  PracticeQuestion: { getComponent: () => practice.PracticeLogQuestion, options: question },
  PracticeResult: { getComponent: () => practice.PracticeLogOutcome, options },
  BehaviorTips: { getComponent: () => BehaviorTipScreen, options },
});
