import type { ComponentType } from 'react';
import type { BHQuestionKey } from '@/base/enums';
import { BH_OVERALL_SURVEY_SUMMARY } from '@/data/survey/surveyDocuments';
import { stickyNavBarDefault, under } from '@/headers/factories';
import type { RouteName } from '@/navigation/routes';
import { CalmingDownStack } from '@/screens/exercises/calming/CalmingDownStack';
import { ReactionSummary } from '@/screens/exercises/calming/TodaysSummaryCalm';
import { ManagingOutburstsStack } from '@/screens/exercises/outbursts/ManagingOutburstsStack';
import { OutburstSummary } from '@/screens/exercises/outbursts/TodaysSummary';
import type { Questions } from '@/screens/exercises/shared/LogSummary';
import { ExerciseAnswer } from './ExerciseAnswer';
import { storiesOf } from './registry';

const screens = storiesOf('Screens');

/** Opens an exercise at one of its screens. */
const open = (Exercise: ComponentType, stories: Record<string, RouteName>) =>
  Object.entries(stories).forEach(([name, screen]) =>
    screens.add(name, () => <Exercise />, { options: { headerShown: false }, initialParams: { screen } }),
  );

type Answer = [bhkey: BHQuestionKey, response: string, aggregate: number];

/** Summaries follow a log that has been sent: here they get what its answers were. */
const summarize = (Summary: ComponentType<Questions>, stories: Record<string, Answer[]>) =>
  Object.entries(stories).forEach(([name, answers]) => {
    const questions = answers.map(([bhkey, response, aggregate]) => ({
      bhkey,
      response,
      aggregate,
      aggregate_type: 'average',
      aggregate_list: [],
    }));
    screens.add(name, () => <Summary questions={questions} />, { options: under(stickyNavBarDefault) });
  });

open(ManagingOutburstsStack, {
  PAUSEMethod: 'PauseMethod',
  ProjectCalm: 'ProjectCalm',
  AskForSpace: 'AskForSpace',
  UseReadyToTalk: 'UseReadyToTalk',
  StartTheConversation: 'StartTheConversation',
  EncourageWithPraise: 'EncourageWithPraise',
  OutburstLogPageOne: 'LogAnOutburstPageOne',
  OutburstLogPageTwo: 'LogAnOutburstPageTwo',
  OutburstLogPageThree: 'LogAnOutburstPageThree',
  OutburstHistory: 'OutburstHistory',
});
summarize(OutburstSummary, {
  TodaysSummary: [
    ['MO_INTENSITY_OF_OUTBURST', '4', 3.82334],
    ['MO_LENGTH_OF_OUTBURST', '1', 3.08233],
    ['MO_HOW_DID_YOU_FEEL', '3', 3.4],
  ],
});
const reaction = (before: string, after: string): Answer[] => [
  ['CD_INTENSITY_BEFORE_SHIFT', before, 1],
  ['CD_INTENSITY_END_SHIFT', after, 1],
];
summarize(ReactionSummary, {
  TodaysCalmSummaryIncrease: reaction('3', '5'),
  TodaysCalmSummaryDecrease: reaction('4', '1'),
  TodaysCalmSummarySame: reaction('3', '3'),
});

type Figures = Partial<Record<BHQuestionKey, { aggregate: number; percentage_change: number }>>;

/** The insights of an exercise, with these figures in the stead of the stored ones. */
const addInsights = (name: string, Exercise: ComponentType, figures: Figures) =>
  screens.add(
    name,
    () => (
      <ExerciseAnswer
        query={BH_OVERALL_SURVEY_SUMMARY}
        change={({ overallSurveySummary: summary }) => ({
          overallSurveySummary: summary && {
            ...summary,
            question_summary:
              summary.question_summary?.map((entry) => entry && { ...entry, ...(entry.key && figures[entry.key]) }) ??
              [],
          },
        })}
      >
        <Exercise />
      </ExerciseAnswer>
    ),
    { options: { headerShown: false }, initialParams: { screen: 'Insights' } },
  );
addInsights('Insights', ManagingOutburstsStack, {
  MO_INTENSITY_OF_OUTBURST: { aggregate: 3.82334, percentage_change: -13.2213 },
  MO_LENGTH_OF_OUTBURST: { aggregate: 3.08233, percentage_change: 22.4444 },
  MO_HOW_DID_YOU_FEEL: { aggregate: 3.4, percentage_change: 0.1234 },
});
addInsights('InsightsCalm', CalmingDownStack, {
  CD_INTENSITY_BEFORE_SHIFT: { aggregate: 3.08233, percentage_change: 22.4444 },
  CD_INTENSITY_END_SHIFT: { aggregate: 3.82334, percentage_change: -13.2213 },
});
open(ManagingOutburstsStack, { TipsForNextTime: 'OutburstTips' });
open(CalmingDownStack, {
  SHIFTMethod: 'ShiftMethod',
  ReactionHistory: 'CalmingDownHistory',
  StopAndLook: 'StopAndLook',
  HoneIn: 'HoneIn',
  IdentifyThoughts: 'IdentifyYourThoughts',
  FocusOnCalming: 'FocusOnCalming',
  TakeStock: 'TakeStock',
  CalmingDownHome: 'CalmingDownHome',
  CalmingTipsForNextTime: 'CalmingTips',
});
