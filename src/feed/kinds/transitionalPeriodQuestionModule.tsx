import type { Sent } from '../feedItems';
import type { FeedKind } from '../feedKind';

declare module '../feedItems' {
  interface FeedKinds {
    transitional_period_question_module: { transitionalPeriodQuestionModule: Sent<'TransitionalPeriodQuestionModule'> };
  }
}

export const transitionalPeriodQuestionModule: FeedKind<'transitional_period_question_module'> = {
  key: ({ transitionalPeriodQuestionModule }) => transitionalPeriodQuestionModule.id,
  map: (transitionalPeriodQuestionModule) => ({ transitionalPeriodQuestionModule }),
};
