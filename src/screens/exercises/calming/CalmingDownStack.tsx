import { stickyNavBarDefault, under } from '@/headers/factories';
import { makeStack } from '@/navigation/makeStack';
import { BHAverageSummaryTitle } from '../parts/averageSummary';
import type { TipWhyMapper } from '../parts/tipCardMapper';
import { InsightsPage } from '../shared/InsightsPage';
import { LogExerciseHome, type LogExercise } from '../shared/LogExerciseHome';
import { methodScreens } from '../shared/methodScreens';
import { TipsPage } from '../shared/TipsPage';
import { useBHImpression } from '../shared/useExercisePage';
import { shiftMethod } from './method';
import { CalmingDownHistoryComponent } from './ReactionHistory';
import { ReactionLogContainer } from './reactionLog';
import * as pages from './ReactionLogPages';
import { TodaysSummaryCalmComponent } from './TodaysSummaryCalm';

const exercise: LogExercise = {
  surveyKey: 'CALM_DOWN',
  image: 'stay_calm_main',
  description:
    'Learning and practicing mindfulness will help you remain calm in a tough moment and can be useful as you reflect on your reactions later.',
  type: 'reactions',
  method: {
    title: 'The S.H.I.F.T. method',
    body: 'Learn simple techniques for staying calm.',
    route: 'ShiftMethod',
  },
  log: {
    title: 'Reaction log',
    body: 'Log key details about your reaction to gain useful insights.',
    route: 'ReactionLogIntro',
  },
  averages: {
    title: 'Your average reaction intensity',
    tooltip: 'These numbers show your average starting and ending intensities since you started tracking.',
    questions: ['CD_INTENSITY_BEFORE_SHIFT', 'CD_INTENSITY_END_SHIFT'],
  },
};

const CalmingDownHomeComponent = () => <LogExerciseHome exercise={exercise} />;

const InsightsCalmComponent = () => (
  <InsightsPage
    surveyKey="CALM_DOWN"
    averages={[
      { bhkey: 'CD_INTENSITY_BEFORE_SHIFT', title: BHAverageSummaryTitle.CalmBeforeShift },
      { bhkey: 'CD_INTENSITY_END_SHIFT', title: BHAverageSummaryTitle.CalmAfterShift },
    ]}
    hasLikertMini={false}
    history={{ label: 'Reaction history', route: 'CalmingDownHistory' }}
  />
);

const steps: Partial<Record<string, string>> = {
  CD_GOING_ON_IN_BODY: 'Step 2. Hone in on your body',
  CD_GOING_ON_IN_YOUR_HEAD: 'Step 3. Identify your thoughts',
  CD_WHAT_CALMING_ACTIVITY: 'Step 4. Focus on a calming activity',
};

const tipWhyMapper: TipWhyMapper = (question_key, response) => ({
  question_key,
  response: response === 'CD_SKIPPED' ? 'Because you skipped:' : 'Because you may have been unsure about:',
  step_text: steps[question_key],
});

function CalmingTipScreen() {
  useBHImpression('CALM_DOWN', 'tips');
  return <TipsPage surveyKey="CALM_DOWN" tipWhyMapper={tipWhyMapper} home="CalmingDownHome" />;
}

const options = under(stickyNavBarDefault);

const Stack = makeStack({
  CalmingDownHome: { getComponent: () => CalmingDownHomeComponent, options },
  CalmingDownHistory: { getComponent: () => CalmingDownHistoryComponent, options },
  ...methodScreens('ShiftMethod', shiftMethod, options),
  ReactionLogIntro: { getComponent: () => pages.ReactionLogIntro },
  ReactionLogOne: { getComponent: () => pages.ReactionLogOne },
  ReactionLogTwo: { getComponent: () => pages.ReactionLogTwo },
  ReactionLogThree: { getComponent: () => pages.ReactionLogThree },
  ReactionLogFour: { getComponent: () => pages.ReactionLogFour },
  ReactionLogFive: { getComponent: () => pages.ReactionLogFive },
  TodaysSummaryCalm: { getComponent: () => TodaysSummaryCalmComponent, options },
  CalmingTips: { getComponent: () => CalmingTipScreen, options },
  Insights: { getComponent: () => InsightsCalmComponent, options },
});

/** "How to stay calm": a method, a log of reactions, and what the logs say. */
export const CalmingDownStack = () => (
  <ReactionLogContainer.Provider initialState={undefined}>
    <Stack />
  </ReactionLogContainer.Provider>
);
