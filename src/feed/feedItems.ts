import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { NewHomeFeedQuery } from '@/data/types';
import type { SpacerToken } from '@/design/theme';
import { kindOf } from './kindOf';

export type Entry = NonNullable<NonNullable<NonNullable<NewHomeFeedQuery['homeFeedApi']>['items']>[number]>;
/** An entry of the new home feed, as the server sends it. */
export type Sent<Name extends Entry['__typename']> = Omit<Extract<Entry, { __typename: Name }>, '__typename'>;

/** What an expert has written or recommended. */
export type ExpertActivityItem =
  | { type: 'Post'; post: SimplifiedPost }
  | { type: 'postId'; postId: string }
  | { type: 'article'; article: SimplifiedArticle };

export type GroupsCallToAction = {
  title: string;
  action: 'all_groups' | 'new_groups' | 'popular_groups';
  disable?: boolean;
};

/** What each kind of feed item holds besides the common fields. Each joins from its own file in `kinds/`. */
export interface FeedKinds {}
export type FeedItemKind = keyof FeedKinds;

/** The place among the items of a section that share one gradient, and their number; `feedMapper` fills both in. */
export type InGradient = { index?: number; gradients?: number };

/** The two backgrounds that take turns down a feed. */
export type Band = 'primary' | 'alt';

/** One entry of a feed: `SharedFeedItem<'article'>` is one of that kind. */
export type SharedFeedItem<Kind extends FeedItemKind = FeedItemKind> = {
  [Each in Kind]: {
    type: Each;
    /** Tells it from the others of its kind; those that hold a record can do without. */
    id?: string;
    paddingBelow: SpacerToken;
    backgroundColor?: Band;
  } & FeedKinds[Each];
}[Kind];

/** The same key wherever the item moves in its list; its position serves only where nothing else tells it apart. */
export function sharedFeedKeyExtractor(item: SharedFeedItem, index: number) {
  const id = item.id || kindOf(item).key?.(item);
  return id ? `${item.type} ${id}` : `${item.type}${index}`;
}
