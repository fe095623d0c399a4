import type { SimplifiedArticle } from '@/data/article/articleMapper';
import type { SimplifiedPost } from '@/data/post/postMapper';
import type { NewHomeFeedQuery } from '@/data/types';
import type { SpacerToken } from '@/design/theme';
import { kindOf } from './kindOf';

export type Entry = NonNullable<NonNullable<NonNullable<NewHomeFeedQuery['homeFeedApi']>['items']>[number]>;
/** An entry of the new home feed, as the server sends it. */
export type Sent<Name extends Entry['__typename']> = Omit<Extract<Entry, { __typename: Name }>, '__typename'>;

/** What an expert has written or recommends. */
export type ExpertActivityItem =
  | { type: 'Post'; post: SimplifiedPost }
  | { type: 'postId'; postId: string }
  | { type: 'article'; article: SimplifiedArticle };

export type GroupsCallToAction = {
  title: string;
  action: 'all_groups' | 'new_groups' | 'popular_groups';
  disable?: boolean;
};

/** The fields of each kind of feed item. Each file in `kinds/` adds its own. */
export interface FeedKinds {}
export type FeedItemKind = keyof FeedKinds;

/** The item's position among those that share a gradient, and their number. Set by `feedMapper`. */
export type InGradient = { index?: number; gradients?: number };

/** The two background colours that alternate in a feed. */
export type Band = 'primary' | 'alt';

/** An entry of a feed, or of one kind: `SharedFeedItem<'article'>`. */
export type SharedFeedItem<Kind extends FeedItemKind = FeedItemKind> = {
  [Each in Kind]: {
    type: Each;
    /** Only needed if the kind has no `key`. */
    id?: string;
    paddingBelow: SpacerToken;
    backgroundColor?: Band;
  } & FeedKinds[Each];
}[Kind];

/** Keeps an item's key when it moves. The position is used only if there is no other key. */
export function sharedFeedKeyExtractor(item: SharedFeedItem, index: number) {
  const id = item.id || kindOf(item).key?.(item);
  return id ? `${item.type} ${id}` : `${item.type}${index}`;
}
