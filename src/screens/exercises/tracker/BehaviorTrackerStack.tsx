import { Fragment } from 'react';
import type { TBHSurveyOverallSummary } from '@/data/survey/surveyMapper';
import { useSurveyHome } from '@/data/survey/useSurveySummary';
import { stickyNavBarDefault, under } from '@/headers/factories';
import { useMergeNavigation, useParams } from '@/navigation/hooks';
import { makeStack } from '@/navigation/makeStack';
import { BHLandingCard } from '../parts/BHLandingCard';
import { BHProgressTracker } from '../parts/BHProgressTracker';
import type { TipWhyMapper } from '../parts/tipCardMapper';
import { useBehaviorTrackerLog } from '../parts/useBehaviorTrackerLog';
import { ExerciseHome } from '../shared/ExerciseHome';
import { Divider } from '../shared/ExercisePage';
import { InsightsFrame } from '../shared/InsightsPage';
import { LogSummary, SummaryPage } from '../shared/LogSummary';
import { MissingResults } from '../shared/MissingResults';
import { TipsPage } from '../shared/TipsPage';
import { useBHImpression } from '../shared/useExercisePage';
import { useFinishedResponse } from '../shared/useFinishedResponse';
import { enumToSvg, enumToText, summaryToEmojiText, toChoice } from './answers';
import { BHBehaviorTrackSummary } from './BHBehaviorTrackSummary';
import { BehaviorTrackerHistoryComponent } from './BehaviorTrackerHistory';
import { BehaviorTrackerIntro, BehaviorTrackerLogComponent } from './BehaviorTrackerLog';
import { questions } from './questions';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** The response that has just been given; `summary`, for stories, is of one that was never sent. */
    BehaviorTrackerTodaysSummary: { responseId?: number; summary?: Pick<TBHSurveyOverallSummary, 'question_summary'> };
  }
}

function BehaviorTrackerHomeComponent() {
  const { navigate } = useMergeNavigation();
  const { initAndNavigate, loading } = useBehaviorTrackerLog();
  const { home, numberOfUsers } = useSurveyHome('BEHAVIOR_TRACKER');
  const { number_of_responses = 0, question_summary = [] } = home?.overallSummary ?? {};
  const commonest = question_summary.map(({ aggregate_list: [first] }) => toChoice(first?.value ?? ''));
  return (
    <ExerciseHome
      surveyKey="BEHAVIOR_TRACKER"
      image="behavior_tracker_main"
      description="Spotting your child’s patterns goes a long way in understanding their behavior. The more you log, the more insights you will have to guide your response."
      type="behaviors"
      numberOfUsers={numberOfUsers}
    >
      <BHLandingCard
        title="Behavior log"
        body="Log key details about your child’s behavior to gain useful insights."
        duration="3 min"
        cardBackgroundColor="colorForegroundPeach"
        borderColor="colorForegroundScarletTint"
        loading={loading}
        onPress={initAndNavigate}
      />
      {number_of_responses > 0 && (
        <BHProgressTracker
          title="Most common challenges:"
          emojiSections={commonest.map(({ emoji, value }) => ({ emoji, text: value }))}
          ctaText="See more"
          onPress={() => navigate('BehaviorTrackerInsights')}
        />
      )}
    </ExerciseHome>
  );
}

const InsightsBehaviorTrackerComponent = () => (
  <InsightsFrame
    surveyKey="BEHAVIOR_TRACKER"
    note="Based on your observations, here are some possible patterns"
    findings={({ question_summary }) =>
      question_summary.map(({ bhkey, aggregate_list }) => (
        <BHBehaviorTrackSummary
          key={bhkey}
          title={questions[bhkey]?.insights}
          text={aggregate_list.slice(0, 3).map(({ value, count }) => ({ ...toChoice(value), count }))}
        />
      ))
    }
    history={{ label: 'Behavior history', route: 'BehaviorTrackerHistory' }}
  />
);

function TodaysSummaryTrackerComponent() {
  const { responseId, summary } = useParams<'BehaviorTrackerTodaysSummary'>();
  const response = useFinishedResponse('BEHAVIOR_TRACKER', responseId);
  const { question_summary = [] } = summary ?? response.summaryData ?? {};
  return (
    <LogSummary surveyKey="BEHAVIOR_TRACKER" log={{ ...response, isSaved: true }} route="BehaviorTrackerTodaysSummary">
      <SummaryPage
        surveyKey="BEHAVIOR_TRACKER"
        tips="BehaviorTrackerTips"
        note="The more you track, the more patterns will emerge."
      >
        <>
          {question_summary.map(({ bhkey, response: answers }, index) => (
            <Fragment key={bhkey}>
              {index > 0 && <Divider />}
              <BHBehaviorTrackSummary title={questions[bhkey]?.summary} text={summaryToEmojiText(answers)} />
            </Fragment>
          ))}
          {response.missing && <MissingResults {...response.missing} />}
        </>
      </SummaryPage>
    </LogSummary>
  );
}

const tipWhyMapper: TipWhyMapper = (question_key, answer) => ({
  question_key,
  response: questions[question_key]?.tip ?? '',
  step_text: enumToText(answer)[0] ?? '',
  emoji: enumToSvg(answer),
});

function TrackerTipScreen() {
  useBHImpression('BEHAVIOR_TRACKER', 'tips');
  return <TipsPage surveyKey="BEHAVIOR_TRACKER" tipWhyMapper={tipWhyMapper} home="BehaviorTrackerHome" />;
}

const options = under(stickyNavBarDefault);

/** "Behavior tracker": a log of challenging behavior, and the patterns that the logs show. */
export const BehaviorTrackerStack = makeStack({
  BehaviorTrackerHome: { getComponent: () => BehaviorTrackerHomeComponent, options },
  BehaviorTrackerLogIntro: { getComponent: () => BehaviorTrackerIntro },
  // A swipe would close the whole log, while the arrow goes back one question.
  BehaviorTrackerLog: { getComponent: () => BehaviorTrackerLogComponent, options: { gestureEnabled: false } },
  BehaviorTrackerInsights: { getComponent: () => InsightsBehaviorTrackerComponent, options },
  BehaviorTrackerTodaysSummary: { getComponent: () => TodaysSummaryTrackerComponent, options },
  BehaviorTrackerTips: { getComponent: () => TrackerTipScreen, options },
  BehaviorTrackerHistory: { getComponent: () => BehaviorTrackerHistoryComponent, options },
});
