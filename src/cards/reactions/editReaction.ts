import type { ApolloCache } from '@apollo/client';
import type { Modifiers } from '@apollo/client/cache';
import type { ReactionType } from '@/base/enums';
import type { ReactionRollup } from '@/data/post/postMapper';
import { isPost, type ContentItem } from '../item/contentItem';
import { kindOf, refOf } from '../item/contentKinds';

/**
 * Sets or removes the user's reaction in the cache and updates the counts. `root` is the post, tip or poll that the
 * item belongs to: a post's count includes the reactions to its comments.
 */
export function editReaction(cache: ApolloCache, item: ContentItem, root: ContentItem, type?: ReactionType) {
  const { fragment, fragmentName } = kindOf(item);
  const held = cache.readFragment({ fragment, fragmentName, from: refOf(item), returnPartialData: true });
  const before = held?.current_user_reaction?.type ?? undefined;
  if (before === type) return;

  const more = Number(!!type) - Number(!!before);
  const add = (count: number | null | undefined, step: number) => Math.max(0, (count ?? 0) + step);
  const total: Modifiers<Record<string, any>> = {
    cached_counts: (counts: { reaction_count?: number }) =>
      counts && { ...counts, reaction_count: add(counts.reaction_count, more) },
    num_reactions: (count: number | null) => add(count, more), // quick tips have this field
  };
  cache.modify<Record<string, any>>({
    id: cache.identify(refOf(item)),
    fields: {
      ...total,
      current_user_reaction: () => (type ? { __typename: 'Reaction', type } : null),
      reaction_rollup: (rollup: ReactionRollup | null) => ({
        ...rollup,
        ...(before && { [before]: add(rollup?.[before], -1) }),
        ...(type && { [type]: add(rollup?.[type], 1) }),
      }),
    },
  });
  if (isPost(root) && root.id !== item.id) cache.modify({ id: cache.identify(refOf(root)), fields: total });
}
