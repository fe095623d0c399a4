import type { ApolloCache } from '@apollo/client';
import type { ReactNode } from 'react';
import type { AnalyticsEvent } from '@/analytics/events';
import type { Entry, FeedItemKind, FeedKinds, SharedFeedItem } from './feedItems';
import type { FeedActions } from './useSharedFeedHooks';

/** The functions that items can call. */
export type DrawingTools = FeedActions & { onRefresh?: () => void };

type Impression = Extract<AnalyticsEvent, { event_type: 'impression' }>;

/** The kind of feed item for each entry of the new home feed. */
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

/** All that defines a kind of feed item. */
export type FeedKind<Kind extends FeedItemKind> = {
  /** The key for items without an `id`. */
  key?: (item: SharedFeedItem<Kind>) => string | undefined;
  /** On the feed's band, or with the margins of a card too; without it the drawing stands alone. */
  box?: 'band' | 'card';
  /** Feeds leave out kinds without it. */
  draw?: (item: SharedFeedItem<Kind>, tools: DrawingTools) => ReactNode;
  /** The event to record when an item becomes visible; without it none. */
  impression?: (item: SharedFeedItem<Kind>, cache: ApolloCache) => Omit<Impression, 'event_type' | 'site_section'>;
} & ([EntryOf<Kind>] extends [never]
  ? {}
  : {
      /** Maps an entry of the new home feed; undefined if it can't be used. */
      map: (entry: EntryOf<Kind>) => FeedKinds[Kind] | undefined;
    });
