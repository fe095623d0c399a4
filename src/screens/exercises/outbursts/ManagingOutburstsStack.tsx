import { stickyNavBarDefault, under } from '@/headers/factories';
import { makeStack } from '@/navigation/makeStack';
import { BHAverageSummaryTitle } from '../parts/averageSummary';
import type { TipWhyMapper } from '../parts/tipCardMapper';
import { InsightsPage } from '../shared/InsightsPage';
import { LogExerciseHome, type LogExercise } from '../shared/LogExerciseHome';
import { methodScreens } from '../shared/methodScreens';
import { TipsPage } from '../shared/TipsPage';
import { OutburstHistoryComponent } from './OutburstHistory';
import { OutburstLogContainer } from './outburstLog';
import * as pages from './OutburstLogPages';
import { pauseMethod, pauseSteps } from './steps';
import { TodaysSummaryComponent } from './TodaysSummary';

const exercise: LogExercise = {
  surveyKey: 'MANAGING_OUTBURSTS',
  image: 'manage_outbursts_main',
  description: 'Learning how to respond to an outburst is key to reducing the intensity of the behavior.',
  type: 'outbursts',
  method: {
    title: 'The P.A.U.S.E. method',
    body: 'Learn the steps for managing your child’s outbursts as they happen.',
    route: 'PauseMethod',
  },
  log: {
    title: 'Outburst log',
    body: 'Log key details about your child’s outbursts to gain useful insights.',
    route: 'LogAnOutburstIntro',
  },
  averages: {
    title: 'Average intensity',
    tooltip:
      'Each number below shows the average since you started logging outbursts. The arrows show if they have gone up or down since the last time.',
    questions: ['MO_INTENSITY_OF_OUTBURST', 'MO_HOW_DID_YOU_FEEL'],
  },
};

function ManagingOutburstsHomeComponent() {
  const { resume } = OutburstLogContainer.useContainer();
  return <LogExerciseHome exercise={exercise} resume={resume} />;
}

const InsightsComponent = () => (
  <InsightsPage
    surveyKey="MANAGING_OUTBURSTS"
    averages={[
      { bhkey: 'MO_INTENSITY_OF_OUTBURST', title: BHAverageSummaryTitle.OutburstIntensity },
      { bhkey: 'MO_HOW_DID_YOU_FEEL', title: BHAverageSummaryTitle.HowYouFelt },
    ]}
    hasLikertMini
    history={{ label: 'Outburst history', route: 'OutburstHistory' }}
  />
);

const tipWhyMapper: TipWhyMapper = (question_key, response) => {
  const step = pauseSteps.find(({ value }) => value === response);
  return {
    question_key,
    response: 'Because you may have been unsure about:',
    step_text: step && `Step ${step.number}. ${step.name}`,
  };
};

const OutburstTipScreen = () => (
  <TipsPage surveyKey="MANAGING_OUTBURSTS" tipWhyMapper={tipWhyMapper} home="ManagingOutburstsHome" />
);

const options = under(stickyNavBarDefault);

const Stack = makeStack({
  ManagingOutburstsHome: { getComponent: () => ManagingOutburstsHomeComponent, options },
  ...methodScreens('PauseMethod', pauseMethod, options),
  LogAnOutburstIntro: { getComponent: () => pages.OutburstLogIntro },
  LogAnOutburstPageOne: { getComponent: () => pages.OutburstLogOneComponent },
  LogAnOutburstPageTwo: { getComponent: () => pages.OutburstLogTwoComponent },
  LogAnOutburstPageThree: { getComponent: () => pages.OutburstLogThreeComponent },
  TodaysSummary: { getComponent: () => TodaysSummaryComponent, options },
  OutburstTips: { getComponent: () => OutburstTipScreen, options },
  OutburstHistory: { getComponent: () => OutburstHistoryComponent, options },
  Insights: { getComponent: () => InsightsComponent, options },
});

/** "How to manage outbursts": a method, a log of outbursts, and what the logs say. */
export const ManagingOutburstsStack = () => (
  <OutburstLogContainer.Provider initialState={undefined}>
    <Stack />
  </OutburstLogContainer.Provider>
);
