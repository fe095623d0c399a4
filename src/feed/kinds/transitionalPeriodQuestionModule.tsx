import type { FeedKind } from '../feedKind';
import { TransitionalPeriodQuestion } from '../modules/TransitionalPeriod';

declare module '../feedItems' {
  interface FeedKinds {
    transitional_period_question_module: {
      moduleId: string;
      groupId: string;
      title: string | null;
      subtitle: string | null;
      placeholder: string | null;
    };
  }
}

export const transitionalPeriodQuestionModule: FeedKind<'transitional_period_question_module'> = {
  key: ({ moduleId }) => moduleId,
  map: ({ id, group, title, subtitle, placeholder }) =>
    group ? { moduleId: id, groupId: group.id, title, subtitle, placeholder } : undefined,
  draw: (item) => <TransitionalPeriodQuestion {...item} />,
};
