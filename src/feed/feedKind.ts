import type { ApolloCache } from '@apollo/client';
import type { ReactNode } from 'react';
import type { AnalyticsEvent } from '@/analytics/events';
import type { Entry, FeedItemKind, FeedKinds, SharedFeedItem } from './feedItems';
import type { FeedActions } from './useSharedFeedHooks';

/** What the items may call. */
export type DrawingTools = FeedActions & { onRefresh?: () => void };

type Impression = Extract<AnalyticsEvent, { event_type: 'impression' }>;

/** What each entry of the new home feed becomes. */
export const kindsOfEntries = {
  AdviceModule: 'advice_module',
  Article: 'article',
  ExpertPromptCarousel: 'expert_prompt_carousel',
  ExpertPromptQuestion: 'expert_prompt_question',
  JorivaGuide101: 'joriva_guide101',
  Post: 'new_post',
  Prompt: 'prompt',
  TransitionalPeriodCarouselModule: 'transitional_period_carousel_module',
  TransitionalPeriodQuestionModule: 'transitional_period_question_module',
} as const satisfies Record<Entry['__typename'], FeedItemKind>;

type EntryName = keyof typeof kindsOfEntries;
type EntryOf<Kind> = {
  [Name in EntryName]: (typeof kindsOfEntries)[Name] extends Kind ? Extract<Entry, { __typename: Name }> : never;
}[EntryName];

/** What the app knows of one kind of feed item. */
export type FeedKind<Kind extends FeedItemKind> = {
  /** What an item without an `id` is known by. */
  key?: (item: SharedFeedItem<Kind>) => string | undefined;
  /** On the feed's band, or with the margins of a card too; without it the drawing stands alone. */
  box?: 'band' | 'card';
  /** Feeds leave out the items of a kind without it. */
  draw?: (item: SharedFeedItem<Kind>, tools: DrawingTools) => ReactNode;
  /** What is recorded when an item comes into view; without it nothing is. */
  impression?: (item: SharedFeedItem<Kind>, cache: ApolloCache) => Omit<Impression, 'event_type' | 'site_section'>;
} & ([EntryOf<Kind>] extends [never]
  ? {}
  : {
      /** Reads an entry of the new home feed; nothing for one that can't be used. */
      map: (entry: EntryOf<Kind>) => FeedKinds[Kind] | undefined;
    });
